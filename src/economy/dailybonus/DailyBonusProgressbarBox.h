/*
 * Declares a box on the daily bonus bar, which also acts as the creator of its own info panel.
 * Init must come before any tap, since the panel is reached through the bar given there.
 */
#pragma once

#include "core/data/RewardBox.h"
#include "engine/ui/Button.h"
#include "engine/ui/Text.h"
#include "ui/ScreenInterfaces.h"

namespace Quillmere {

// Declared ahead because the bar's header includes this one.
class DailyBonusProgressBar;

// A box on the bar of the daily bonus. Its info button shows what is in it.
class DailyBonusProgressbarBox : public Component, public IInfoPanelCreator {
public:
    static void Describe(TypeBuilder& type);
    void Init(Ref<DailyBonusProgressBar> target, int dayNumber, bool isDone,
              const Shared<RewardBox>& rewardBox, bool isLast);
    void SetIsDone(bool isDone);
    // Hands out a clone, so callers do not get the box's own object. The method hides the type of
    // the same name, hence the full Quillmere::RewardBox.
    Shared<Quillmere::RewardBox> RewardBox() const { return CloneOf(rewardBox); }
    int DayNumber() const { return dayNumber; }

    // Does nothing, as the reward comes through Init.
    void SetRewardInfoForGiftInfoPanel(const Shared<Quillmere::RewardBox>&) override {}
    void CreateGiftInfoPanel(const Ref<Object>& target, int value) override;
    void HideGiftInfoPanel(bool isFast) override;
    void OnDestoryGiftInfoPanel() override;

private:
    void OnInfoClicked();

    Ref<Text> counterText;
    Ref<Object> boxContainer, doneContainer;
    Ref<Button> infoButton;
    Shared<Quillmere::RewardBox> rewardBox;
    int dayNumber = 0;
    bool isDone = false, _isLast = false;
    Ref<DailyBonusProgressBar> targetProbressbar;
};

} // namespace Quillmere
