/*
 * Names the fields of an authored board to the type builder, and makes the copy of its letters
 * that a game is played on.
 */
#include "daily/GameBoardSettings.h"

#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "daily/BoardData.h"
#include "daily/BoardSettings.h"
#include "level/MainConfig.h"

namespace Quillmere {

using Localization = GameBoardSettings::GameBoardLocalization;

void Localization::HideSymbolsInWord::HideSymbol::Describe(TypeBuilder& type) {
    FIELDS(type, HideSymbol, IsHideSymbol, Symbol);
}
void Localization::HideSymbolsInWord::Describe(TypeBuilder& type) {
    FIELDS(type, HideSymbolsInWord, word, HideSymbolList);
}
void Localization::Describe(TypeBuilder& type) {
    FIELDS(type, GameBoardLocalization, CurrentHint, CurrentWords, HideSymbolsInWordsList,
           IsNeedHideSymbolEditor, SaveBoardData);
}

// The result is not null even when no letters were laid out; it is then an empty board.
Shared<BoardData> Localization::GetBoardData() const {
    auto copy = MakeShared<BoardData>();
    if (!SaveBoardData) return copy;
    *copy = *SaveBoardData;
    const auto& limits = SaveBoardData->boardSaveSettings;
    // The assignment above copied only the pointer, so the limits are duplicated here; otherwise a
    // change during play would reach the authored board. A board without limits takes those of the
    // default settings.
    copy->boardSaveSettings =
        limits ? MakeShared<BoardData::BoardSaveSettings>(*limits)
               : RepositoryBase::ConfigRepository().MainLevels()->DefaultBoardSettings->Limits();
    return copy;
}

} // namespace Quillmere
