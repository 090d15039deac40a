#pragma once

#include "engine/animation/Animator.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/PointerEvents.h"
#include "ui/tutorial/TutorialConfigs.h"

namespace Quillmere {

class GameTutorialStep;
class GUIScreen;

// Shows one tutorial step at a time above a dark overlay; the screen that asks for it lifts its control and
// undoes that at the end. Completed steps are saved, broken ones may come again.
class TutorialManager : public Component, public IPointerDrag {
public:
    bool tutorialEnd = false; // the level's own steps no longer give way to what the player does

    static Ref<TutorialManager> Instance() { return Part<Known>().instance; }
    static void Describe(TypeBuilder& type);

    void ShowTutorial(Ref<GameTutorialStep> step, Action startAction, Action completeAction,
                      Action breakAction = {});
    // Lifts objects above the overlay while the step shows. Buttons that complete it lift themselves.
    struct Targets {
        std::vector<Ref<Object>> lifted{};
        std::vector<Ref<Button>> buttons{};
        bool onlyToSee = false; // a tap on them goes on, like one on the dark
    };
    // The follow-up only when it was completed.
    void ShowLiftedTutorial(const Ref<GameTutorialStep>& step, const Targets& targets,
                            Action startAction = {}, Action followUp = {});
    void CompleteCurrentStep();
    static void CompleteShownStep();               // if there is one
    void SetComplete(TutorialType type, int step); // remembers it, and tells of it once
    void BreakCurrentStep();
    static void BreakShownStep(); // likewise
    void ClickOnDefaultCompleteButton();

    bool CheckConditionsForTutorial(const Ref<GameTutorialStep>& step) const;
    bool IsTutorialComplete(TutorialType type, int step) const;
    bool IsTutorialLock(TutorialType type, int step) const;
    Shared<Tutorial> GetTutorial(TutorialType type, int step) const;
    Ref<GameTutorialStep> CurrentStep() const { return _currentStep; }
    int CurrentStepIndex() const { return _currentStepIndex; }
    Shared<Tutorial> CurrentTutorial() const { return _currentTutorial; }
    bool IsShowTutorial() const { return _isShowTutorial; }
    TutorialType CurrentStepType() const { return _currentStepType; }

    void OnDragBegin(const PointerEvent&) override;
    void OnDrag(const PointerEvent&) override {} // what begins as a swipe over the dark is no tap

    static void AddTutorialCanvasToObject(const Ref<Object>& object);
    static void RemoveTutorialCanvasFromObject(const Ref<Object>& object);

protected:
    void OnCreate() override;
    void OnStart() override;
    void OnFrame() override;
    void OnQuit() override;

private:
    struct Known {
        Ref<TutorialManager> instance;
    };
    void Show();
    void Hide();
    void Lift(const Targets& targets);
    void PutBack(const Targets& targets);
    Task<> PutBackThen(Targets targets, Action followUp);
    std::string Weight() const; // of the current step, for analytics
    void SendStepEvent(TutorialType type, int step, bool isStart);

    Ref<Button> defalutContinueButton;
    Ref<Image> darkImage;
    Color defaultColor{0.08f, 0.11f, 0.18f, 0.7f}, hideColor{0, 0, 0, 0};
    Ref<Animator> anim;

    Ref<GameTutorialStep> _currentStep;
    Ref<GUIScreen> _screenWithTutorial;
    Shared<Tutorial> _currentTutorial;
    TutorialType _currentStepType{};
    int _currentStepIndex = 0;
    double _shownAt = 0;
    bool _isShowTutorial = false, _canUseDefaultCompleteButton = false;
    Action _completeAction, _breakAction;
};

} // namespace Quillmere
