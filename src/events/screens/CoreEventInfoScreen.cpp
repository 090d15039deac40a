/*
 * Shows the running event and brings its state up to date on opening. Open takes the run,
 * activating the waiting event if none runs, moves collected items into the stage, and picks a
 * view: a reward to pay, an expired run, or one of two views of a run that goes on. The state
 * changes before the animation, which then shows what has already happened. The reward view pays
 * and leads on to the reward screen, while the other views wait for a button. The chosen view and
 * the run are shared by nearly all the steps.
 */
#include "events/screens/CoreEventInfoScreen.h"

#include "core/GameManager.h"
#include "core/data/Data.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/CoreRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "core/services/GlobalServiceBase.h"
#include "core/sound/SoundManager.h"
#include "economy/CurrencyService.h"
#include "economy/energy/EnergyHintService.h"
#include "economy/rewards/ScreenAdditionalReward.h"
#include "engine/async/Scheduler.h"
#include "engine/platform/Localization.h"
#include "events/CoreEventsService.h"
#include "events/GeneralEventData.h"
#include "events/screens/CoreEventProgressbar.h"
#include "level/GeneralCoreInfo.h"
#include "level/screens/BoostersContainer.h"
#include "level/screens/GameScreen.h"
#include "level/screens/ScreenLevelCompleted.h"
#include "services/ads/AdsEntryPointService.h"
#include "services/ads/RewardVideoSettings.h"
#include "services/analytics/AnalyticsService.h"
#include "ui/GUIController.h"
#include "ui/screens/MainScreen.h"

#include <fmt/format.h>

namespace Quillmere {

void CoreEventInfoScreen::Describe(TypeBuilder& type) {
    FIELDS(type.Base<GUIScreen>(), CoreEventInfoScreen, _panel, _itemImage, _mainEventImage, _playButton,
           _closeButton, _itemRect, _itemsCountToAddHeight, _titleLable, _stageLable, _timerLable,
           _itemsCountLabel, _playButtonLable, _descriptionLable, _progressbar, _shownDuration,
           _fillProgressbarDuration, _addItemCountLabelMovementDuration);
}

void CoreEventInfoScreen::OnScreenCreated() {
    auto& configs = RepositoryBase::ConfigRepository();
    auto screens = GUIController::Instance();
    _mainScreen = screens->FoundScreen<MainScreen>();
    _levelCompletedScreen = screens->FoundScreen<ScreenLevelCompleted>();
    _coreEventsData = RepositoryBase::CoreRepository().CoreEventData.get();
    _generalCoreInfo = RepositoryBase::CoreRepository().GeneralCoreInfo.get();
    _coreEventsService = Service<CoreEventsService>();
    _energyHintService = Service<EnergyHintService>();
    _coreEventsConfig = configs.CoreEvents;
    _spritesConfig = configs.Sprites();
    _canvasGroup = Get<CanvasGroup>();
    _canvasGroup->alpha = 0;
    // This position and the panel size below are noted once, because the animation moves the label
    // and FitPanel resizes the panel; later openings start from these values.
    _itemsCountToAddLabelStartPosition = _itemsCountLabel->Host().AnchoredPosition();
    _panelSize = _panel->SizeDelta();
    _progressbar->Initialize();
    _balloons = MakeOwned<EventItemBalloons>(Host());
    _playButton->clicked.Add(this, [this] { OnPlayClicked(); });
    _closeButton->clicked.Add(this, [this] { OnCloseClicked(); });
}

Task<> CoreEventInfoScreen::Open() {
    SetCanUseButton(false);
    _earlyTap = {};
    SoundManager::PlayEffect(ClipType::Window);
    _previousScreen = GUIController::Instance()->GetPreviousScreen(this);
    if (!_coreEventsData->IsEventActive() && !_coreEventsData->IsHasEventToActivate())
        co_return GUIController::Instance()->ExitToPreviousScreen(this); // it has ended meanwhile
    // TakeRun sets the run that the next steps read. Items move before the view is chosen, because
    // finishing a stage can bring a reward or the end of the run, and the view has to be known
    // before SetupAnimation and SetView use it.
    TakeRun();
    MoveItemsToStage();
    ChooseView();
    SetupAnimation();
    SetView();
    co_await Appear();
    SetCanUseButton(true);
    // Buttons work again by now, so a tap made while the screen appeared is carried out; the
    // exchange empties it first, so it runs once.
    std::exchange(_earlyTap, {})();
}

void CoreEventInfoScreen::TakeRun() {
    // Noted before ActivateEvent, after which a run is active either way.
    _activationLaunch = !_coreEventsData->IsEventActive();
    if (_activationLaunch) _coreEventsService->ActivateEvent();
    _activeEventData = _coreEventsData->ActiveEvent();
    _eventInfo = _coreEventsConfig->GetEventById(_activeEventData->Id());
    _generalEventData = _coreEventsData->GetGeneralEventData(_activeEventData->Id());
    // The screen can open again with another run, so the old subscription goes first.
    _timer.Dispose();
    _timer = _activeEventData->TimerChanged.Add(this, &CoreEventInfoScreen::OnActiveEventTimerChanged);
}

void CoreEventInfoScreen::MoveItemsToStage() {
    // Say the stage needs 10, has 7 and 5 items wait: 3 go in and the progress reaches 10, which
    // may complete the stage. If a stage could be completed before that, nothing is added now and
    // the items wait for the next opening.
    _itemsCountToAdd = _coreEventsData->ItemsForStage();
    _enoughToPassStageOnScreen = false;
    if (TryCompleteStage() || _itemsCountToAdd == 0) return;
    _activeEventData->AddStageProgress(_itemsCountToAdd);
    DataController::Instance()->Save();
    _enoughToPassStageOnScreen = TryCompleteStage();
}

// One at a time: a stage that still owes its reward comes first.
bool CoreEventInfoScreen::TryCompleteStage() {
    // The transition can be enabled while the items still wait outside the stage, so the progress
    // itself is compared too.
    int required = _eventInfo->GetStageRequiredItemsNumber(_activeEventData->Stage());
    if (!_activeEventData->TransitionToNextStage() || !_activeEventData->RewardReceived() ||
        _activeEventData->StageProgress() < required)
        return false;
    _coreEventsService->CompleteActiveEventStage();
    return true;
}

void CoreEventInfoScreen::ChooseView() {
    auto root = GUIController::Instance()->CurrentCoreScreen();
    bool isLevelStarting = root == _levelCompletedScreen || GameManager::Instance()->IsStartingGame;
    // Tested before the end of the run, because completing the last stage marks the run expired
    // while its reward may still be owed.
    if (!_activeEventData->RewardReceived())
        _viewType = ViewType::Reward;
    else if (_activeEventData->Expired())
        _viewType = ViewType::Expired;
    else if ((_activationLaunch && isLevelStarting) || _previousScreen == _levelCompletedScreen)
        _viewType = ViewType::Okay;
    else if (root == _mainScreen)
        _viewType = ViewType::Play;
    else
        _analyticsService->CreateEvent(Events::Error)
            .AddParameter(Parameters::Name, "Unknow state in " + ScreenName)
            .SendEvent();
}

int CoreEventInfoScreen::ShownStage() const {
    // The reward view names the stage being paid, as the run may have moved on: with stage 2 paid
    // last, it shows 3. In the other views stage 0 is shown as 1.
    return _viewType == ViewType::Reward ? _activeEventData->LastReceivedRewardStage() + 1
                                         : std::max(_activeEventData->Stage(), 1);
}

void CoreEventInfoScreen::SetupAnimation() {
    _fadeTween.Kill();
    _balloons->ForceStop();
    _balloons->HideAll();
    _itemRect->SetScale(1);
    _itemsCountLabel->color.a = 0;
    _itemsCountLabel->Host().SetAnchoredPosition(_itemsCountToAddLabelStartPosition);
    // For a reward, balloons are made ready only when new items filled the stage on this opening;
    // a reward owed from before just fills the bar.
    if (_viewType != ViewType::Expired && (_viewType != ViewType::Reward || _enoughToPassStageOnScreen))
        _balloons->Prepare(_itemsCountToAdd, _spritesConfig->GetSprite(_eventInfo->IconItemKey()));
}

void CoreEventInfoScreen::SetView() {
    int stage = ShownStage();
    bool isReward = _viewType == ViewType::Reward;
    int required = _eventInfo->GetStageRequiredItemsNumber(stage);
    _itemImage->sprite = _spritesConfig->GetSprite(_eventInfo->IconItemKey());
    _mainEventImage->sprite = _spritesConfig->GetSprite(_eventInfo->MainEventImageKey());
    _titleLable->text = Localization::Translate(_eventInfo->TitleKey());
    _stageLable->text =
        FillIn(_STAGE_LABEL_TEMPLATE, {Localization::Translate(_STAGE_KEY), std::to_string(stage)});
    _descriptionLable->text = Localization::Translate(_eventInfo->DescriptionKey());
    _timerLable->text = _activeEventData->TimerText();
    _progressbar->Host().SetActive(_viewType != ViewType::Expired);
    // In the reward view the bar gets the full count, since the run's progress may already belong
    // to the next stage.
    _progressbar->Setup(required, isReward ? required : _activeEventData->StageProgress(),
                        _eventInfo->GetStageReward(_generalEventData->RewardPoolIndex, stage));
    _playButton->Host().SetActive(!isReward);
    _playButton->interactable =
        _viewType != ViewType::Play || !GameManager::Instance()->IsAllGameLevelsComplete();
    _closeButton->Host().SetActive(_viewType == ViewType::Play);
    _playButtonLable->text = Localization::Translate(_viewType == ViewType::Play   ? _PLAY_KEY
                                                     : _viewType == ViewType::Okay ? _OKAY_KEY
                                                                                   : _GOT_IT_KEY);
    // Reads which rows are switched on, so it follows the SetActive calls.
    FitPanel();
    if (_viewType != ViewType::Expired) return;
    // From here the timer label holds the closing text, so the updates are stopped.
    _timer.Dispose();
    bool isWon = _coreEventsData->CanEventBeCompleted();
    _timerLable->text = Localization::Translate(isWon ? _WON_TITLE_KEY : _TIME_FINISHED_KEY);
    _descriptionLable->text = Localization::Translate(isWon ? _WON_KEY : _EVENT_FINISHED_KEY);
}

// It is lower by what this view does not show.
void CoreEventInfoScreen::FitPanel() {
    float missing = 0;
    for (const Object* row : {&_playButton->Host(), &_progressbar->Host()})
        if (!row->IsSwitchedOn()) missing += row->SizeDelta().y;
    // Taken from the original size, so repeated openings do not shrink it further: 900 high with a
    // hidden row of 120 gives 780.
    _panel->SetSizeDelta(_panelSize - Vector2{0, missing});
}

Task<> CoreEventInfoScreen::Appear() {
    bool isSettled = _viewType == ViewType::Play || _viewType == ViewType::Okay;
    // With no items to fly, the progress made earlier is filled in with a duration of 0, before
    // the fade begins.
    if (isSettled && _itemsCountToAdd == 0 && _activeEventData->StageProgress() > 0)
        _progressbar->FillProgressbar(0);
    _fadeTween = Tween::Fade(_canvasGroup, 1, _shownDuration * (isSettled ? 1 : 0.9f));
    co_await _fadeTween;
    if (_viewType == ViewType::Expired) co_return;
    if (_enoughToPassStageOnScreen || (isSettled && _itemsCountToAdd > 0)) {
        // Not awaited, so that the bar fills while the balloons fly.
        _progressbar->FillProgressbar(_balloons->FirstTotalDuration());
        co_await PlayItemsCountAnimation();
    } else if (_viewType == ViewType::Reward) {
        co_await _progressbar->FillProgressbarAsync(_fillProgressbarDuration);
    }
    if (_viewType == ViewType::Reward) co_await OpenReward();
}

Task<> CoreEventInfoScreen::PlayItemsCountAnimation() {
    Ref<Object> label = &_itemsCountLabel->Host();
    float duration = _addItemCountLabelMovementDuration;
    _itemsCountLabel->text = fmt::format("+{}", _itemsCountToAdd);
    Tween::Fade(_itemsCountLabel, 1, duration * 0.3f);
    auto flight = _balloons->FlyAsync(_itemRect, _itemRect);
    co_await Seconds(0.4);
    // With a duration of 1 second the label moves for 0.7, and this fade starts at 0.4 and takes
    // 0.3, so both end together.
    Tween::Fade(_itemsCountLabel, 0, duration * 0.3f).Delay(duration * 0.4f);
    co_await Tween::Move(label, {label->WorldPosition().x, _itemsCountToAddHeight->WorldPosition().y},
                         duration * 0.7f);
    // The flight began before the label moved; waiting for it here keeps OpenReward from starting
    // while items are in the air.
    co_await flight;
}

// Claimed and paid in the same save; the reward screen only shows it.
Task<> CoreEventInfoScreen::OpenReward() {
    auto screens = GUIController::Instance();
    auto box = _progressbar->RewardBoxButton();
    auto reward = screens->FoundScreen<ScreenAdditionalReward>();
    reward->Init(box->Reward(), &box->Host(), RewardBoxType::Red,
                 {this, &CoreEventInfoScreen::OnRewardScreenClosed}, _activeEventData->Id(),
                 RewardVideoEntryPoint::CoreEvents, _STAGE_COMPLETE_KEY);
    _activeEventData->IncreaseReceivedRewardIndex();
    // The reward just counted may have been the last one, so the end of the run is checked again
    // before GrantNow.
    if (_coreEventsData->CanEventBeCompleted()) _activeEventData->SetExpired();
    reward->GrantNow();
    co_await box->JumpAnimationAsync();
    screens->ShowScreen<ScreenAdditionalReward>(false);
    box->Host().SetActive(false);
}

void CoreEventInfoScreen::OnRewardScreenClosed() {
    auto screens = GUIController::Instance();
    if (_viewType != ViewType::Reward) return screens->ExitToPreviousScreen(this);
    auto root = screens->CurrentCoreScreen();
    // Something is still due, so the screen opens afresh for the next step; items that fill two
    // stages thus pass through it twice.
    if (_activeEventData->Expired() || !_activeEventData->RewardReceived() ||
        _activeEventData->TransitionToNextStage() || _activeEventData->StageProgressToAdd() > 0)
        screens->ShowScreen<CoreEventInfoScreen>(false);
    else if (root == _levelCompletedScreen || root.As<GameScreen>())
        screens->ShowScreen<ScreenLevelCompleted>(false);
    else
        screens->ShowScreen<MainScreen>(false);
}

Task<> CoreEventInfoScreen::HideAsync() {
    // Taps during the fade are kept in _earlyTap instead of running, and the next Open clears
    // them.
    SetCanUseButton(false);
    _fadeTween.Kill();
    _fadeTween = Tween::Fade(_canvasGroup, 0, _shownDuration);
    co_await _fadeTween;
}

void CoreEventInfoScreen::OnHide() { HideAsync(); }

Task<> CoreEventInfoScreen::OnCloseClicked() {
    if (!CanUseButton()) {
        _earlyTap = {this, [this] { OnCloseClicked(); }};
        co_return;
    }
    co_await HideAsync();
    GUIController::Instance()->ExitToPreviousScreen(this);
}

Task<> CoreEventInfoScreen::OnPlayClicked() {
    if (!CanUseButton()) {
        _earlyTap = {this, [this] { OnPlayClicked(); }};
        co_return;
    }
    // Checked before the fade, so the screen stays open when no level is left.
    if (_viewType == ViewType::Play && GameManager::Instance()->IsAllGameLevelsComplete()) co_return;
    co_await HideAsync();
    if (_viewType == ViewType::Play) co_return StartGame();
    if (_viewType == ViewType::Expired) co_return EndEvent();
    // An event that was activated by this opening leads straight into the game; otherwise the
    // player goes back to where the screen was opened from.
    if (_viewType == ViewType::Okay && _activationLaunch)
        GUIController::Instance()->ShowScreen<GameScreen>(false);
    else
        GUIController::Instance()->ExitToPreviousScreen(this);
}

void CoreEventInfoScreen::EndEvent() {
    _coreEventsService->CompleteActiveEvent();
    GUIController::Instance()->ShowCurrentRootScreen();
}

// By way of the screen that the player came from.
void CoreEventInfoScreen::StartGame() {
    auto screens = GUIController::Instance();
    if (!CanPayLevel()) return _energyHintService->ShowEnergyHint(_previousScreen == _mainScreen);
    if (_mainScreen->CanStartGame()) SendButtonPressed("play");
    // A previous screen that can start play itself is tried first, and the main screen and the
    // level completed screen come after it.
    if (_previousScreen.As<IScreenWithPlayGame>()) {
        if (_previousScreen->IsShowed()) Hide();
        screens->PlayOn(_previousScreen);
    } else if (screens->CurrentCoreScreen() == _mainScreen) {
        if (_mainScreen->CanStartGame())
            Service<AdsEntryPointService>()->HandleInterstitialPoint(InterstitialEntryPoint::HubPlayButton);
        screens->ShowCurrentRootScreen({_mainScreen.Find(), &MainScreen::PlayGame});
    } else if (_previousScreen == _levelCompletedScreen) {
        StartNextLevel();
    }
}

bool CoreEventInfoScreen::CanPayLevel() const {
    // A level that is already paid passes without asking the CurrencyService.
    return _generalCoreInfo->IsLevelPaid(GameTypeEnum::None) || Service<CurrencyService>()->CanPayLevel();
}

Task<> CoreEventInfoScreen::StartNextLevel() {
    GUIController::Instance()->ShowScreen<ScreenLevelCompleted>(false);
    // The next level is tried only once the level completed screen has shown its content, as that
    // screen has just been opened.
    co_await Until([screen = _levelCompletedScreen] { return screen->ContentShowed(); });
    _levelCompletedScreen->TryStartNextLevel();
}

} // namespace Quillmere
