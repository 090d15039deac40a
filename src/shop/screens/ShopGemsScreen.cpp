#include "shop/screens/ShopGemsScreen.h"

#include "core/services/GlobalServiceBase.h"
#include "core/sound/SoundManager.h"
#include "engine/ui/Text.h"
#include "services/ads/AdsEntryPointService.h"
#include "shop/ShopManager.h"
#include "ui/TopBar.h"

#include <fmt/format.h>

namespace Quillmere {

void ShopGemsScreen::Describe(TypeBuilder& type) {
    FIELDS(type.Base<GUIScreen>(), ShopGemsScreen, _animator, _closeButton, _list, _product, _emptyNote)
        .Awaits("Dialog_Hiding", "EndAnimationHide");
}

void ShopGemsScreen::OnScreenCreated() { _closeButton->clicked.Add(this, &ShopGemsScreen::Close); }

void ShopGemsScreen::OnShow() {
    ListProducts();
    InitTopBar();
    topBar->ShowAnimation();
    _animator->Play("Dialog_Showing");
    SoundManager::PlayEffect(ClipType::OpenShop);
    SetCanUseButton(true);
}

void ShopGemsScreen::ListProducts() {
    while (_list->ChildCount() > 0) {
        auto shown = _list->Child(0);
        shown->SetParent({});
        shown->Destroy();
    }
    const auto& products = ShopManager::Instance()->products;
    _emptyNote->SetActive(products.empty());
    for (const auto& [id, product] : products) {
        auto row = Object::Copy(_product, _list);
        row->Find("Name")->Get<Text>()->text = id;
        row->Find("Price")->Get<Text>()->text =
            fmt::format("{:.2f} {}", product.localizedPrice, product.isoCurrencyCode);
    }
}

void ShopGemsScreen::AnimateHide() {
    topBar->HideAnimation();
    _animator->Play("Dialog_Hiding");
    SoundManager::PlayEffect(ClipType::CloseWindow);
}

void ShopGemsScreen::Close() {
    if (!CanUseButton()) return;
    SetCanUseButton(false);
    Service<AdsEntryPointService>()->HandleInterstitialPoint(InterstitialEntryPoint::ShopCloseButton);
    GUIController::Instance()->ExitToPreviousScreen(this);
}

} // namespace Quillmere
