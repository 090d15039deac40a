/*
 * Fills, shows and runs the shop for one size of chest. Initialize stores the size and hands each
 * offer to a button, and a press comes back to Buy with that button's currency, cost and count.
 * Buy spends, books the chests under the stored size and closes, or leads to a screen for more
 * currency when the spending fails. The flag behind CanUseButton keeps presses out while the clips
 * run.
 */
#include "economy/chests/ChestsShopScreen.h"

#include "core/StringParser.h"
#include "core/data/Data.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "core/services/GlobalServiceBase.h"
#include "core/sound/SoundManager.h"
#include "economy/CurrencyService.h"
#include "economy/chests/ChestDataHandler.h"
#include "economy/chests/ChestsConfig.h"
#include "economy/chests/ChestsShopSettings.h"
#include "economy/chests/ReceiveChests.h"
#include "economy/hints/CoinsHintScreen.h"
#include "engine/platform/Localization.h"
#include "shop/screens/ShopGemsScreen.h"
#include "ui/GUIController.h"
#include "ui/TopBar.h"

namespace Quillmere {

void ChestsShopScreen::Describe(TypeBuilder& type) {
    FIELDS(type.Base<GUIScreen>(), ChestsShopScreen, _chestIcon, _animator, _closeButton, _chestLabel,
           _screenDescription, _productBuyButtons);
}

// Attached here because Initialize runs before each showing and would add the handlers again.
void ChestsShopScreen::OnScreenCreated() {
    _closeButton->clicked.Add(this, [this] { Close(); });
    for (const auto& offer : _productBuyButtons)
        offer->BuyButtonClicked.Add(
            this, [this](RewardTypeEnum currency, int cost, int count) { Buy(currency, cost, count); });
}

// The size needs an entry in the chest UI data, which gives the icon and the name.
void ChestsShopScreen::Initialize(ChestType chestType) {
    _chestType = chestType;
    auto& configs = RepositoryBase::ConfigRepository();
    auto looks = configs.Chests->GetChestsUI()->GetChestUI(chestType);
    const auto& shop = configs.Chests->GetChestsSettings()->GetChestShopSettings();
    auto positions = shop.GetShopPositions(chestType);
    // Runs over the buttons, not the offers: with 3 buttons and 2 offers the third is hidden, and
    // with 4 offers the fourth doesn't appear.
    for (std::size_t i = 0; i < _productBuyButtons.size(); ++i) {
        _productBuyButtons[i]->Host().SetActive(i < positions.size());
        if (i >= positions.size()) continue;
        const ShopPosition& position = positions[i];
        _productBuyButtons[i]->Initialize(looks->Icon(),
                                          configs.RewardSprites()->GetRewardSprite(position.CurrencyType()),
                                          position.CurrencyType(), position.Cost(), position.Count());
    }
    _chestIcon->sprite = looks->Icon();
    _chestLabel->text = Localization::Translate(looks->ChestNameKey());
    _screenDescription->text = Localization::Translate(shop.GetChestDescriptionKey(chestType));
}

void ChestsShopScreen::OnShow() {
    InitTopBar();
    ShowAnimated();
}

Task<> ChestsShopScreen::ShowAnimated() {
    SetCanUseButton(false);
    if (topBar) topBar->ShowAnimation();
    _animator->Play(_SHOW_ANIMATION_KEY);
    SoundManager::PlayEffect(ClipType::Window);
    co_await Seconds(_animator->ClipLength(_SHOW_ANIMATION_KEY));
    SetCanUseButton(true);
}

// Leaves the buttons locked; the next ShowAnimated frees them.
Task<> ChestsShopScreen::HideAnimated() {
    SetCanUseButton(false);
    _animator->Play(_HIDE_ANIMATION_KEY);
    if (topBar) topBar->HideAnimation();
    SoundManager::PlayEffect(ClipType::CloseWindow);
    co_await Seconds(_animator->ClipLength(_HIDE_ANIMATION_KEY));
}

// The clip has to end before the exit, as AnimateHide ends the hiding at once.
Task<> ChestsShopScreen::Close() {
    if (!CanUseButton()) co_return;
    co_await HideAnimated();
    GUIController::Instance()->ExitToPreviousScreen(this);
}

// Don't lock the buttons ahead of the spending: Close tests the same flag and would return with
// the screen still open.
Task<> ChestsShopScreen::Buy(RewardTypeEnum currency, int cost, int count) {
    if (!CanUseButton()) co_return;
    if (Service<CurrencyService>()->WithoutSave().SpentCurrency(currency, cost, SpentSource::ChestsShop,
                                                                count)) {
        ReceiveBought(count);
        co_return co_await Close();
    }
    co_await HideAnimated();
    // Diamond leads to the gems shop, every other currency to the coins hint.
    if (currency == RewardTypeEnum::Diamond)
        GUIController::Instance()->ShowScreen<ShopGemsScreen>(false);
    else
        GUIController::Instance()->ShowScreen<CoinsHintScreen>(false);
}

void ChestsShopScreen::ReceiveBought(int count) {
    auto& chests = DataController::Instance()->ChestDataHandler();
    // The bought count goes up one by one, 3 times for an offer of 3, while the chests are handed
    // over in a single call.
    for (int i = 0; i < count; ++i) chests.IncreaseBoughtCount(_chestType);
    ReceiveChests(_chestType, count, StringParser::NameFormation(NameOf(SpentSource::ChestsShop)), true);
}

} // namespace Quillmere
