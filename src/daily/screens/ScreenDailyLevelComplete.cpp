/*
 * Plays the celebration of a won daily level as a chain of callbacks. Showing it starts the sounds
 * and fills in the coins with the continue button hidden; the button appears once _nora reports
 * Gone. A tap plays the hide animation, which Describe ties to PlayFlyRewards, and that closes the
 * screen towards the calendar.
 */
#include "daily/screens/ScreenDailyLevelComplete.h"

#include "core/GameManager.h"
#include "core/sound/SoundManager.h"
#include "daily/CalendarRoad.h"
#include "level/GameController.h"

namespace Quillmere {

void ScreenDailyLevelComplete::Describe(TypeBuilder& type) {
    FIELDS(type.Base<GUIScreen>(), ScreenDailyLevelComplete, _animator, _tapContinueButton, _nora,
           _rewardItems)
        .Method("ShowNora", &ScreenDailyLevelComplete::ShowNora)
        .Method("HideNora", &ScreenDailyLevelComplete::HideNora)
        .Method("PlayFlyRewards", &ScreenDailyLevelComplete::PlayFlyRewards)
        .Awaits(_HIDE_ANIMATION_NAME, "PlayFlyRewards");
}

void ScreenDailyLevelComplete::OnScreenCreated() {
    _gameController = GameManager::Instance()->GameController();
    _nora->Gone.Add(this, [this] { _tapContinueButton->Host().SetActive(true); });
    _tapContinueButton->clicked.Add(this, &ScreenDailyLevelComplete::ClickContinue);
}

void ScreenDailyLevelComplete::OnShow() {
    ShowCalendarGround(); // while the lake still covers it
    PlaySounds();
    InitRewards();
    _tapContinueButton->Host().SetActive(false);
}

void ScreenDailyLevelComplete::PlaySounds() {
    // Silence has to come first, or it would cut off the effects started below.
    SoundManager::Instance()->StopAllSounds();
    for (auto clip : {ClipType::Whoosh, ClipType::Petard, ClipType::GameLevelComplete})
        SoundManager::PlayEffect(clip);
    _nora->Clap();
}

void ScreenDailyLevelComplete::InitRewards() {
    // At least one reward item must be assigned, as the first is taken without a check.
    _rewardItems.front()->Init(RewardTypeEnum::Money, _gameController->CoinsReceivedForLevel, false);
    _rewardItems.front()->Host().SetActive(true);
}

void ScreenDailyLevelComplete::ClickContinue() {
    _animator->Play(_HIDE_ANIMATION_NAME);
    // Hidden at once, so a second tap cannot start the hide animation again.
    _tapContinueButton->Host().SetActive(false);
}

void ScreenDailyLevelComplete::Close() {
    ReturnToCalendar(this, true);
    GameManager::Instance()->ChangeGameType(GameTypeEnum::None);
}

} // namespace Quillmere
