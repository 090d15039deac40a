#pragma once

#include "core/timers/SimpleTimer.h"
#include "economy/chests/ChestRewardViewer.h"
#include "economy/chests/ChestTutorials.h"
#include "economy/rewards/RewardFlight.h"
#include "services/analytics/AnalyticsService.h"
#include "ui/PlayGameButton.h"

namespace Quillmere {

class ChestsScreen;
class CurrencyService;

// The slots of the chests screen, the countdown of the chest that unpacks, and the way from a slot through
// the opening to the reward.
class ChestViewer : public Component {
public:
    static void Describe(TypeBuilder& type);
    void Init(); // once
    void OnShow();
    void OnHide();
    void UpdateViewer();
    bool TryShowTutorials() { return _tutorials->TryShow(_chestButtons); }
    void StartSmartHint();
    void StopSmartHint();
    void SetChestsIdle();
    void DisableUnpackingReadyEffect();
    bool IsUnpackingChestActive() const { return _currentUnpackingChest.Present(); }

    void StartChestOpening(ChestType type);
    void SkipTime(ChestType type);
    void BuyChest(ChestType type);
    void OpenChest(ChestType type);
    void OnChestsInfoButtonClicked(ChestType type);
    void OnGetMoreButtonClicked(ChestType type);
    void SkipTimeChest(ChestType type); // a part of the wait
    void Collect();

protected:
    void OnFrame() override { _simpleTimer.Update(); }

private:
    void CreateButtonChest();
    Ref<ChestButton> SlotOf(ChestType type) const;
    void OnTimerChanged(float time);
    void EndTimer();
    void ShowUnlockPrice();
    void TakeRewardItems(ChestType type);
    void SendOpenedEvent();
    void ClimbLadder();
    void GetReward();
    void UpdateViewAfterCollectReward();

    Ref<ChestsScreen> chestScreen;
    Ref<ChestButton> _chestButtonPrefab; // a template
    Ref<Object> buttonContainer;
    Ref<PlayGameButton> _playButtonObject;
    Ref<ChestRewardViewer> chestRewardViewer;
    Ref<ChestTutorials> _tutorials;

    std::vector<Ref<ChestButton>> _chestButtons;
    Ref<ChestButton> _currentUnpackingChest;
    Ref<CurrencyService> _currencyService;
    Ref<AnalyticsService> _analyticsService;
    Ref<ChestDataHandler> _chestDataHandler;
    Shared<ChestsSettings> _chestsSettings;
    Shared<RewardItemInfo> _unlockPrice;
    SimpleTimer _simpleTimer; // of the chest that unpacks
    float _time = 0;          // that it still had when last looked at
    ChestType _openedChestType{};
    RewardFlight _flight;
};

} // namespace Quillmere
