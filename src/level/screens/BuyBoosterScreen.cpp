/*
 * Shows the packs on sale for one booster and leaves after a purchase or through the close button.
 * OnScreenCreated picks the large or small layout once, and each UpdateInfo fills it, rows first,
 * because their number decides the panel height and the small texts. The buttons are locked while
 * the window comes and goes, and the items check the same lock before they sell. Closing may lead
 * to another offer first, while a completed purchase exits directly.
 */
#include "level/screens/BuyBoosterScreen.h"

#include "core/repositories/ConfigRepository.h"
#include "core/repositories/OffersRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/sound/SoundManager.h"
#include "engine/platform/Localization.h"
#include "level/BoostersConfig.h"
#include "shop/OffersConfig.h"
#include "shop/screens/OutOfCurrencyScreen.h"
#include "shop/screens/ShopGemsScreen.h"
#include "ui/GUIController.h"
#include "ui/TopBar.h"

#include <fmt/format.h>

#include <algorithm>

namespace Quillmere {

void BuyBoosterScreen::Describe(TypeBuilder& type) {
    FIELDS(type.Base<WindowScreen>(), BuyBoosterScreen, _anim, _panel, bgObject, smallBgObject,
           descriptionUpPos, descriptionCenterPos, _buyBoosterItems, _buyBoosterItemsSmall, _boosterImage,
           _boosterImageSmall, _boosterName, _boosterNameSmall, _boosterDescriptionText,
           _boosterDescriptionTextSmall, _boosterCountSmall, _closeButton)
        .Awaits("Dialog_Showing", "EndAnimateShow");
}

void BuyBoosterScreen::OnScreenCreated() {
    _closeButton->clicked.Add(this, &BuyBoosterScreen::Close);
    _useSmallContent = RepositoryBase::ConfigRepository().Boosters->useSmallWindow;
    bgObject->SetActive(!_useSmallContent);
    smallBgObject->SetActive(_useSmallContent);
}

// The two windows have separate entry points for the same booster: Letter gives BoosterLamp in the
// large one and SmallBoosterLamp in the small one. A type without a case gives None, so
// BuyBoosterItem treats its pack as one for diamonds even if the option is marked as ads.
static RewardVideoEntryPoint EntryPointOf(BoosterType type, bool isSmallWindow) {
    using enum RewardVideoEntryPoint;
    switch (type) {
    case BoosterType::Letter: return isSmallWindow ? SmallBoosterLamp : BoosterLamp;
    case BoosterType::Hammer: return isSmallWindow ? SmallBoosterHammer : BoosterHammer;
    case BoosterType::Fireworks: return isSmallWindow ? SmallBoosterFireworks : BoosterFireworks;
    default: return None;
    }
}

void BuyBoosterScreen::UpdateInfo(const Shared<BoosterInfo>& boosterInfo) {
    _boosterInfo = boosterInfo;
    auto icon = RepositoryBase::ConfigRepository().Sprites()->GetSprite(boosterInfo->BoosterSpriteKey);
    const auto& rows = _useSmallContent ? _buyBoosterItemsSmall : _buyBoosterItems;
    ShowPacks(rows, icon);
    // Counted after ShowPacks, because Init can switch a row off again: three options, one of them
    // a video that cannot be shown now, leave 2.
    auto packs = std::ranges::count_if(rows, [](auto& one) { return one->Host().IsSwitchedOn(); });
    FitPanel(static_cast<int>(packs));
    if (_useSmallContent) ShowSmallTexts(static_cast<int>(packs));
    const auto& image = _useSmallContent ? _boosterImageSmall : _boosterImage;
    // Without a sprite the picture already in place stays, as it does in the items.
    if (icon) image->sprite = icon;
    const auto& name = _useSmallContent ? _boosterNameSmall : _boosterName;
    name->text = Localization::Translate(boosterInfo->BoosterNameKey);
    const auto& description = _useSmallContent ? _boosterDescriptionTextSmall : _boosterDescriptionText;
    description->text = Localization::Translate(boosterInfo->BoosterDescriptionKey);
}

void BuyBoosterScreen::ShowPacks(const std::vector<Ref<BuyBoosterItem>>& rows, const Shared<Sprite>& icon) {
    auto type = _boosterInfo->BoosterType;
    // Null when the booster has no options; then all rows are hidden.
    auto* options = RepositoryBase::ConfigRepository().Boosters->GetBoosterCostInfo(type);
    for (std::size_t i = 0; i < rows.size(); ++i) {
        // Rows and options pair up by index. Two options in three rows hide the third row, and
        // options beyond the last row are not shown.
        bool isOffered = options && i < options->size();
        // Switched on before Init, which has the last word for a video pack. The other way round,
        // a pack without a video would reappear.
        rows[i]->Host().SetActive(isOffered);
        if (!isOffered) continue;
        const auto& option = (*options)[i];
        auto entryPoint =
            option.IsAdsCost ? EntryPointOf(type, _useSmallContent) : RewardVideoEntryPoint::None;
        // A completed purchase closes the screen. A refused payment opens the gem shop and does
        // not call Exit.
        rows[i]->Init(
            type, entryPoint, icon, option.BoosterCount, option.BoosterCost, {this, &BuyBoosterScreen::Exit},
            {this, [] { GUIController::Instance()->ShowScreen<ShopGemsScreen>(false, {}, false, true); }});
        if (_useSmallContent) _boosterCountSmall->text = fmt::format("x{}", option.BoosterCount);
    }
}

// What a single pack holds stands at the picture; several tell it themselves.
void BuyBoosterScreen::ShowSmallTexts(int packs) {
    _boosterCountSmall->Host().SetActive(packs == 1);
    // No pack at all also takes the centre, but with the count hidden.
    const auto& place = packs > 1 ? descriptionUpPos : descriptionCenterPos;
    _boosterDescriptionTextSmall->Host().SetWorldPosition(place->WorldPosition());
}

// As high as the packs that are offered now.
void BuyBoosterScreen::FitPanel(int packs) {
    constexpr float head = 570, row = 200, small = 600;
    // Three packs in the large window give 570 + 200 * 3 = 1170; the small window stays at 600 for
    // any number.
    float height = _useSmallContent ? small : head + row * static_cast<float>(packs);
    _panel->SetSize({_panel->Size().x, height});
}

void BuyBoosterScreen::OnShow() {
    // Locked before the clip starts, so a tap on a window still opening neither buys nor closes.
    SetCanUseButton(false);
    InitTopBar();
    // Describe ties the end of this clip to EndAnimateShow, which unlocks the buttons. Renaming
    // the clip in one place only would leave them locked.
    _anim->Play("Dialog_Showing");
    topBar->ShowAnimation();
    SoundManager::PlayEffect(ClipType::Window);
}

void BuyBoosterScreen::EndAnimateShow() {
    GUIScreen::EndAnimateShow();
    SetCanUseButton(true);
}

void BuyBoosterScreen::AnimateHide() {
    // Repeats the lock of Exit for a hide that starts elsewhere.
    SetCanUseButton(false);
    WindowScreen::AnimateHide();
    SoundManager::PlayEffect(ClipType::CloseWindow);
}

void BuyBoosterScreen::Close() {
    if (!CanUseButton()) return;
    auto type = _boosterInfo->BoosterType;
    // When the other offer is shown, this screen does not exit here.
    if (!OutOfCurrencyScreen::TryShowFor(
            this, RepositoryBase::OffersRepository().GetBoosterAdsInfo(type),
            RepositoryBase::ConfigRepository().Offers->GetBoosterAdsOfferSettings(type)))
        Exit();
}

void BuyBoosterScreen::Exit() {
    // Locked before the controller is called, so that a second tap fails the check in Close and in
    // BuyBooster.
    SetCanUseButton(false);
    GUIController::Instance()->ExitToPreviousScreen(this, false);
}

} // namespace Quillmere
