#pragma once

#include "core/data/Data.h"
#include "economy/dailybonus/DailyBonusProgressBar.h"
#include "economy/dailybonus/DailyRewardCell.h"
#include "economy/rewards/RewardBoxContainer.h"
#include "ui/GUIScreen.h"
#include "ui/RewardVideoOffer.h"

namespace Quillmere {

// A reward for every day the player comes. The day's tile opens by itself, the bar moves on a step and may
// pay a box of its own; then the player claims, which is the only way out.
class DailyBonusScreen : public GUIScreen {
public:
    static void Describe(TypeBuilder& type);
    Routine OpenCurrentDay(); // once the panel is there
    void AnimateFillProgressbar(const Ref<DailyRewardCell>& currentCell);
    void OnProgressbarFillCompleted();
    virtual void OnExitFromRewardContainer();
    void SetTimeToNextDay();
    void UpdateCellsUI();
    void DoExit();

protected:
    void OnScreenCreated() override;
    void OnShow() override;
    void OnHide() override;

private:
    static constexpr RewardVideoEntryPoint _REWARD_VIDEO_ENTRY_POINT = RewardVideoEntryPoint::DailyBonus;
    static constexpr double _TIME_WAIT_BEFORE_OPEN_BOX = 0.25;

    void RestartMissedWeek();
    Task<> Load(float timeAwait);
    Shared<RewardBox> RewardOf(int day) const;
    Ref<DailyRewardCell> CellOfToday() const;
    void UpdateAdsButton();
    void OnClaimClicked();
    void Claim();
    void ShowNewChest();
    void GrantReward();
    Ref<Object> ShowPlayButton() const;
    Task<> ShowAds();
    void OnVideoWatched();
    void ReturnToHub();

    Ref<Animator> contentAnim, anim;
    Ref<Button> claimButton, _adsButton;
    Ref<Object> claimContainer, _playButtonContainer;
    Ref<Text> _playButtonLevelLabel;
    Ref<Image> _adsCurrencyIcon;
    Ref<AdsButtonView> _adsButtonView;
    std::vector<Ref<DailyRewardCell>> cells;
    Ref<RewardBoxContainer> _rewardBoxContainer;
    Ref<NoInternetPanel> _noInternetPanel;
    Ref<DailyBonusProgressBar> _progressbar;

    Shared<DailyBonusData> _dailyBonusData;
    Shared<DailyRewardConfig> _dailyRewardConfig;
    RewardVideoOffer _video;
    Ref<DailyRewardCell> _currentCell;
    Shared<RewardBox> _currentDailyReward;
    RewardFlight _flight;
    bool _isCanTap = true;
};

} // namespace Quillmere
