#pragma once

#include "daily/GameLevelConfig.h"

namespace Quillmere {

// The daily puzzles that are being written, in two lists: Russian ones and all others.
class ConstructorLevel : public Record {
public:
    using Levels = std::vector<Shared<GameLevelConfig>>;

    LanguageTypeEnum LanguageType{};
    Levels gameLevelInformationList, gameLevelInformationListRussian;
    int CurrentLevelEditor = 0, LevelIndexCalculate = 0;

    static void Describe(TypeBuilder& type);
    const Levels& CurrentGameLevelInfoList() const;
    void SetCurrentGameLevelInfoList(Levels levels); // only English and Russian ones are written here
};

} // namespace Quillmere
