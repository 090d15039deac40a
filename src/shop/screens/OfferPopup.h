#pragma once

#include "engine/ui/Button.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/Text.h"
#include "shop/screens/ScreenPurchaseResult.h"
#include "ui/GUIPopup.h"

namespace Quillmere {

// Base of the popups that sell an offer: they fade in and out, and what was bought shows in their place.
class OfferPopup : public GUIPopup {
public:
    static void Describe(TypeBuilder& type);

protected:
    void OnScreenCreated() override;
    void OnShow() override;

    virtual void UpdateUI() = 0;
    virtual void OnBought() = 0;
    virtual void OnClose() {}
    virtual ScreenPurchaseResult::Rewards RewardsOf(const PurchaseInfo& product) const; // all it gives

    void Buy(const Shared<PurchaseInfo>& product);
    Task<> Close();
    Task<> Fade(float alpha);
    static std::string PriceOf(const PurchaseInfo& product);

    Ref<CanvasGroup> _canvasGroup;
    Ref<Object> _panel;
    Ref<Button> _closeButton;
    float _showDuration = 0.25f;

private:
    Task<> ShowAsync();
    void OnPurchaseCompleted(bool isCompleted, bool isCanceled, Shared<PurchaseInfo> product);
};

} // namespace Quillmere
