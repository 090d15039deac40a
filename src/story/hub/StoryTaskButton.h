#pragma once

#include "engine/animation/Animator.h"
#include "engine/ui/Button.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "story/configs/StoryLevelInfo.h"
#include "story/hub/TaskConfirmContainer.h"
#include "ui/GUIScreen.h"

namespace Quillmere {

class StoryContainer;

// An open story task at its place on the hub. A tap pays its price, and the story area lets it be confirmed.
class StoryTaskButton : public Component {
public:
    struct TaskButtonInfo {
        Shared<StoryLevelInfo> TaskInfo;
        int LevelIndex = -1, GroupIndex = 0; // its place in the group
        LevelTypeEnum LevelType{};
        std::string TaskName, TaskDescription; // translated
        bool IsDone = false, IsHardLevel = false;
        Shared<StoryLevelInfo::LevelReward> RewardInfo;

        TaskButtonInfo() = default;
        TaskButtonInfo(const Shared<StoryLevelInfo>& task, int levelIndex);
    };

    static void Describe(TypeBuilder& type);
    virtual void UpdateInfo(const Shared<StoryLevelInfo>& task, const TaskButtonInfo& info,
                            bool isNeedTutorial);
    virtual void SetIcon(const Shared<Sprite>& iconSprite) { iconImg->sprite = iconSprite; }
    virtual void Destroy() { Host().Destroy(); }

    void UpdateCostUI(int count);
    void OnOpenTaskCallback(Callback<Ref<StoryTaskButton>> onOpenTask);
    void SetFastenedTalkerSprite(const Shared<Sprite>& sprite) { fastenedTalkerSprite = sprite; }
    void SetTutorialArrowState(bool isActive);
    void Show();
    Routine Jump(); // again and again

    // What the bubble that confirms the task tells of it.
    TaskConfirmContainer::TaskConfirmData ConfirmData(Action completeAction) const;
    // Lets the price fly from the screen's currency bar to the given place.
    void FlyPrice(const GUIScreen& screen, Ref<Object> target, int count, Action landed) const;

    const Shared<StoryLevelInfo>& FastenedTask() const { return _info.TaskInfo; }
    int Index() const { return _info.LevelIndex; }
    int Cost() const { return cost; }
    RewardTypeEnum Currency() const { return currency; }
    Ref<Button> GetButton() const { return btn; }
    Ref<Object> FrameTran() const { return frameTran; }
    Ref<Object> StarIconTran() const { return starIconTran; }
    Shared<Sprite> IconSprite() const { return iconImg ? iconImg->sprite : Shared<Sprite>(); }
    Vector2 ConfirmOffset() const { return _confirmOffset; }

protected:
    void OnStart() override;

private:
    static constexpr double timeWaitForJump = 3;

    void OpenTask();
    void StoryLevelPaidSuccessfully(const Ref<GUIScreen>& currentScreen);
    void Begin(const Ref<StoryContainer>& area) const;

    Ref<CanvasGroup> _canvasGroup;
    Ref<Text> countText, countMinusText;
    Ref<Object> starIconTran, frameTran, tutorialArrow;
    Ref<Animator> anim;
    Ref<Button> btn;
    Ref<Image> iconImg, _currencyIconImg;

    TaskButtonInfo _info;
    int cost = 1;
    RewardTypeEnum currency{};
    Vector2 _confirmOffset;
    Callback<Ref<StoryTaskButton>> _onOpenTask;
    Shared<Sprite> fastenedTalkerSprite;
};

} // namespace Quillmere
