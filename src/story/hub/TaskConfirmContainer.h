#pragma once

#include "core/Quillmere.h"
#include "core/data/RewardEnums.h"
#include "engine/animation/Animator.h"
#include "engine/render/Sprite.h"
#include "engine/ui/Button.h"

namespace Quillmere {

struct IScreenWithTaskConfirm;
class TaskConfirm;

// Where the bubble lies beside what it belongs to: away from the nearer edge of the screen.
enum class ReversalType { DownRight, DownLeft, Down, UpRight, UpLeft, Up };

// Lets the player confirm a task that has been paid, or take its price back. One serves a whole screen.
class TaskConfirmContainer : public Component {
public:
    struct TaskConfirmData {
        Ref<Object> targetObject;  // the button, which its screen hides meanwhile
        Vector2 createPos, offset; // in the world; from the first place the bubble moves by the second
        int cost = 0;
        RewardTypeEnum currency{};
        Shared<Sprite> iconSprite;
        std::string nameText;
        Action completeAction;
        bool isTalker = false, isLowTalker = false; // someone speaks, perhaps someone small
        bool canShowBackButton = true;
        Action abortAction = {}; // set by the screen
    };

    static void Describe(TypeBuilder& type);
    void Show(Ref<IScreenWithTaskConfirm> targetScreen, TaskConfirmData data);
    void Accept(); // the icon has reached its place
    void Abort();
    void FastAbort();
    bool IsShow() const { return _isShow; }
    ReversalType CurrentReversalType() const { return _currentReversalType; }
    Ref<TaskConfirm> Bubble() const { return _taskConfirm; }

protected:
    void OnStart() override;

private:
    static constexpr double _ABORT_TIME = 0.25, _ACCEPT_TIME = 0.5, _BUTTON_DELAY = 0.3;
    static constexpr float _REVERSAL_STEP_RIGHT = 0.5f, _REVERSAL_STEP_LEFT = 1.35f;

    ReversalType ReversalOf(const TaskConfirmData& data) const;
    void Play(const char* state) const;
    Task<> ShowButtonLater();
    Task<> EndAccept();
    Task<> EndAbort(double wait);
    void Close();

    Ref<TaskConfirm> _taskConfirm;
    Ref<Animator> _anim;
    Ref<Button> _abortButton;
    float MIN_Y_POS_FOR_DOWN_REVERSAL = -1.5f;
    Ref<IScreenWithTaskConfirm> _targetScreen;
    Action _completeAction, _abortAction;
    ReversalType _currentReversalType{};
    bool _isShow = false, _isCanShowBackButton = true;
};

// Whoever lets tasks be confirmed.
struct IScreenWithTaskConfirm {
    virtual ~IScreenWithTaskConfirm() = default;
    virtual void ShowTaskConfirm(TaskConfirmContainer::TaskConfirmData data) = 0;
    virtual void AcceptTask() = 0; // before the task's own action
    virtual void AbortTask() = 0;  // before the price comes back
};

} // namespace Quillmere
