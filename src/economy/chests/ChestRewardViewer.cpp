/*
 * Plays the opening of a chest and lets the player take the contents, with a video offer in
 * between. Init shows the box and starts the animation, whose events start the jump and, at its
 * end, set up the offer and reveal the rewards. Then either Continue or both Claim and the video
 * button appear, depending on _isMultiplierOffered. A watched video raises one item in place, and
 * Collect ends the opening by calling the action given to Init.
 */
#include "economy/chests/ChestRewardViewer.h"

#include "core/Numbers.h"
#include "core/configs/SharedConfigs.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/sound/SoundManager.h"
#include "economy/chests/ChestsConfig.h"
#include "engine/platform/Localization.h"
#include "services/ads/RewardVideoSettings.h"
#include "ui/AdsButtonView.h"
#include "ui/AnimationInvoker.h"
#include "ui/NoInternetPanel.h"

#include <algorithm>

namespace Quillmere {

void ChestRewardViewer::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), ChestRewardViewer, _continueButton, _claimButton, _adsButton,
           itemsRewardViews, _chestRewardTitle, _animationInvoker, _anim, _boxContainer, _noInternetPanel,
           _adsCurrencyIcon, _adsButtonView);
}

void ChestRewardViewer::OnCreate() {
    for (const auto& button : {_continueButton, _claimButton})
        button->clicked.Add(this, &ChestRewardViewer::Collect);
    _adsButton->clicked.Add(this, [this] { OnAdsClickButton(); });
    _animationInvoker->SetUnityEvent({this, &ChestRewardViewer::PlayStartJumpBox});
    // The offer is settled first, because ShowRewards switches on buttons according to it.
    _animationInvoker->SetEndAnimation({this, [this] {
                                            SetupAdsReward();
                                            ShowRewards();
                                        }});
}

void ChestRewardViewer::Init(ChestType chestType, const Items& chestRewardItems, Action collectAction) {
    _chestType = chestType;
    _chestRewardItems = chestRewardItems;
    _collectAction = std::move(collectAction);
    _isCollected = false;
    // SetActive also destroys any box, so it has to run before the new one is copied below.
    SetActive(true);
    ButtonsActivity(false);
    ShowItems();
    auto looks = RepositoryBase::ConfigRepository().Chests->GetChestsUI()->GetChestUI(chestType);
    _chestRewardTitle->text = Localization::Translate(looks->ChestNameRewardKey());
    _uiRewardBox = Object::Copy(looks->RewardBoxSpine(), _boxContainer);
    _uiRewardBox->Host().SetActive(true);
    _anim->Play(_CHEST_SHOW);
    SoundManager::Instance()->Play(ClipType::RewardGlow, true);
    SoundManager::PlayEffect(ClipType::BoxSet);
    SoundManager::Instance()->ChangeMusicVolume(0.3f, 0.5f);
}

void ChestRewardViewer::SetActive(bool active) {
    DestroyBox();
    Host().SetActive(active);
}

void ChestRewardViewer::DestroyBox() {
    // The reference is emptied as the box is destroyed, so a repeated call does nothing.
    if (_uiRewardBox) std::exchange(_uiRewardBox, {})->Host().Destroy();
}

void ChestRewardViewer::ShowItems() {
    for (std::size_t i = 0; i < itemsRewardViews.size(); ++i) {
        bool isUsed = i < _chestRewardItems.size();
        itemsRewardViews[i]->Host().SetActive(isUsed);
        if (isUsed)
            itemsRewardViews[i]->Init(_chestRewardItems[i]->Type, _chestRewardItems[i]->RewardValue, false);
    }
}

void ChestRewardViewer::PlayStartJumpBox() {
    _uiRewardBox->PlayJumpSounds();
    _uiRewardBox->StartJump();
}

// Returns the shared item itself, not a copy, so a change to it shows up in _chestRewardItems.
// Null when the chest holds nothing of the kind the video multiplies.
Shared<ChestReward::ChestRewardItem> ChestRewardViewer::MultipliedItem() const {
    auto found = std::ranges::find_if(_chestRewardItems, [this](const auto& item) {
        return item->Type == _video.Settings()._additionalReward;
    });
    return found == _chestRewardItems.end() ? Shared<ChestReward::ChestRewardItem>() : *found;
}

void ChestRewardViewer::SetupAdsReward() {
    _video.Init(_chestType == ChestType::small ? RewardVideoEntryPoint::SmallChest
                                               : RewardVideoEntryPoint::MiddleChest);
    // All three must hold: a video can be shown, its settings use a multiplier, and the chest
    // contains the item to multiply. Otherwise Continue is the only button.
    _isMultiplierOffered = _video.CanShow() && _video.Settings()._useMultiplier && MultipliedItem();
    if (!_isMultiplierOffered) return;
    _video.ShowOn(*_adsButtonView, 0);
    _adsCurrencyIcon->sprite =
        RepositoryBase::ConfigRepository().RewardSprites()->GetRewardSprite(MultipliedItem()->Type);
}

Task<> ChestRewardViewer::ShowRewards() {
    // Buttons wait until the box is gone, so nothing can be collected while it is still flying
    // open.
    co_await _uiRewardBox->Hide({}, 500);
    ButtonsActivity(true);
    _anim->Play(_SHOW_REWARDS);
}

void ChestRewardViewer::ButtonsActivity(bool isActive) {
    _claimButton->Host().SetActive(isActive && _isMultiplierOffered);
    _adsButton->Host().SetActive(isActive && _isMultiplierOffered);
    _continueButton->Host().SetActive(isActive && !_isMultiplierOffered);
}

Task<> ChestRewardViewer::OnAdsClickButton() {
    // Locked while the video is awaited, so a second tap cannot start another one.
    _adsButton->interactable = false;
    bool isWatched = co_await _video.Watch(_noInternetPanel, "chests");
    _adsButton->interactable = true;
    // The rewards may have been claimed during the wait, and raising an item after that would come
    // too late.
    if (!isWatched || _isCollected) co_return;
    auto item = MultipliedItem();
    // The product is formed in 64 bits before it is narrowed. An item of 50 with a multiplier of 3
    // becomes 150.
    item->RewardValue = Saturated(std::int64_t{item->RewardValue} * _video.Settings()._multiplierNumber);
    // The views have to be filled again, since the amounts granted are read from them and not from
    // the items.
    ShowItems();
    _adsButton->Host().SetActive(false);
}

void ChestRewardViewer::Collect() {
    // Two buttons lead here, and the flag lets only the first call since Init reach the collect
    // action.
    if (std::exchange(_isCollected, true)) return;
    _adsButtonView->Dispose();
    ButtonsActivity(false);
    _anim->Play(_FLY_REWARD);
    _collectAction();
}

} // namespace Quillmere
