#pragma once

#include "engine/ui/Image.h"
#include "engine/ui/PointerEvents.h"
#include "engine/ui/Text.h"
#include "story/screens/TaskCompleteAnimator.h"
#include "ui/GUIScreen.h"
#include "ui/ProgressbarWithAdditionalRewards.h"

namespace Quillmere {

// A story task is done: the chapter's bar grows by it, and may reach a reward.
class TaskCompleteScreen : public GUIScreen, public IPointerClick {
public:
    static void Describe(TypeBuilder& type);
    void GetAdditionalReward(const Shared<RewardBox>& rewardBox);                 // shown over it
    void OnPointerClick(const PointerEvent&) override { OnProgressBarUpdated(); } // who has seen it goes on
    Ref<ProgressbarMiniBox> CurrentBoxInProgressBar() const {
        return _progressbar->CurrentBoxInProgressBar();
    }

protected:
    void OnScreenCreated() override;
    void OnShow() override;

private:
    static constexpr const char* _HIDE_UI = "HideUI";

    void PrepareProgress();
    void OnShowCompleted();
    void OnProgressBarUpdated();
    Task<> HideSoon();
    void Close();

    Ref<TaskCompleteAnimator> _animator;
    Ref<Animator> _anim;
    Ref<Text> _descriptionText;
    Ref<Image> _taskImage;
    Ref<ProgressbarWithAdditionalRewards> _progressbar;
    bool _isSeen = false;
};

} // namespace Quillmere
