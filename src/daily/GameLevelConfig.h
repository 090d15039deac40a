#pragma once

#include "core/data/GameEnums.h"
#include "daily/GameLevelInformation.h"

namespace Quillmere {

// A daily puzzle as an asset of its own.
class GameLevelConfig : public Record {
public:
    Shared<GameLevelInformation> gameLevelInfo = MakeShared<GameLevelInformation>();
    LanguageTypeEnum LanguageType{};
    int CurrentLevelEditor = 0, GameLevelConfigIndex = 0;

    static void Describe(TypeBuilder& type);
    const Shared<GameLevelConfig>& GetPrevActiveObject() const { return prevActiveObject; }
    void SetPrevActiveObject(Shared<GameLevelConfig> config) { prevActiveObject = std::move(config); }

private:
    Shared<GameLevelConfig> prevActiveObject; // edited before this one
};

} // namespace Quillmere
