/*
 * Declares a card whose timing comes from animation clips and whose follow-ups are actions given
 * by its owner. Init or a test method switches it on and starts the way in, and the owner sends it
 * out again with PlayAnimationHideToLeft.
 */
#pragma once

#include "engine/animation/Animator.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "story/configs/StoryLevelInfo.h"

namespace Quillmere {

// A card that tells of one new task: it slides in from the left and out again.
class NewTaskInfoView : public Component {
public:
    static void Describe(TypeBuilder& type);
    void Init(const Shared<StoryLevelInfo>& storyLevel, Action jumpJournalButtonAction, Action hideAction,
              float waitTime);
    void SetInfo(const StoryLevelInfo& storyLevel);
    // These three don't wait for the delay themselves, so an owner can start several cards in one
    // loop.
    void PlayAnimation(float waitTime) { PlayLater(_showAnimationName, waitTime); }
    void PlayAnimationShowFromLeft(float waitTime) { PlayLater(_animationShowFromLeft, waitTime); }
    void PlayAnimationHideToLeft(float waitTime) { PlayLater(_animationHideFromLeft, waitTime); }
    // The host stays on; Init and the tests switch on both.
    void Close() { _taskObject->SetActive(false); }
    // For editors: without a task.
    void TestAnimation(float waitTime);
    void TestAnimationShowFromLeft(float waitTime, Action hideAction);

    // Called by its clips.
    void EndShowAnimationFromLeft() { _hideAction(); }
    void EndAnimation();
    void PlayDropSound();
    void PlayStartWhooshSound();
    void PlayEndWhooshSound();

private:
    // These have to match the states of the animator.
    static constexpr const char *_showAnimationName = "NewTaskShow",
                                *_animationShowFromLeft = "NewTaskShowFromLeft",
                                *_animationHideFromLeft = "NewTaskHideFromLeft";

    // The pointer is held over the wait, so the text must outlive it, as the constants above do.
    Task<> PlayLater(const char* state, float waitTime);

    Ref<Animator> _animator;
    Ref<Object> _taskObject;
    Ref<Image> _taskImage;
    Ref<Text> _taskDescriptionText;
    Ref<Object> _starsEffect;
    Action _hideAction, _jumpJournalButtonAction;
};

} // namespace Quillmere
