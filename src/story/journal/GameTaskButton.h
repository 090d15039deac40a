/*
 * Declares the journal's task button together with its animation types. Init comes first, since it
 * stores the GameTaskButtonInfo that the click and the show animations read; PlayAnimation can
 * then be called for later changes. The private coroutines and tween helpers share the durations
 * below.
 */
#pragma once

#include "engine/animation/Tween.h"
#include "engine/ui/Button.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "story/journal/GameTaskButtonInfo.h"

namespace Quillmere {

// The order matters: PlayAnimation treats the run from DestroyCompleteMoveLeft to
// DestroyAlphaComplete as removal, by comparing values.
ENUM(TaskButtonAnimationTypeEnum, None, Move, ShowFromRight, ShowScale, CompleteScale,
     DestroyCompleteMoveLeft, DestroyMoveRight, DestroyScale, DestroyAlpha, DestroyAlphaComplete, ShowAlpha,
     ShowAlphaAndMoveFromMoveRight)

// A task in the journal: what it is, what it costs, and the button that starts it.
class GameTaskButton : public Component {
public:
    static void Describe(TypeBuilder& type);
    void Init(GameTaskButtonInfo data, TaskButtonAnimationTypeEnum animateType, int moveElement);
    // Later ones of a group, as the last number tells, take longer.
    void PlayAnimation(TaskButtonAnimationTypeEnum animateType, int moveElement);
    float GetAnimationTime(TaskButtonAnimationTypeEnum animateType) const;

    Ref<Object> getRectTransform() const { return _rectTransform; }
    // Needs currencyImg to be set, although SetInit can do without it.
    Ref<Object> CurrencyIconTransform() const { return &currencyImg->Host(); }
    Ref<Engine::Button> Button() const { return button; }
    const GameTaskButtonInfo& GetTaskButtonInfo() const { return _taskButtonInfo; }

private:
    void SetInit();
    void OnClick();
    void Move(int moveElement);
    void ShowFromRight(int moveElement);
    void ShowScale();
    void ShowAlpha();
    Task<> Complete();
    Task<> CompleteScale();
    Task<> CompleteMoveLeft(float time);
    Task<> CompleteAlpha();
    Task<> DestroyAfter(Tween tween);
    Tween SlideTo(float from, float to, float time);
    Tween FadeTo(float from, float to, float time);
    // Gives time plus step for each place in moveElement.
    float Later(float time, float step, int moveElement) const;

    Ref<Object> _rectTransform, _iconDone;
    Ref<CanvasGroup> _canvasGroup;
    Ref<Image> iconImg, currencyImg;
    Ref<Text> costText, titleText;
    Ref<Engine::Button> button;
    int indexInGroup = 0;
    // _buttonScale is a duration, not a size: Complete uses it as the time in which the button
    // shrinks to nothing.
    float _buttonScale = 0.3f, _iconScaleUpTime = 0.2f, _destroyScaleTime = 0.35f;
    float _destroyMoveRightTime = 0.2f, _changeAlphaTime = 0.2f, _showScaleTime = 0.35f,
          _showMoveTime = 0.25f;
    // The scale at which ShowScale ends.
    Vector2 _maxScale{1, 1};
    GameTaskButtonInfo _taskButtonInfo;
};

} // namespace Quillmere
