/*
 * Steps through a loaded list of daily levels and starts the chosen board. Start-up waits for the
 * game manager and a current screen, then applies the content type: it switches the panels,
 * empties a game that is open and loads the list. Two indices, one for the level and one for the
 * board within it, are shared by stepping, the number on screen and spawning. A change of language
 * alone leaves the list as it is until levels are loaded again.
 */
#include "cheats/CheatLevelPanel.h"

#include "cheats/SetTask.h"
#include "core/GameManager.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "daily/DailyLevelsConfig.h"
#include "daily/GameBoardLogic.h"
#include "daily/grid/WordListHandler.h"
#include "engine/animation/Tween.h"
#include "engine/async/Scheduler.h"
#include "engine/data/Log.h"
#include "level/GameController.h"
#include "level/screens/GameScreen.h"
#include "ui/GUIController.h"
#include "ui/tutorial/TutorialManager.h"

#include <algorithm>
#include <array>
#include <stdexcept>

namespace Quillmere {

constexpr float Pause = 0.5f; // before each step, so that the scene is ready for it

void CheatLevelPanel::ViewConstructorPanel::Describe(TypeBuilder& type) {
    FIELDS(type, ViewConstructorPanel, storyPanel, gamePanel, dailyGamePanel, cheatPanel, languageButton,
           prevLevelButton, nextLevelButton, spawnLevelButton, saveFormButton, showWordsButton,
           clearFormButton, shakeButton, languageText, debugLevelText);
}

void CheatLevelPanel::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), CheatLevelPanel, _viewConstructor, settingContentType, languageType,
           setWordsInLetter);
}

void CheatLevelPanel::OnStart() {
    auto& view = _viewConstructor;
    // Handlers that take an argument are wrapped in lambdas; the others are passed as they are.
    SetTask(view.prevLevelButton, {this, [this] { ChangeLevel(false); }});
    SetTask(view.nextLevelButton, {this, [this] { ChangeLevel(true); }});
    SetTask(view.languageButton, {this, [this] { ChangeLanguage(true); }});
    SetTask(view.spawnLevelButton, {this, &CheatLevelPanel::SpawnGameBoard});
    SetTask(view.saveFormButton, {this, &CheatLevelPanel::SaveLevelForm});
    SetTask(view.clearFormButton, {this, &CheatLevelPanel::ClearLevelForm});
    SetTask(view.showWordsButton, {this, &CheatLevelPanel::ShowWords});
    SetTask(view.shakeButton, {this, &CheatLevelPanel::OnShake});
    ShowLevelNumber();
    // Not awaited, so OnStart ends while the selection still waits for the main scene.
    SelectContentLater();
}

Task<> CheatLevelPanel::SelectContentLater() {
    // The manager is asked for first, so the GUI controller is not touched before there is one.
    // SelectContent and the loading after it rely on both.
    co_await Until([] { return GameManager::Instance() && GUIController::Instance()->CurrentScreen(); });
    co_await Seconds(Pause);
    SelectContent();
}

void CheatLevelPanel::SelectContent() {
    bool isStory = settingContentType == SettingContentTypeEnum::Story;
    auto show = [](const Ref<Object>& panel, bool isShown) {
        // Panels may be left unset in the scene; those are passed over.
        if (panel) panel->SetActive(isShown);
    };
    show(_viewConstructor.storyPanel, isStory);
    show(_viewConstructor.cheatPanel, !isStory);
    show(_viewConstructor.dailyGamePanel, settingContentType == SettingContentTypeEnum::DailyLevel);
    // With false the language stays, and only its name is written to the label.
    ChangeLanguage(false);
    // A game left open would keep its letters and words, so its screen is hidden and both are
    // cleared before other content comes.
    if (_viewConstructor.gamePanel && _viewConstructor.gamePanel->IsSwitchedOn()) {
        auto logic = GameManager::Instance()->GameController()->CurrentGameLogic();
        GUIController::Instance()->HideScreen<GameScreen>();
        logic->GridHandler()->Clear(false);
        logic->WordListHandler()->Clear();
    }
    if (!isStory) LoadLevels();
}

void CheatLevelPanel::LoadLevels() {
    // Emptied before anything can fail: after the exception below the list is empty, and stepping
    // or spawning then does nothing.
    gameLevelsConfigs.clear();
    auto manager = GameManager::Instance();
    manager->LoadExtraWords(languageType);
    // Story does not come here by way of SelectContent, so there it is GameLevel and BonusLevel
    // that end in the exception. The extra words have been loaded by then.
    if (settingContentType != SettingContentTypeEnum::DailyLevel)
        throw std::out_of_range("Only daily levels can be browsed, not " + NameOf(settingContentType));
    int day = 1;
    gameLevelsConfigs = RepositoryBase::ConfigRepository().DailyLevels()->GetGameLevels(languageType, day);
    manager->ChangeGameType(GameTypeEnum::DailyLevel);
    // The first board follows half a second after the change of game type, without a press of the
    // button.
    Tween::Wait(this, Pause, [this] { SpawnGameBoard(); });
}

// Gives 0 both for an empty list and for a level without info, so callers need one test for
// either. Beyond that the level must lie within the list; this is not checked.
int CheatLevelPanel::BoardsOf(int level) const {
    if (gameLevelsConfigs.empty()) return 0;
    const auto& info = gameLevelsConfigs[static_cast<std::size_t>(level)]->gameLevelInfo;
    return info ? static_cast<int>(info->GameBoardSettings.size()) : 0;
}

void CheatLevelPanel::SpawnGameBoard() {
    // Also guards the lines below, which take the level from the list and use its info unchecked.
    if (BoardsOf(currentLevelDebug) == 0) return;
    TutorialManager::BreakShownStep(); // it speaks of the board of before
    const auto& level = gameLevelsConfigs[static_cast<std::size_t>(currentLevelDebug)];
    GameManager::Instance()->StartDailyLevelEditor(level->gameLevelInfo, gameBoardIndex);
}

// Steps by board first, and by level only when the boards run out. With 3 levels, the first having
// 2 boards, "next" goes from board 0 to board 1 and then to board 0 of level 1. Going back from
// the very start, the board index becomes -1, so it is set to 0 and the level becomes (0 - 1 + 3)
// % 3 = 2: the last level, at its first board. Adding the count keeps the remainder from being
// negative.
void CheatLevelPanel::ChangeLevel(bool isNextLevel) {
    if (gameLevelsConfigs.empty()) return;
    int count = static_cast<int>(gameLevelsConfigs.size()), step = isNextLevel ? 1 : -1;
    gameBoardIndex += step;
    if (gameBoardIndex < 0 || gameBoardIndex >= BoardsOf(currentLevelDebug)) {
        gameBoardIndex = 0;
        currentLevelDebug = (currentLevelDebug + step + count) % count;
    }
    ShowLevelNumber();
    SpawnGameBoard();
}

// Both numbers count from 1 on screen: level index 4 with board index 1 reads "5.2", or just "5"
// if the level has a single board.
void CheatLevelPanel::ShowLevelNumber() {
    std::string number = std::to_string(currentLevelDebug + 1);
    if (BoardsOf(currentLevelDebug) > 1) number += "." + std::to_string(gameBoardIndex + 1);
    _viewConstructor.debugLevelText->text = number;
}

// Russian stands apart: it is neither left nor reached.
void CheatLevelPanel::ChangeLanguage(bool changeLanguage) {
    constexpr std::array cycle{LanguageTypeEnum::English, LanguageTypeEnum::Turkish,
                               LanguageTypeEnum::French,  LanguageTypeEnum::Portuguese,
                               LanguageTypeEnum::German,  LanguageTypeEnum::Spanish};
    auto present = std::ranges::find(cycle, languageType);
    // A language outside the cycle is not found and so stays as it is. After Spanish, the last
    // entry, comes English again.
    if (changeLanguage && present != cycle.end())
        languageType = present + 1 == cycle.end() ? cycle.front() : *(present + 1);
    if (_viewConstructor.languageText) _viewConstructor.languageText->text = NameOf(languageType);
}

void CheatLevelPanel::ShowWords() {
    // Pressed before the game's manager exists, the button does nothing.
    if (auto manager = GameManager::Instance())
        manager->GameController()->CurrentGameLogic()->UseHammerEditor();
}

void CheatLevelPanel::OnShake() {
    GameManager::Instance()->GameController()->CurrentGameLogic()->ShuffleBoard();
}

// Goes through each board of each loaded level and changes nothing. A level is logged once per
// board concerned, so it can be named more than once; the number counts from 1, as on the panel.
void CheatLevelPanel::Check() {
    for (int level = 0; level < static_cast<int>(gameLevelsConfigs.size()); ++level)
        for (int i = 0; i < BoardsOf(level); ++i) {
            const auto& info = gameLevelsConfigs[static_cast<std::size_t>(level)]->gameLevelInfo;
            auto board = info->GetCurrentGameBoard(i)->EnglishGameBoard;
            if (GameBoardLogic::IsNullBoardData(board->SaveBoardData, board->CurrentWords))
                Log::Error("Нужно пересоздать форму в уровне: {}", level + 1);
        }
}

} // namespace Quillmere
