/*
 * Runs one tutorial step from its showing to its end, completed or broken. ShowTutorial stores the
 * callbacks, takes focus from the current screen and makes the step current. Taps, swipes and
 * lifted buttons lead to CompleteCurrentStep, while OnFrame breaks a step that no longer runs in
 * front. ShowLiftedTutorial builds on this by raising objects above the overlay and putting them
 * back at either end. Completion is saved; a break is not.
 */
#include "ui/tutorial/TutorialManager.h"

#include "core/GameManager.h"
#include "core/ZampUnifiedControl.h"
#include "core/data/Data.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "core/services/GlobalServiceBase.h"
#include "daily/screens/CalendarScreen.h"
#include "engine/async/Clock.h"
#include "engine/async/Scheduler.h"
#include "engine/data/Fields.h"
#include "engine/data/Log.h"
#include "engine/render/Renderer.h"
#include "services/analytics/AnalyticsService.h"
#include "ui/CanvasLift.h"
#include "ui/GUIController.h"
#include "ui/tutorial/GameTutorialStep.h"

#include <fmt/format.h>

namespace Quillmere {

static constexpr int LiftedOrder = 6;

void TutorialManager::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), TutorialManager, defalutContinueButton, darkImage, defaultColor, hideColor,
           anim, tutorialEnd);
}

// Makes this the manager that Instance() returns; one created later takes its place.
void TutorialManager::OnCreate() { Part<Known>().instance = this; }

void TutorialManager::OnStart() {
    if (defalutContinueButton)
        defalutContinueButton->clicked.Add(this, &TutorialManager::ClickOnDefaultCompleteButton);
}

// A lesson goes with its screen, and gives way to a window that opens by itself.
void TutorialManager::OnFrame() {
    // The reference is tested before its methods because the step may have gone with its screen.
    // Breaking clears _isShowTutorial through Hide, so this fires once per showing.
    if (_isShowTutorial && !(_currentStep && _currentStep->IsRunning() && _currentStep->IsInFront()))
        BreakCurrentStep();
}

void TutorialManager::AddTutorialCanvasToObject(const Ref<Object>& object) {
    CreateCanvas(object, LiftedOrder);
}
void TutorialManager::RemoveTutorialCanvasFromObject(const Ref<Object>& object) { DestroyCanvas(object); }

Shared<Tutorial> TutorialManager::GetTutorial(TutorialType type, int step) const {
    auto tutorial = RepositoryBase::ConfigRepository().Tutorials->GetTutorial(type, step);
    // The caller still gets an empty pointer and has to check for it.
    if (!tutorial) Log::Error("Tutorial Config {} {} not found!", NameOf(type), step);
    return tutorial;
}

bool TutorialManager::IsTutorialComplete(TutorialType type, int step) const {
    return DataController::Instance()->GetTutorialData()->IsComplete(type, step);
}

bool TutorialManager::IsTutorialLock(TutorialType type, int step) const {
    auto tutorial = GetTutorial(type, step);
    // A step without a config counts as not locked here; CheckConditionsForTutorial turns it away
    // by its own test.
    return tutorial && tutorial->isLock;
}

bool TutorialManager::CheckConditionsForTutorial(const Ref<GameTutorialStep>& step) const {
    if (ZampUnifiedControl::Instance()->IsDisableTutorial() || !step) return false;
    auto tutorial = GetTutorial(step->stepType, step->stepIndex);
    if (!tutorial || tutorial->isLock || !TutorialCondition::AllCompleted(tutorial->conditions)) return false;
    // A completed step is refused unless its config sets _ignoreTutorialWasShown, which lets it
    // show again whenever its conditions hold.
    return tutorial->_ignoreTutorialWasShown || !IsTutorialComplete(step->stepType, step->stepIndex);
}

void TutorialManager::ShowTutorial(Ref<GameTutorialStep> step, Action startAction, Action completeAction,
                                   Action breakAction) {
    // Without a step nothing happens at all, and none of the callbacks is called.
    if (!step) return;
    // Both callbacks are replaced, so a break action that a completed step left unused can't run
    // for this one.
    _completeAction = std::move(completeAction);
    _breakAction = std::move(breakAction);
    if (defalutContinueButton) defalutContinueButton->Host().SetActive(!step->_needDeactivateDarkObject);
    if (darkImage) darkImage->color = step->_needHideDarkImage ? hideColor : defaultColor;
    _canUseDefaultCompleteButton = !step->_needLockClickActionForDarkImage;
    // Remembered because focus must return to this same screen at the end, even if another one is
    // current by then.
    _screenWithTutorial = GUIController::Instance()->CurrentScreen();
    if (auto focus = _screenWithTutorial.As<IGUIScreenFocus>()) focus->OnLostFocus();
    Show();
    _currentTutorial = GetTutorial(step->stepType, step->stepIndex);
    step->Show(_currentTutorial);
    _currentStepType = step->stepType;
    _currentStepIndex = step->stepIndex;
    _currentStep = step;
    // Taps and swipes are timed from here, to tell an answer from a touch made too early.
    _shownAt = Clock::RealTime();
    // Called once the current step is set, so the callback can ask for it. For a lifted tutorial
    // this is where the objects are raised.
    startAction();
    SendStepEvent(_currentStepType, _currentStepIndex, true);
}

void TutorialManager::ShowLiftedTutorial(const Ref<GameTutorialStep>& step, const Targets& targets,
                                         Action startAction, Action followUp) {
    // The lambdas hold copies of the targets and actions, since they run long after this call has
    // returned. Lifting comes before the caller's own start action. Completion puts the objects
    // back and then follows up; a break only puts them back.
    ShowTutorial(step,
                 {this,
                  [=, this] {
                      Lift(targets);
                      startAction();
                  }},
                 {this, [=, this] { PutBackThen(targets, followUp); }},
                 {this, [=, this] { PutBack(targets); }});
}

void TutorialManager::Lift(const Targets& targets) {
    for (const auto& object : targets.lifted) CreateCanvas(object, LiftedOrder, !targets.onlyToSee);
    for (const auto& button : targets.buttons) {
        AddTutorialCanvasToObject(&button->Host());
        // PutBack must remove this handler again, or a later press of the button would complete
        // some other step.
        button->clicked.Add(this, &TutorialManager::CompleteCurrentStep);
    }
}

void TutorialManager::PutBack(const Targets& targets) {
    for (const auto& object : targets.lifted) RemoveTutorialCanvasFromObject(object);
    for (const auto& button : targets.buttons) {
        // A button may be gone by now, as a step also breaks when its screen is removed.
        if (!button) continue;
        RemoveTutorialCanvasFromObject(&button->Host());
        button->clicked.Remove(this, &TutorialManager::CompleteCurrentStep);
    }
}

// The next step may lift the same objects: their canvases must be gone by then.
Task<> TutorialManager::PutBackThen(Targets targets, Action followUp) {
    // Both parameters are taken by value because the coroutine still needs the follow-up after the
    // waits, when a reference could dangle.
    PutBack(targets);
    co_await EndOfFrame();
    co_await NextFrame();
    followUp();
}

void TutorialManager::Show() {
    if (ZampUnifiedControl::Instance()->IsDisableTutorial()) return;
    if (anim) anim->SetBool("Show", true);
    // Set before OnFrame looks again; from then on the step is watched and can be broken.
    _isShowTutorial = true;
    // Smart hints pause while a lesson shows. Hide starts their wait again, on whichever screen is
    // current then.
    if (auto hints = GUIController::Instance()->CurrentScreen().As<ISmartHintsContainer>())
        hints->StopWaitForHints();
}

void TutorialManager::Hide() {
    _isShowTutorial = false;
    Renderer::Dissolve(0.2f); // what was lifted would drop below the dark while that fades
    if (anim) anim->SetBool("Show", false);
    if (auto hints = GUIController::Instance()->CurrentScreen().As<ISmartHintsContainer>())
        hints->StartWaitForHints();
}

std::string TutorialManager::Weight() const {
    // A step without a config is reported as soft.
    return _currentTutorial && _currentTutorial->_isHard ? "hard" : "soft";
}

void TutorialManager::SendStepEvent(TutorialType type, int step, bool isStart) {
    auto event = Service<AnalyticsService>()->CreateEvent(Events::CustomTutorialStarted);
    event.AddParameter(Parameters::Name, fmt::format("tutorial_{}_{}", NameOf(type), step))
        .AddParameter(Parameters::Lock, Weight());
    if (isStart) {
        bool daily = GameManager::Instance()->CurrentGameType == GameTypeEnum::DailyLevel;
        event.AddParameter(Parameters::Type, std::string(daily ? "daily_level" : "word_connect"));
        // On the calendar screen outside a daily level the type is still "word_connect", but the
        // daily level number goes along.
        if (daily || GUIController::Instance()->CurrentScreen().As<CalendarScreen>())
            event.AddParameter(Parameters::DailyLevel,
                               DataController::Instance()->GetCalendarData()->CurrentDailyLevel);
    }
    event.AddParameter(Parameters::State, "complete")
        .AddParameter(Parameters::Step,
                      DataController::Instance()->GetTutorialData()->IndexEventGlobalTutorialStep)
        .SendEvent();
}

// Who leaves in the middle of a lesson.
void TutorialManager::OnQuit() {
    // Reports only a step that is showing and has a config; a completed or broken one has cleared
    // the flag in Hide.
    if (!_isShowTutorial || !_currentTutorial) return;
    Service<AnalyticsService>()
        ->CreateEvent(Events::CustomTutorialFailed)
        .AddParameter(Parameters::Name, fmt::format("{}_{}", NameOf(_currentStepType), _currentStepIndex))
        .AddParameter(Parameters::Lock, Weight())
        .SendEvent();
}

void TutorialManager::SetComplete(TutorialType type, int step) {
    auto data = DataController::Instance();
    // When this gives false, nothing is sent or saved, so the step is not told of again.
    if (!data->GetTutorialData()->SetCompleteTutorial(type, step)) return;
    SendStepEvent(type, step, false);
    data->Save(); // what it gave away is saved, too
}

void TutorialManager::CompleteCurrentStep() {
    Log::Info("CompleteCurrentStep");
    if (!_currentStep) return; // its screen was removed
    SendStepEvent(_currentStepType, _currentStepIndex, false);
    _currentStep->Hide();
    // Has to come before the complete action: if that starts the next step, a later Hide would
    // clear the new step's flag and fade its overlay.
    Hide();
    // Saved before the callback, so that a next step whose condition needs this one finds it
    // complete.
    SetComplete(_currentStepType, _currentStepIndex);
    // The exchange empties the member before the call, so a step begun inside can store its own
    // action there without touching the one that is running.
    std::exchange(_completeAction, {})(); // it may begin the next step
    if (auto focus = _screenWithTutorial.As<IGUIScreenFocus>()) focus->OnSetFocus();
}

void TutorialManager::BreakCurrentStep() {
    Log::Info("BreakCurrentStep");
    // Runs while the step is still current and, thanks to the exchange, at most once. Nothing is
    // marked complete, so CheckConditionsForTutorial can let the step through again.
    std::exchange(_breakAction, {})();
    if (_currentStep) _currentStep->Hide(); // else its screen was removed
    Hide();
    if (auto focus = _screenWithTutorial.As<IGUIScreenFocus>()) focus->OnSetFocus();
}

void TutorialManager::CompleteShownStep() {
    auto tutorials = Instance();
    if (tutorials->IsShowTutorial()) tutorials->CompleteCurrentStep();
}

void TutorialManager::BreakShownStep() {
    auto tutorials = Instance();
    if (tutorials->IsShowTutorial()) tutorials->BreakCurrentStep();
}

// A tap that was on its way already is no answer to it.
void TutorialManager::ClickOnDefaultCompleteButton() {
    constexpr double unread = 0.7;
    // Steps that lock the dark image ignore the tap altogether. Otherwise one 0.5 after the
    // showing is dropped and one at 0.8 completes the step.
    if (_canUseDefaultCompleteButton && Clock::RealTime() - _shownAt > unread) CompleteCurrentStep();
}

// Some lessons ask for a word, and who has read that swipes.
void TutorialManager::OnDragBegin(const PointerEvent&) {
    constexpr double read = 2;
    // A swipe has to wait longer than a tap: at 1.5 it does nothing, though a tap would count.
    // Past 2 the shorter limit is met as well, so only _canUseDefaultCompleteButton still decides.
    if (Clock::RealTime() - _shownAt > read) ClickOnDefaultCompleteButton();
}

} // namespace Quillmere
