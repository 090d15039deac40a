#pragma once

#include "core/Quillmere.h"
#include "engine/ui/Button.h"
#include "engine/ui/InputField.h"

namespace Quillmere {

class GameData;
class GeneralCoreInfo;
class LevelSaveData;
class RestoreService;
class SessionGameBoardInfo;

// The cheat tool's page that leads to any word-connect level.
class CheatGameToLevel : public Component {
public:
    Ref<Object> gamePanel;

    static void Describe(TypeBuilder& type);
    void Init();
    void UpdateInfo();
    void SetupNewLevelData(); // what was begun of the level in play is dropped

protected:
    void OnEnable() override { UpdateInfo(); } // levels were played meanwhile

private:
    void SetLevel(int number);
    void OnLevelWritten(std::string text);
    void GoToLevel();

    Ref<Button> nextLevelButton, prevLevelButton, goToLevelButton;
    Ref<InputField> setLevelField;
    Ref<Text> currentLevelText;
    Shared<GameData> _gameData;
    Ref<RestoreService> _restoreService;
    Ref<GeneralCoreInfo> _generalCoreInfo;
    Ref<SessionGameBoardInfo> _sessionGameBoardInfo;
    Ref<LevelSaveData> _levelSaveData;
    int goToLevelNumber = -1; // none was written yet
};

} // namespace Quillmere
