/*
 * Holds one bonus from Init until the screen hides, and pays it through the embedded container or
 * through its own flight. ClaimClick picks the way by _useBox, and both lead back to the previous
 * screen.
 */
#pragma once

#include "economy/rewards/IRewardScreen.h"
#include "economy/rewards/RewardBoxContainer.h"
#include "economy/welcomeback/WelcomeBackBonusSettings.h"
#include "ui/GUIScreen.h"
#include "ui/PlayGameButton.h"

namespace Quillmere {

// The gift for a player who comes back, in a box or in plain view.
class ScreenWelcomeBackBonus : public GUIScreen, public IRewardScreen {
public:
    static void Describe(TypeBuilder& type);
    void Init(const WelcomeBackBonusSettings::WelcomeBackBonusData& data); // before each showing
    void ClaimClick();
    void OnExitFromRewardContainer() override;

protected:
    void OnScreenCreated() override { _claimButton->clicked.Add(this, &ScreenWelcomeBackBonus::ClaimClick); }
    void OnShow() override;
    void OnHide() override;

private:
    void ShowRewards();
    void OpenBox();
    void GrantRewards();
    Task<> Close();
    Ref<UiRewardItem> ViewOf(RewardTypeEnum type) const;

    Ref<Animator> _anim;
    Ref<Button> _claimButton;
    Ref<RewardBoxContainer> _rewardBoxContainer;
    Ref<Object> _viewRewardAsBoxImage, _viewRewardAsGroup;
    Ref<PlayGameButton> _playButtonContainer;
    std::vector<Ref<UiRewardItem>> _uiRewardItems; // one for each kind

    // Released in OnHide, so showing the screen again without Init would leave it nothing to read.
    Shared<RewardBox> _currentReward;
    // Looked up in OnShow and told to refresh in OnHide.
    Ref<GUIScreen> _previousScreen;
    // Used only without a box. It is a member because arrivals call back into it after
    // GrantRewards has returned.
    RewardFlight _flight;
    bool _useBox = false;
};

} // namespace Quillmere
