#include "daily/GameBoardSettings.h"

#include "core/repositories/RepositoryBase.h"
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

Shared<BoardData> Localization::GetBoardData() const {
    auto copy = MakeShared<BoardData>();
    if (!SaveBoardData) return copy;
    *copy = *SaveBoardData;
    copy->boardSaveSettings = MakeShared<BoardData::BoardSaveSettings>();
    if (SaveBoardData->boardSaveSettings) {
        *copy->boardSaveSettings = *SaveBoardData->boardSaveSettings;
        return copy;
    }
    const auto& defaults = *RepositoryBase::ConfigRepository().MainLevels()->DefaultBoardSettings;
    copy->boardSaveSettings->MaxVerticalWordsCount = defaults.DefaultMaxVerticalWordsCount;
    copy->boardSaveSettings->MaxReverseWordsCount = defaults.DefaultMaxReverseWordsCount;
    return copy;
}

} // namespace Quillmere
