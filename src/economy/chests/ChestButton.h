#pragma once

#include "economy/chests/BadgeChest.h"
#include "economy/chests/ChestsConfig.h"
#include "engine/animation/Animator.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/Slider.h"

namespace Quillmere {

class ChestDataHandler;

enum class ChestState {
    Available,          // one of its size is held
    NotAvailable,       // none is
    Unpacking,          // the active chest, which still waits
    CollectingReady,    // the active chest, ready to be opened
    WaitUnpackingOther, // the active chest is of another size
    FreeReady,          // one is held, and opens without unpacking
};

// One size of chest on its stand, with the buttons that its state allows. What they do is not its business.
class ChestButton : public Component {
public:
    struct Actions {
        Callback<ChestType> startOpening, buy, skipTime, claimReward, openInfo, getMore;
    };

    static void Describe(TypeBuilder& type);
    void Init(ChestType chestType, const Actions& actions);
    void UpdateInfo();
    void SetUnlockPrice(const RewardItemInfo& price);
    void ChangeTimeProgressState(float time); // what is left of the wait
    void SetTextLocalization();
    void SetIdleAnimation() { _chestAnimator->Play(_idleAnimation); }
    void DisableReadyParticle() { _readyParticle->SetActive(false); }

    // The tutorial shows the chest alone.
    void HideChestInfoForTutorial();

    // A slot has no hint of its own.
    void StartSmartHint() {}
    void StopSmartHint() {}

    ChestType GetChestType() const { return _chestType; }
    bool IsFreeOpen() const { return _chestItemSettings->FreeOpen(); }
    Ref<Object> GetUnpackingChestPanel() const { return _unpackingChestPanel; }
    Ref<Button> GetTutorialOpenButton() const { return IsFreeOpen() ? _freeOpenButton : _openChestButton; }
    Ref<Button> GetTutorialBuyButton() const {
        return _getChestButton->Host().IsSwitchedOn() ? _getChestButton : _getMoreButton;
    }

private:
    static constexpr const char* _WAIT_DESCRIPTION_KEY = "chest.description.wait";

    void BindButtons(const Actions& actions);
    ChestState CurrentState() const;
    void PlayState();
    void ShowOpeningTime();
    void ShowParts();

    Ref<Animator> _chestAnimator;
    std::string _idleAnimation = "ChestIdle", _unpackingAnimation, _unpackingReadyAnimation;
    Ref<Object> _readyParticle, _unpackingChestPanel, _timerPanel;
    Ref<Button> _openChestButton, _skipTimeButton, _claimRewardsButton, _getChestButton, _infoChestButton,
        _freeOpenButton, _getMoreButton;
    Ref<Image> _unpackingChestBody, _unpackingChestCover, _standIcon, _skipTimePriceIcon,
        _buyChestCurrencyIcon;
    Ref<Text> _chestTitleText, _timeOpenedText, _skipTimePriceText, _waitOpenChestDescription,
        _contentsDescription, _buyChestPriceText, _progressDescription;
    Ref<Object> _rewardsContainer, _rewardsGroupSmall, _rewardsGroupMiddle;
    Ref<Slider> _progressBar;
    Ref<BadgeChest> badgeChest;

    Shared<ChestUIItem> _chestUIItem;
    Shared<ChestsSettings::ChestItemSettings> _chestItemSettings;
    Ref<ChestDataHandler> _chestDataHandler;
    ChestType _chestType{};
    ChestState _state{};
    int _timeOpening = 0; // seconds
    bool _isUseShopChests = false;
};

} // namespace Quillmere
