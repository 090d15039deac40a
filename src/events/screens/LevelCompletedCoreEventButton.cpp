/*
 * Shows the running event after a level and moves the collected items into its stage. Setup, run
 * when the screen opens or an event completes, picks the run and lays out the balloons. Show then
 * plays the entry, adds the items through IncreaseProgress, and goes on to the event screen if the
 * player is needed there. Closing the screen releases the run, even in the middle of these waits,
 * so the run is checked again after them.
 */
#include "events/screens/LevelCompletedCoreEventButton.h"

#include "core/configs/SharedConfigs.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/CoreRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "engine/async/Scheduler.h"
#include "engine/data/Log.h"
#include "engine/platform/Localization.h"
#include "events/screens/CoreEventInfoScreen.h"
#include "level/screens/GameScreen.h"
#include "level/screens/ScreenLevelCompleted.h"
#include "ui/AnimUtil.h"
#include "ui/GUIController.h"
#include "ui/screens/MainScreen.h"

namespace Quillmere {

void LevelCompletedCoreEventButton::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), LevelCompletedCoreEventButton, _slider, _fillImage, _iconImage,
           _coreEventButton, _timerLabel, _itemsCountLabel, _balloonsEndPoint);
}

void LevelCompletedCoreEventButton::Initialize() {
    auto& configs = RepositoryBase::ConfigRepository();
    auto screens = GUIController::Instance();
    _animator = Get<Animator>();
    _showAnimationDuration = AnimUtil::GetClipDuration(*_animator, "Show");
    _increaseAnimationDuration = AnimUtil::GetClipDuration(*_animator, _INCREASE_ANIMATION_KEY);
    _eventItems = MakeOwned<EventItemBalloons>(Host());
    _spritesConfig = configs.Sprites();
    _coreEventsConfig = configs.CoreEvents;
    _coreEventData = RepositoryBase::CoreRepository().CoreEventData.get();
    _levelCompletedScreen = screens->FoundScreen<ScreenLevelCompleted>();

    _levelCompletedScreen->Opened.Add(this, &LevelCompletedCoreEventButton::Setup);
    _levelCompletedScreen->Closed.Add(this, &LevelCompletedCoreEventButton::Release);
    _coreEventData->EventCompleted.Add(this, &LevelCompletedCoreEventButton::Setup);
    // Either screen lies between two levels' results, so its opening allows the next yield to be
    // animated again.
    screens->FoundScreen<MainScreen>()->Opened.Add(this,
                                                   &LevelCompletedCoreEventButton::EnableProgressAnimation);
    screens->FoundScreen<GameScreen>()->Opened.Add(this,
                                                   &LevelCompletedCoreEventButton::EnableProgressAnimation);
    _coreEventButton->clicked.Add(this, &LevelCompletedCoreEventButton::OnClicked);
}

void LevelCompletedCoreEventButton::Release() {
    _timer.Dispose();
    _activeEventData = {};
}

void LevelCompletedCoreEventButton::Setup() {
    // Comes first because the early return below must not leave the old run and its timer
    // attached.
    Release();
    auto run = _coreEventData->ActiveEvent();
    // An expired run still shows the button while items wait to be added, so that the last yield
    // gets into the stage.
    bool isActive = _coreEventsConfig->IsAchievementActivateConditions() && run &&
                    (!run->Expired() || run->StageProgressToAdd() > 0);
    Host().SetActive(isActive);
    if (!isActive) return;
    _activeEventData = run;
    _eventInfo = _coreEventsConfig->GetEventById(run->Id());
    SetupView();
    SetupAnimation();
}

void LevelCompletedCoreEventButton::SetupView() {
    Host().SetScale(1);
    _timer = _activeEventData->TimerChanged.Add(this, &LevelCompletedCoreEventButton::OnTimerChanged);
    _iconImage->sprite = _spritesConfig->GetSprite(_eventInfo->IconKey());
    OnTimerChanged(_activeEventData);
}

void LevelCompletedCoreEventButton::SetupAnimation() {
    // The count of the previous flight must not be seen while the button comes in.
    _itemsCountLabel->color.a = 0;
    _eventItems->HideAll();
    // Once the items have been added the flag is off, and a further Setup leaves all the balloons
    // hidden.
    if (_enableProgressAnimation)
        _eventItems->Prepare(_coreEventData->ItemsForStage(),
                             _spritesConfig->GetSprite(_eventInfo->IconItemKey()));
}

Task<> LevelCompletedCoreEventButton::Show() {
    // A second call while the button is shown, or one while it is switched off, does nothing.
    if (!Host().IsActiveInScene() || _shown) co_return;
    if (!_activeEventData || !_eventInfo)
        co_return Log::Error("Not founded event. EventInfo founded - {}. ActiveEventData founded - {}",
                             _eventInfo ? "True" : "False", _activeEventData ? "True" : "False");
    _shown = true;
    // The stage as it stands before the new items; IncreaseProgress moves the slider on from here.
    _slider->SetValue(_coreEventData->StageProgressPart());
    _fillImage->SetActive(true);
    _animator->Play("Show");
    co_await Seconds(_showAnimationDuration);
    if (_enableProgressAnimation && _activeEventData) co_await IncreaseProgress();
    auto screens = GUIController::Instance();
    // The player may have left during the animations, and must not be pulled from another screen
    // into the event screen.
    bool isPlayerHere =
        screens->CurrentScreen() == _levelCompletedScreen && !_levelCompletedScreen->IsLeaving();
    if (isPlayerHere && _activeEventData && _coreEventData->IsPlayerNeeded())
        screens->ShowScreen<CoreEventInfoScreen>(false);
}

Task<> LevelCompletedCoreEventButton::IncreaseProgress() {
    int count = _coreEventData->ItemsForStage(); // none when the button was tapped as it came
    if (count == 0) co_return;
    // Cleared before the first wait, so that a Setup during the flight does not lay out a second
    // set of balloons.
    _enableProgressAnimation = false;
    // Added before the animation starts, so the progress does not depend on the flight being
    // watched to its end.
    _activeEventData->AddStageProgress(count);
    // When a transition to the next stage is reported, the bar runs to its full end instead of to
    // the part.
    float part = _activeEventData->TransitionToNextStage() ? 1 : _coreEventData->StageProgressPart();
    // The delay keeps the bar from running ahead of the balloons: with a show clip of 0.4 s it
    // starts at 0.8 s, while the first balloon sets off at 0.4 s.
    _sliderTween = Tween::Value(this, _slider->value, part, _increaseAnimationDuration, [this](float value) {
                       _slider->SetValue(value);
                   }).Delay(2 * _eventItems->FirstShowDuration());
    _itemsCountLabel->text = FillIn(_INCREASE_LABEL_TEMPLATE, {std::to_string(count)});
    _animator->Play(_INCREASE_ANIMATION_KEY);
    // Only the flight is waited for; the slider's tween runs on by itself.
    co_await _eventItems->FlyAsync(_balloonsEndPoint, &_iconImage->Host());
}

void LevelCompletedCoreEventButton::Hide() {
    // The exchange lets the clip play once for each showing: a second Hide finds the flag already
    // cleared.
    if (Host().IsActiveInScene() && std::exchange(_shown, false)) _animator->Play("Hide");
}

void LevelCompletedCoreEventButton::OnDisable() {
    // Left set, it would make the next Show return at once.
    _shown = false;
    _sliderTween.Complete();
    // The object can be switched off before Initialize has made the balloons.
    if (_eventItems) _eventItems->ForceStop();
}

void LevelCompletedCoreEventButton::OnClicked() {
    if (_levelCompletedScreen->CanUseButton() && _activeEventData && _activeEventData->RewardReceived())
        GUIController::Instance()->ShowScreen<CoreEventInfoScreen>(false);
}

} // namespace Quillmere
