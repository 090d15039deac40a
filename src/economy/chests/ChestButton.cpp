/*
 * Presents one size of chest and offers the buttons that fit its state. Init fetches looks and
 * settings, binds the clicks to the given actions and listens for counts; it has to come first,
 * since the other methods use what it fetched. UpdateInfo works the state out from the data
 * handler and chooses animation, texts and visible parts by it. Only a change of count triggers
 * that from here: when the active chest changes or its time runs on, a caller has to use
 * UpdateInfo or ChangeTimeProgressState.
 */
#include "economy/chests/ChestButton.h"

#include "core/GameManager.h"
#include "core/StringParser.h"
#include "core/TimeConverter.h"
#include "core/configs/SharedConfigs.h"
#include "core/data/Data.h"
#include "core/data/RewardItemInfo.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "economy/chests/ChestDataHandler.h"
#include "engine/platform/Localization.h"
#include "engine/ui/Dissolving.h"

namespace Quillmere {

void ChestButton::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), ChestButton, _chestAnimator, _idleAnimation, _unpackingAnimation,
           _unpackingReadyAnimation, _readyParticle, _unpackingChestPanel, _timerPanel, _openChestButton,
           _skipTimeButton, _claimRewardsButton, _getChestButton, _infoChestButton, _freeOpenButton,
           _getMoreButton, _unpackingChestBody, _unpackingChestCover, _standIcon, _skipTimePriceIcon,
           _buyChestCurrencyIcon, _chestTitleText, _timeOpenedText, _skipTimePriceText,
           _waitOpenChestDescription, _contentsDescription, _buyChestPriceText, _progressDescription,
           _rewardsContainer, _rewardsGroupSmall, _rewardsGroupMiddle, _progressBar, badgeChest);
}

static Shared<Sprite> SpriteOf(const RewardItemInfo& price) {
    return RepositoryBase::ConfigRepository().RewardSprites()->GetRewardSprite(price.rewardType);
}

void ChestButton::Init(ChestType chestType, const Actions& actions) {
    const auto& config = RepositoryBase::ConfigRepository().Chests;
    _chestType = chestType;
    _chestUIItem = config->GetChestsUI()->GetChestUI(chestType);
    _chestItemSettings = config->GetChestsSettings()->GetChestSettings(chestType);
    _isUseShopChests = config->GetChestsSettings()->GetChestShopSettings().IsUsed();
    _chestDataHandler = &DataController::Instance()->ChestDataHandler();

    _standIcon->sprite = _chestUIItem->StandIcon();
    _unpackingChestBody->sprite = _chestUIItem->BodyIcon();
    _unpackingChestCover->sprite = _chestUIItem->CoverIcon();
    _buyChestCurrencyIcon->sprite = SpriteOf(*_chestItemSettings->BuyPrice());
    _buyChestPriceText->text = std::to_string(_chestItemSettings->BuyPrice()->rewardValue);
    SetTextLocalization();
    _rewardsGroupSmall->SetActive(chestType == ChestType::small);
    _rewardsGroupMiddle->SetActive(chestType != ChestType::small);
    // True keeps the badge from hiding itself at zero; ShowParts decides by the state instead.
    badgeChest->Init(chestType, true);
    // After the badge, which shows itself with each change: the slot knows whether it may.
    _chestDataHandler->ChestCountChanged.Add(this, [this](ChestType type, int) {
        if (type == _chestType) UpdateInfo();
    });
    // The price from the settings to begin with; a caller can replace it through SetUnlockPrice as
    // the wait runs down.
    SetUnlockPrice(*_chestItemSettings->UnlockPrice());
    BindButtons(actions);
    UpdateInfo();
}

void ChestButton::BindButtons(const Actions& actions) {
    auto bind = [this](const Ref<Button>& button, const Callback<ChestType>& action) {
        // Earlier handlers go first, so that a repeated Init does not make one click act twice.
        button->clicked.RemoveAll();
        button->clicked.Add(this, [this, action] { action(_chestType); });
    };
    bind(_openChestButton, actions.startOpening);
    bind(_skipTimeButton, actions.skipTime);
    bind(_claimRewardsButton, actions.claimReward);
    // Opening for free is the same action as claiming; the two buttons differ only in the state
    // that shows them.
    bind(_freeOpenButton, actions.claimReward);
    bind(_infoChestButton, actions.openInfo);
    bind(_getChestButton, actions.buy);
    bind(_getMoreButton, actions.getMore);
}

// Needs the looks that Init has fetched. The opening time is not among these texts:
// ShowOpeningTime writes it with each update that calls for it.
void ChestButton::SetTextLocalization() {
    _waitOpenChestDescription->text = Localization::Translate(_WAIT_DESCRIPTION_KEY);
    _chestTitleText->text = Localization::Translate(_chestUIItem->ChestNameKey());
    _contentsDescription->text = Localization::Translate(_chestUIItem->ReceiveDescriptionKey());
}

void ChestButton::SetUnlockPrice(const RewardItemInfo& price) {
    _skipTimePriceIcon->sprite = SpriteOf(price);
    _skipTimePriceText->text = std::to_string(price.rewardValue);
}

void ChestButton::UpdateInfo() {
    _timeOpening = _chestDataHandler->GetOpeningSeconds(_chestType);
    // Begins while the old parts still show, and only when the state differs: going from 3 held to
    // 2 stays Available and redraws without it.
    if (_state != CurrentState()) Dissolving::Begin(Host());
    _state = CurrentState();
    PlayState();
    // In these two states the progress text and bar belong to ChangeTimeProgressState; the full
    // time would overwrite what is left.
    if (_state != ChestState::Unpacking && _state != ChestState::CollectingReady) ShowOpeningTime();
    ShowParts();
}

// The active chest is asked about before the counts. While a small one unpacks, the middle slot is
// WaitUnpackingOther even with none held, and not NotAvailable, so it offers no purchase either.
ChestState ChestButton::CurrentState() const {
    if (_chestDataHandler->IsActiveChest()) {
        if (_chestDataHandler->ActiveChestType() != _chestType) return ChestState::WaitUnpackingOther;
        return _chestDataHandler->CheckChestTime() > 0 ? ChestState::Unpacking : ChestState::CollectingReady;
    }
    if (_chestDataHandler->GetCountPlayerChest(_chestType) <= 0) return ChestState::NotAvailable;
    return IsFreeOpen() ? ChestState::FreeReady : ChestState::Available;
}

void ChestButton::PlayState() {
    // A chest that was bought, or whose wait was skipped, is CollectingReady too, but it stands
    // idle without particles.
    bool isReady = _state == ChestState::FreeReady ||
                   (_state == ChestState::CollectingReady && !_chestDataHandler->IsActiveChestBought());
    _readyParticle->SetActive(isReady);
    if (isReady)
        _chestAnimator->Play(_unpackingReadyAnimation);
    else if (_state == ChestState::Unpacking)
        _chestAnimator->Play(_unpackingAnimation);
    else
        SetIdleAnimation();
}

void ChestButton::ShowOpeningTime() {
    std::string time =
        TimeConverter::GetTimeLocalize(_timeOpening, false, GameManager::Instance()->CurrentLanguageType);
    _progressDescription->text = _timeOpenedText->text = time;
    _progressBar->value = 1;
}

void ChestButton::ShowParts() {
    auto show = [](const auto& part, bool isShown) { part->Host().SetActive(isShown); };
    bool isEmpty = _state == ChestState::NotAvailable;
    bool isWaiting = _state == ChestState::WaitUnpackingOther;
    show(_claimRewardsButton, _state == ChestState::CollectingReady);
    show(_openChestButton, _state == ChestState::Available);
    show(_skipTimeButton, // the very first chest opens within a breath
         _state == ChestState::Unpacking && _chestDataHandler->IsPlayerOpenedFirstChest());
    // An empty slot shows one of these two buttons, depending on whether the shop sells chests.
    show(_getMoreButton, isEmpty && _isUseShopChests);
    show(_getChestButton, isEmpty && !_isUseShopChests);
    show(_freeOpenButton, _state == ChestState::FreeReady);
    show(badgeChest, _state == ChestState::FreeReady || _state == ChestState::Available);
    show(_waitOpenChestDescription, isWaiting);
    show(_contentsDescription, !isWaiting && _state != ChestState::Unpacking); // the clock stands there then
    _rewardsContainer->SetActive(!isWaiting);
    // The settings can leave the timer out, even while the chest unpacks.
    _timerPanel->SetActive(_state == ChestState::Unpacking && _chestItemSettings->ChestTime().UseTimer());
    // Assigned in both cases, so the colours come back once the other chest is done.
    for (const auto& image : {_standIcon, _unpackingChestBody, _unpackingChestCover}) image->grey = isWaiting;
}

// A tick that comes in another state is dropped, or it would replace the full time from
// ShowOpeningTime. The bar runs from full to empty: 300 of 1200 seconds left put it at 0.25.
void ChestButton::ChangeTimeProgressState(float time) {
    if (_state != ChestState::Unpacking) return;
    _progressDescription->text = StringParser::GetTimeString(time, true, false, false);
    _progressBar->value = time / static_cast<float>(_timeOpening);
}

// Lasts until the next UpdateInfo, because ShowParts sets these same parts again.
void ChestButton::HideChestInfoForTutorial() {
    for (const auto& button : {_skipTimeButton, _getChestButton}) button->Host().SetActive(false);
    badgeChest->Host().SetActive(false);
}

} // namespace Quillmere
