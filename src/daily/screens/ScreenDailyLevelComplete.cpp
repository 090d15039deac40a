#include "daily/screens/ScreenDailyLevelComplete.h"

#include "core/GameManager.h"
#include "core/sound/SoundManager.h"
#include "daily/CalendarRoad.h"
#include "engine/animation/Tween.h"
#include "level/GameController.h"

namespace Quillmere {

void ScreenDailyLevelComplete::Describe(TypeBuilder& type) {
    FIELDS(type.Base<GUIScreen>(), ScreenDailyLevelComplete, _animator, _tapContinueButton, _skipNoraButton,
           _noraRectTransform, _rewardItems)
        .Method("ShowNora", &ScreenDailyLevelComplete::ShowNora)
        .Method("HideNora", &ScreenDailyLevelComplete::HideNora)
        .Method("PlayFlyRewards", &ScreenDailyLevelComplete::PlayFlyRewards)
        .Awaits(_HIDE_ANIMATION_NAME, "PlayFlyRewards");
}

void ScreenDailyLevelComplete::OnScreenCreated() {
    _gameController = GameManager::Instance()->GameController();
    _skipNoraButton->clicked.Add(this, &ScreenDailyLevelComplete::HideNora);
    _tapContinueButton->clicked.Add(this, &ScreenDailyLevelComplete::ClickContinue);
}

void ScreenDailyLevelComplete::OnShow() {
    _skipNoraButton->Host().SetActive(false);
    PlaySounds();
    InitRewards();
    _tapContinueButton->Host().SetActive(false);
}

void ScreenDailyLevelComplete::PlaySounds() {
    SoundManager::Instance()->StopAllSounds();
    for (auto clip : {ClipType::Whoosh, ClipType::Petard, ClipType::GameLevelComplete})
        SoundManager::PlayEffect(clip);
    _clapsSoundCoroutine = Clap();
}

void ScreenDailyLevelComplete::InitRewards() {
    _rewardItems.front()->Init(RewardTypeEnum::Money, _gameController->CoinsReceivedForLevel, false);
    _rewardItems.front()->Host().SetActive(true);
}

static Waiting Delay(float seconds) { return Seconds(static_cast<double>(seconds)); }

Routine ScreenDailyLevelComplete::Clap() {
    co_await Delay(_TIME_WAIT_FOR_FIRST_CLAP);
    for (;;) {
        SoundManager::PlayEffect(ClipType::Clap);
        co_await Delay(_TIME_WAIT_FOR_CLAP);
    }
}

static constexpr float NoraAway = -307, NoraHere = 143, NoraTime = 0.3f;

void ScreenDailyLevelComplete::ShowNora() {
    _isHideNora = false;
    _noraRectTransform->SetAnchoredPosition({NoraAway, _noraRectTransform->AnchoredPosition().y});
    _noraRectTransform->SetActive(true);
    Tween::AnchorX(_noraRectTransform, NoraHere, NoraTime)
        .Ease(Easing::OutCubic)
        .OnEnd({this, [this] { _skipNoraButton->Host().SetActive(true); }});
}

void ScreenDailyLevelComplete::HideNora() {
    if (std::exchange(_isHideNora, true)) return;
    _skipNoraButton->Host().SetActive(false);
    Tween::AnchorX(_noraRectTransform, NoraAway, NoraTime)
        .Ease(Easing::InCubic)
        .OnEnd({this, [this] {
                    _noraRectTransform->SetActive(false);
                    _clapsSoundCoroutine.Stop();
                    _tapContinueButton->Host().SetActive(true);
                }});
}

void ScreenDailyLevelComplete::ClickContinue() {
    _animator->Play(_HIDE_ANIMATION_NAME);
    _tapContinueButton->Host().SetActive(false);
}

void ScreenDailyLevelComplete::Close() {
    ReturnToCalendar(this, true);
    GameManager::Instance()->ChangeGameType(GameTypeEnum::None);
}

} // namespace Quillmere
