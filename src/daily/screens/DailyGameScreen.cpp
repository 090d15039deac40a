#include "daily/screens/DailyGameScreen.h"

#include "core/GameManager.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "core/services/GlobalServiceBase.h"
#include "core/sound/SoundManager.h"
#include "daily/CalendarRoad.h"
#include "economy/CurrencyService.h"
#include "engine/async/Scheduler.h"
#include "level/BoosterService.h"
#include "level/GameController.h"
#include "ui/FlyCurrencyAfterCollect.h"
#include "ui/GameTutorialStep.h"
#include "ui/TopBar.h"
#include "ui/TutorialManager.h"

namespace Quillmere {

void DailyGameScreen::Describe(TypeBuilder& type) {
    FIELDS(type.Base<GUIScreen>(), DailyGameScreen, anim, _endMoveMoney, _extraWordButton, _boosterContainer,
           _tutorialContainer)
        .Method("PlayShowUISound", &DailyGameScreen::PlayShowUISound)
        .Method("PlayHideUISound", &DailyGameScreen::PlayHideUISound)
        .Awaits("GameScreenHide", "EndAnimationHide");
}

void DailyGameScreen::OnScreenCreated() {
    _calendarData = DataController::Instance()->GetCalendarData();
    _dailyLevelInfo = &RepositoryBase::CoreRepository().DailyLevelInfo();
    _gameController = GameManager::Instance()->GameController();
    _boosterService = Service<BoosterService>();
    _currencyService = Service<CurrencyService>();
    _dailyLevelsConfig = RepositoryBase::ConfigRepository().DailyLevels();
    _extraWordButton->Host().SetActive(_dailyLevelsConfig->EnableExtraWords());
    _boosterContainer->Initialize();
}

void DailyGameScreen::OnShow() {
    auto sounds = SoundManager::Instance();
    sounds->Stop(ClipType::SoundTrack);
    sounds->Stop(ClipType::Minilocation_soundtrack);
    sounds->PlayGameMusic();
    InitTopBar();
    topBar->ShowAnimation();
    topBar->SubscribeHideDropSetting(true);
    _boosterContainer->Setup();
    anim->Play("AppearanceLevel");
    SetCanUseButton(true);
    TryShowTutorials();
}

void DailyGameScreen::OnHide() {
    if (TutorialManager::Instance()->IsShowTutorial()) TutorialManager::Instance()->BreakCurrentStep();
    topBar->SubscribeHideDropSetting(false);
}

void DailyGameScreen::AnimateHide() {
    topBar->HideAnimation();
    anim->Play("GameScreenHide");
}

void DailyGameScreen::HideUI(bool isHideTopBar) {
    if (isHideTopBar) topBar->HideAnimation();
    _boosterContainer->TryHideInfoPanel();
    anim->Play("GameScreenHideUI");
}

void DailyGameScreen::ShowUI(bool isShowTopBar, Action) {
    if (isShowTopBar) topBar->ShowAnimation();
    anim->Play("GameScreenShowUI");
}

void DailyGameScreen::PlayShowUISound() { SoundManager::PlayEffect(ClipType::ShowUI); }
void DailyGameScreen::PlayHideUISound() { SoundManager::PlayEffect(ClipType::HideUI); }

// The coins are the player's at once; the display learns of them when they land.
Task<> DailyGameScreen::OnUiRewardChange(Ref<Object> startPosition, Ref<Object>, int rewardValue) {
    SoundManager::PlayEffect(ClipType::AppearanceCoinInLevel);
    _currencyService->WithoutNotifications().EarnCurrency(RewardTypeEnum::Money, rewardValue,
                                                          EarnedSource::DailyLevel);
    Completion<> landed;
    CounterFlight flight;
    flight.material = TypeMaterialReward::COINS;
    flight.endMovingPos = _endMoveMoney;
    flight.endFlyPos = topBar->GetCurrencyTransform(RewardTypeEnum::Money);
    flight.value = rewardValue;
    flight.flyCount = 5;
    flight.endFlyAction = Action::Free([landed] { landed.Finish(); });
    flight.useTailParticle = flight.coinInGameException = true;
    flight.timeMove = 0.25f;
    FlyCurrencyAfterCollect::Instance()->CreateStartFlyCounter(startPosition, std::move(flight));
    co_await landed;
    _currencyService->NotifyCachedChanges();
}

bool DailyGameScreen::TryShowTutorials() { return false; }
bool DailyGameScreen::TryShowBoosterTutorials(BoosterType) { return false; }

Task<> DailyGameScreen::DelayShowTutorialForDailyLevel_1(int delay) {
    co_await Seconds(delay / 1000.0);
    TryShowTutorials();
}

void DailyGameScreen::TryAnimateHideGameTutorial() {}

void DailyGameScreen::Exit() {
    _gameController->OnExitLevel();
    ReturnToCalendar(this, false);
}

} // namespace Quillmere
