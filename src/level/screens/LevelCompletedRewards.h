#pragma once

#include "core/data/GameData.h"
#include "core/data/RewardItemInfo.h"
#include "level/screens/LevelCompleteRewardInfoPanel.h"

namespace Quillmere {

class SessionGameBoardInfo;

// What a won level has paid by itself: a ticket, whose star flies to the currency bar, and the reward of its
// combo.
class LevelCompletedRewards : public Component {
public:
    static void Describe(TypeBuilder& type);
    void Construct(Ref<TopBar> topBar);
    void Show();
    Task<> StartFlyRewards();
    void ShowStarPlace(bool isShown) { startFlyPosStar->SetActive(isShown); }
    Shared<RewardItemInfo> ComboReward() const; // of this level, or none

private:
    static constexpr float _TIME_FLY_STAR = 0.52f;

    void TakeComboReward();

    Ref<Animator> _rewardAnimation;
    Ref<Object> startFlyPosStar, StarIcon;
    Ref<LevelCompleteRewardInfoPanel> _rewardInfoPanel;

    Ref<TopBar> _topBar;
    Shared<GameData> _gameData;
    Ref<SessionGameBoardInfo> _sessionGameBoardInfo;
    Ref<CurrencyService> _currencyService;
    Shared<RewardItemInfo> _comboReward;
    int _comboRewardLevel = 0; // after which level it was taken
    Vector2 _starPlace;
};

} // namespace Quillmere
