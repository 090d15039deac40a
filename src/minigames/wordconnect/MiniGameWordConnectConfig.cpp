/*
 * Starts a small word level in the current language: it finds the levels of that language, takes
 * level 0, prepares the screen and shows it. Without a level or a screen it returns false before
 * anything is set up.
 */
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
    // The first entry of the language wins; a later one for the same language is not reached.
    for (const auto& levels : levelsContainer)
        if (levels->_language == language) return levels;
    return {};
}

bool MiniGameWordConnectConfig::StartMiniGame(Ref<MiniGameController> controller) {
    auto levels = Levels();
    auto level = levels ? levels->GetLevel(0) : Shared<LevelData>();
    // IsStartMiniGameReady looks only for the container, so the level itself is checked here.
    if (!level) return Log::Error("The mini level has no file for this language"), false;
    auto screen = Screen().As<MiniGameWordConnectScreen>();
    if (!screen) return false;
    screen->SetController(controller);
    // Must come before the descriptions, since it hides all three texts, and before
    // StartMiniLevel, which uses the logic prepared here.
    screen->Initialize();
    if (_isDescriptionShow && !_descriptionKey.empty()) screen->SetDescription(_descriptionKey);
    if (_isCreateDescriptionInWord && !_descriptionPartKey.empty())
        screen->SetDescriptionParts(_descriptionPartKey);
    screen->StartMiniLevel(level);
    GUIController::Instance()->ShowScreen(screen, false, {}, false, false);
    return true;
}

void MiniGameWordConnectConfig::CloseMiniGame() {
    Log::Info("CloseMiniGame");
    MiniGameConfig::CloseMiniGame();
}

} // namespace Quillmere
