#pragma once

#include "daily/BoardData.h"

namespace Quillmere {

// How many words of a daily board may stand upright or run backwards, unless its puzzle says otherwise.
struct BoardSettings : Record {
    int DefaultMaxVerticalWordsCount = 2, DefaultMaxReverseWordsCount = 2;

    static void Describe(TypeBuilder& type);
    Shared<BoardData::BoardSaveSettings> Limits() const; // for a board without its own
};

} // namespace Quillmere
