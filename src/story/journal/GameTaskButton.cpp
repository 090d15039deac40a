/*
 * Fills a task's button, handles its click and plays the animations with which it comes, moves and
 * goes. Init stores the data and either shows the button at once or hands over to PlayAnimation,
 * which picks a tween or a coroutine by type. The coroutines run on by themselves after
 * PlayAnimation returns, and those that remove the button destroy its host as their last step. A
 * click passes the task to TaskController before the stored action runs.
 */
#include "story/journal/GameTaskButton.h"

#include "core/sound/SoundManager.h"
#include "engine/data/Log.h"
#include "story/MainStory.h"
#include "story/TaskController.h"
#include "ui/GUIController.h"
#include "ui/tutorial/TutorialManager.h"

namespace Quillmere {

// Start of the slide in and end of the slide out; to the left it is used with a minus sign.
static constexpr float Outside = 1000; // beside the page
using Type = TaskButtonAnimationTypeEnum;

void GameTaskButton::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), GameTaskButton, _rectTransform, _canvasGroup, _iconDone, iconImg,
           currencyImg, costText, titleText, button, indexInGroup, _buttonScale, _iconScaleUpTime,
           _destroyScaleTime, _destroyMoveRightTime, _changeAlphaTime, _showScaleTime, _showMoveTime,
           _maxScale);
}

// The data is stored first because PlayAnimation may call SetInit, which reads it. With None the
// button is filled and shown without a tween.
void GameTaskButton::Init(GameTaskButtonInfo data, Type animateType, int moveElement) {
    _taskButtonInfo = std::move(data);
    indexInGroup = _taskButtonInfo.indexInGroup;
    if (animateType != Type::None) return PlayAnimation(animateType, moveElement);
    SetInit();
    Host().SetActive(true);
}

void GameTaskButton::SetInit() {
    if (iconImg) iconImg->sprite = _taskButtonInfo.icon;
    if (currencyImg) currencyImg->sprite = _taskButtonInfo.currencyIcon;
    if (costText) costText->text = std::to_string(_taskButtonInfo.cost);
    if (titleText) titleText->text = _taskButtonInfo.titleText;
    if (!button || !_taskButtonInfo._clickAction) return;
    // Init can run again on the same button; without this, one click would call OnClick several
    // times.
    button->clicked.RemoveAll();
    button->clicked.Add(this, &GameTaskButton::OnClick);
}

void GameTaskButton::OnClick() {
    auto tutorials = TutorialManager::Instance();
    auto screen = GUIController::Instance()->CurrentScreen();
    // Without a current screen this check is skipped and the click goes on.
    if (screen && !screen->CanUseButton()) return;
    if (tutorials->IsShowTutorial() && tutorials->CurrentStepType() == TutorialType::SpecialForOldPlayers)
        return;
    // TaskController must know the button, index and task before _clickAction runs, so that the
    // action can rely on them.
    auto tasks = TaskController::Instance();
    tasks->CurrentGameTaskButton = this;
    tasks->PlayTaskIndexInGroup = indexInGroup;
    tasks->SetCurrentTaskInfo(_taskButtonInfo._taskStoryInfo);
    SoundManager::PlayEffect(ClipType::Click);
    if (MainStory::Instance()->currentEpisode <= 0) MainStory::Instance()->currentStoryLevel = indexInGroup;
    _taskButtonInfo._clickAction();
}

// The extra time that Later adds for moveElement is not included.
float GameTaskButton::GetAnimationTime(Type animateType) const {
    switch (animateType) {
    case Type::None: return 0;
    case Type::Move: return 0.25f;
    case Type::ShowFromRight: return _showMoveTime;
    case Type::ShowScale: return _showScaleTime;
    case Type::CompleteScale:
    case Type::DestroyScale: return _destroyScaleTime;
    case Type::DestroyCompleteMoveLeft:
    case Type::DestroyMoveRight: return _destroyMoveRightTime;
    case Type::DestroyAlpha:
    case Type::DestroyAlphaComplete:
    case Type::ShowAlpha:
    case Type::ShowAlphaAndMoveFromMoveRight: return _changeAlphaTime;
    }
    return 1;
}

void GameTaskButton::PlayAnimation(Type animateType, int moveElement) {
    bool isShown = animateType == Type::ShowFromRight || animateType == Type::ShowScale ||
                   animateType == Type::ShowAlpha || animateType == Type::ShowAlphaAndMoveFromMoveRight;
    // Types that bring the button in fill it first, so it never appears with old content; Move
    // leaves the content alone.
    if (isShown) SetInit();
    // This range depends on the order of TaskButtonAnimationTypeEnum: from DestroyCompleteMoveLeft
    // to DestroyAlphaComplete there may be only types that remove the button. They block clicks
    // before the tween starts.
    bool isDestroyed =
        animateType >= Type::DestroyCompleteMoveLeft && animateType <= Type::DestroyAlphaComplete;
    if (isDestroyed) button->interactable = false;
    switch (animateType) {
    case Type::None: break;
    case Type::Move: Move(moveElement); break;
    case Type::ShowFromRight: ShowFromRight(moveElement); break;
    case Type::ShowScale: ShowScale(); break;
    case Type::ShowAlpha: ShowAlpha(); break;
    case Type::ShowAlphaAndMoveFromMoveRight:
        ShowAlpha();
        ShowFromRight(moveElement);
        break;
    case Type::CompleteScale: CompleteScale(); break;
    case Type::DestroyCompleteMoveLeft:
        CompleteMoveLeft(Later(_destroyMoveRightTime, 0.15f, moveElement));
        break;
    case Type::DestroyMoveRight:
        DestroyAfter(SlideTo(0, Outside, Later(_destroyMoveRightTime, 0.1f, moveElement)));
        break;
    case Type::DestroyScale: DestroyAfter(Tween::Scale(&Host(), {0, 0}, _showScaleTime)); break;
    case Type::DestroyAlpha: DestroyAfter(FadeTo(1, 0, Later(_changeAlphaTime, 0.1f, moveElement))); break;
    case Type::DestroyAlphaComplete: CompleteAlpha(); break;
    }
}

// Spreads a group out in time: with time 0.25, step 0.1 and moveElement 3 the result is 0.55. A
// negative moveElement counts as 0, so the time is never cut.
float GameTaskButton::Later(float time, float step, int moveElement) const {
    return time + step * static_cast<float>(std::max(moveElement, 0));
}

Tween GameTaskButton::SlideTo(float from, float to, float time) {
    return Tween::Value(this, from, to, time,
                        [this](float x) { _rectTransform->SetAnchoredPosition({x, 0}); });
}

Tween GameTaskButton::FadeTo(float from, float to, float time) {
    return Tween::Value(this, from, to, time, [this](float alpha) { _canvasGroup->alpha = alpha; });
}

// Slides vertically from the present y to 0 and holds x at 0. At the end the inner button is back
// at full scale and active, which undoes the shrinking in Complete.
void GameTaskButton::Move(int moveElement) {
    float time = Later(GetAnimationTime(Type::Move), 0.1f, moveElement);
    Tween::Value(this, _rectTransform->AnchoredPosition().y, 0, time,
                 [this](float y) { _rectTransform->SetAnchoredPosition({0, y}); })
        .Ease(Easing::OutCubic)
        .OnEnd({this, [this] {
                    button->Host().SetScale(1);
                    button->Host().SetActive(true);
                }});
}

void GameTaskButton::ShowFromRight(int moveElement) {
    // Placed outside before it becomes active, so it does not flash at its final place.
    _rectTransform->SetAnchoredPosition({Outside, 0});
    Host().SetActive(true);
    SlideTo(Outside, 0, Later(_showMoveTime, 0.15f, moveElement)).Ease(Easing::OutCubic);
    Log::Info("ShowFromRight");
}

void GameTaskButton::ShowScale() {
    Host().SetScale(0);
    Host().SetActive(true);
    Tween::Scale(&Host(), _maxScale, _showScaleTime).Ease(Easing::OutBack);
}

void GameTaskButton::ShowAlpha() {
    Host().SetActive(true);
    // Without a CanvasGroup the button simply appears, with no fade.
    if (!_canvasGroup) return;
    _canvasGroup->alpha = 0;
    FadeTo(0, 1, _changeAlphaTime);
}

// The button gives way to a tick.
Task<> GameTaskButton::Complete() {
    // The steps wait for each other: with the default times the button shrinks for 0.3, the tick
    // grows to 1.2 in 0.2 and settles at 1 in 0.15, so callers go on after 0.65.
    co_await Tween::Scale(&button->Host(), {0, 0}, _buttonScale).Ease(Easing::InCubic);
    _iconDone->SetScale(0);
    _iconDone->SetActive(true);
    co_await Tween::Scale(_iconDone, {1.2f, 1.2f}, _iconScaleUpTime).Ease(Easing::OutCubic);
    co_await Tween::Scale(_iconDone, {1, 1}, 0.15f);
}

Task<> GameTaskButton::CompleteScale() {
    co_await Complete();
    co_await Tween::Scale(&Host(), {0, 0}, _destroyScaleTime);
    Host().Destroy();
}

Task<> GameTaskButton::CompleteMoveLeft(float time) {
    co_await Complete();
    co_await SlideTo(0, -Outside, time);
    Host().Destroy();
}

Task<> GameTaskButton::CompleteAlpha() {
    co_await Complete();
    // Without a CanvasGroup the host goes right after the tick.
    if (_canvasGroup) co_await FadeTo(1, 0, _changeAlphaTime);
    Host().Destroy();
}

// Waits for the tween because destroying the host at once would cut the animation off.
Task<> GameTaskButton::DestroyAfter(Tween tween) {
    co_await tween;
    Host().Destroy();
}

} // namespace Quillmere
