/*
 * Does what the screens around a level have in common: music, top bar, boosters, and the show and
 * hide animations. OnScreenCreated fetches the game controller and initializes the boosters, which
 * OnShow then sets up afresh for the level. OnShow and OnHide form a pair around the top bar's
 * settings subscription.
 */
#include "level/screens/LevelScreen.h"

#include "core/GameManager.h"
#include "core/sound/SoundManager.h"
#include "daily/screens/DailyGameScreen.h"
#include "level/GameController.h"
#include "level/screens/ExtraWordsButton.h"
#include "level/screens/GameScreen.h"
#include "ui/GUIController.h"
#include "ui/TopBar.h"
#include "ui/tutorial/GameTutorialStep.h"

namespace Quillmere {

void LevelScreen::Describe(TypeBuilder& type) {
    FIELDS(type.Base<GUIScreen>(), LevelScreen, anim, _extraWordButton, _boosterContainer, _tutorialContainer,
           _endMoveMoney)
        .Method("PlayShowUISound", &LevelScreen::PlayShowUISound)
        .Method("PlayHideUISound", &LevelScreen::PlayHideUISound);
}

// Static, so a caller needs no screen at hand: the current game type decides which one is asked.
// Every type other than DailyLevel goes to GameScreen.
void LevelScreen::ExitCurrentLevel() {
    auto screens = GUIController::Instance();
    if (GameManager::Instance()->CurrentGameType == GameTypeEnum::DailyLevel)
        screens->FoundScreen<DailyGameScreen>()->Exit();
    else
        screens->FoundScreen<GameScreen>()->Exit();
}

void LevelScreen::OnScreenCreated() {
    _gameController = GameManager::Instance()->GameController();
    _boosterContainer->Initialize();
}

void LevelScreen::OnShow() {
    auto sounds = SoundManager::Instance();
    sounds->Stop(ClipType::SoundTrack);
    sounds->Stop(ClipType::Minilocation_soundtrack);
    sounds->PlayGameMusic();
    // Comes before the calls on topBar below, which work on the bar it prepares.
    InitTopBar();
    topBar->ShowAnimation();
    topBar->_interactable = true;
    topBar->SubscribeHideDropSetting(true);
    _boosterContainer->Setup();
    anim->Play("AppearanceLevel");
}

// Undoes the subscription made in OnShow; a subclass that overrides either method has to keep both
// halves.
void LevelScreen::OnHide() { topBar->SubscribeHideDropSetting(false); }

void LevelScreen::AnimateHide() {
    topBar->HideAnimation();
    anim->Play("GameScreenHide");
}

void LevelScreen::PlayShowUISound() { SoundManager::PlayEffect(ClipType::ShowUI); }
void LevelScreen::PlayHideUISound() { SoundManager::PlayEffect(ClipType::HideUI); }

} // namespace Quillmere
