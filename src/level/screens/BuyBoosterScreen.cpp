#include "level/screens/BuyBoosterScreen.h"

#include "core/data/Data.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/OffersRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/sound/SoundManager.h"
#include "engine/platform/Localization.h"
#include "shop/OffersConfig.h"
#include "shop/screens/OutOfCurrencyScreen.h"
#include "shop/screens/ShopGemsScreen.h"
#include "ui/GUIController.h"
#include "ui/TopBar.h"

#include <algorithm>

namespace Quillmere {

void BuyBoosterScreen::Describe(TypeBuilder& type) {
    FIELDS(type.Base<GUIScreen>(), BuyBoosterScreen, _anim, bgObject, _buyBoosterItems, _boosterImage,
           _boosterName, _boosterDescriptionText, _closeButton)
        .Awaits("Dialog_Showing", "EndAnimateShow")
        .Awaits("Dialog_Hiding", "EndAnimationHide");
}

void BuyBoosterScreen::OnScreenCreated() { _closeButton->clicked.Add(this, &BuyBoosterScreen::Close); }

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
    auto& configs = RepositoryBase::ConfigRepository();
    auto icon = configs.Sprites()->GetSprite(boosterInfo->BoosterSpriteKey);
    auto* options = configs.Boosters->GetBoosterCostInfo(boosterInfo->BoosterType);
    for (std::size_t i = 0; i < _buyBoosterItems.size(); ++i) {
        bool isOffered = options && i < options->size();
        _buyBoosterItems[i]->Host().SetActive(isOffered);
        if (!isOffered) continue;
        const auto& option = (*options)[i];
        auto entryPoint = option.IsAdsCost
                              ? EntryPointOf(boosterInfo->BoosterType, configs.Boosters->useSmallWindow)
                              : RewardVideoEntryPoint::None;
        _buyBoosterItems[i]->Init(
            boosterInfo->BoosterType, entryPoint, icon, option.BoosterCount, option.BoosterCost,
            {this, &BuyBoosterScreen::Exit},
            {this, [] { GUIController::Instance()->ShowScreen<ShopGemsScreen>(false, {}, false, true); }});
    }
    FitPanel();
    if (icon) _boosterImage->sprite = icon;
    _boosterName->text = Localization::Translate(boosterInfo->BoosterNameKey);
    _boosterDescriptionText->text = Localization::Translate(boosterInfo->BoosterDescriptionKey);
}

// As high as the packs that are offered now.
void BuyBoosterScreen::FitPanel() {
    constexpr float head = 570, row = 200;
    auto rows = std::ranges::count_if(_buyBoosterItems, [](auto& one) { return one->Host().IsSwitchedOn(); });
    bgObject->SetSize({bgObject->Size().x, head + row * static_cast<float>(rows)});
}

void BuyBoosterScreen::OnShow() {
    SetCanUseButton(false);
    InitTopBar();
    _anim->Play("Dialog_Showing");
    topBar->ShowAnimation();
    SoundManager::PlayEffect(ClipType::Window);
}

void BuyBoosterScreen::EndAnimateShow() {
    GUIScreen::EndAnimateShow();
    SetCanUseButton(true);
}

void BuyBoosterScreen::AnimateHide() {
    SetCanUseButton(false);
    _anim->Play("Dialog_Hiding");
    SoundManager::PlayEffect(ClipType::CloseWindow);
}

void BuyBoosterScreen::Close() {
    if (!CanUseButton()) return;
    auto type = _boosterInfo->BoosterType;
    if (!OutOfCurrencyScreen::TryShowFor(
            this, RepositoryBase::OffersRepository().GetBoosterAdsInfo(type),
            RepositoryBase::ConfigRepository().Offers->GetBoosterAdsOfferSettings(type)))
        Exit();
}

void BuyBoosterScreen::Exit() {
    SetCanUseButton(false);
    GUIController::Instance()->ExitToPreviousScreen(this, false);
}

} // namespace Quillmere
