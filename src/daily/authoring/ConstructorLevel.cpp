/*
 * Keeps the puzzles being written in one list per language group and picks the list by
 * LanguageType. Reading and writing differ for a language that is neither English nor Russian: it
 * reads the common list, but SetCurrentGameLevelInfoList then changes neither list and drops the
 * levels it was given.
 */
#include "daily/authoring/ConstructorLevel.h"

namespace Quillmere {

void ConstructorLevel::Describe(TypeBuilder& type) {
    FIELDS(type, ConstructorLevel, LanguageType, gameLevelInformationList, gameLevelInformationListRussian,
           CurrentLevelEditor, LevelIndexCalculate);
}

const ConstructorLevel::Levels& ConstructorLevel::CurrentGameLevelInfoList() const {
    return LanguageType == LanguageTypeEnum::Russian ? gameLevelInformationListRussian
                                                     : gameLevelInformationList;
}

void ConstructorLevel::SetCurrentGameLevelInfoList(Levels levels) {
    if (LanguageType == LanguageTypeEnum::English)
        gameLevelInformationList = std::move(levels);
    else if (LanguageType == LanguageTypeEnum::Russian)
        gameLevelInformationListRussian = std::move(levels);
}

} // namespace Quillmere
