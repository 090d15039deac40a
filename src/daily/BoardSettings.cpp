/*
 * Copies the configured default word limits into a fresh record on each call, leaving
 * IsSetBoardSettings false, so that ShuffleBoard still holds them back until their levels.
 */
#include "daily/BoardSettings.h"

namespace Quillmere {

void BoardSettings::Describe(TypeBuilder& type) {
    FIELDS(type, BoardSettings, DefaultMaxVerticalWordsCount, DefaultMaxReverseWordsCount);
}

Shared<BoardData::BoardSaveSettings> BoardSettings::Limits() const {
    auto limits = MakeShared<BoardData::BoardSaveSettings>();
    limits->MaxVerticalWordsCount = DefaultMaxVerticalWordsCount;
    limits->MaxReverseWordsCount = DefaultMaxReverseWordsCount;
    return limits;
}

} // namespace Quillmere
