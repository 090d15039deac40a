#include "minigames/wordconnect/MiniGameWordConnectConfig.h"

#include "core/GameManager.h"
#include "engine/data/Log.h"
#include "level/GameController.h"
#include "level/MainConfig.h"
#include "minigames/MiniGameController.h"
#include "minigames/wordconnect/MiniGameWordConnectScreen.h"
#include "ui/GUIController.h"

namespace Quillmere {

void MiniGameWordConnectConfig::Describe(TypeBuilder& type) {
    FIELDS(type.Base<MiniGameConfig>(), MiniGameWordConnectConfig, levelsContainer, _isDescriptionShow,
           _isCreateDescriptionInWord, _descriptionKey, _descriptionPartKey);
}

Shared<LevelsContainer> MiniGameWordConnectConfig::Levels() const {
    auto language = GameManager::Instance()->CurrentLanguageType;
    for (const auto& levels : levelsContainer)
        if (levels->_language == language) return levels;
    return {};
}

// Without a level in this language the game is over before it shows, and the story goes on.
void MiniGameWordConnectConfig::StartMiniGame(Ref<MiniGameController> controller) {
    auto gui = GUIController::Instance();
    auto screen = screenPrefab ? gui->FoundScreen(screenPrefab).As<MiniGameWordConnectScreen>()
                               : Ref<MiniGameWordConnectScreen>();
    if (!screen) return Log::Error("Not found mini game screen");
    auto levels = Levels();
    auto level = levels ? levels->GetLevel(0) : Shared<LevelData>();
    screen->SetController(controller);
    if (!level) {
        Log::Error("The mini level has no file for this language");
        Tween::Wait(screen.Find(), 0, [screen] { screen->ExitMiniGame(); });
        return;
    }
    screen->Initialize();
    if (_isDescriptionShow && !_descriptionKey.empty()) screen->SetDescription(_descriptionKey);
    if (_isCreateDescriptionInWord && !_descriptionPartKey.empty())
        screen->SetDescriptionParts(_descriptionPartKey);
    screen->StartMiniLevel(level);
    gui->ShowScreen(screen, false, {}, false, false);
}

void MiniGameWordConnectConfig::CloseMiniGame() {
    Log::Info("CloseMiniGame");
    MiniGameConfig::CloseMiniGame();
}

} // namespace Quillmere
