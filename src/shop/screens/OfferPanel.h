#pragma once

#include "core/data/ShopEnums.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "shop/offers/IOfferTimer.h"

namespace Quillmere {

// The hub's button of a timed offer, there while the offer is.
class OfferPanel : public Component, public IOfferTimer {
public:
    static void Describe(TypeBuilder& type);
    void OnTimerChange(const std::string& value) override;
    void OnIconEnable(bool isEnable) override;

protected:
    void OnStart() override;
    void OnDestroy() override { RemoveListener(); }
    virtual void AddListener();
    virtual void RemoveListener();
    virtual void Click();
    static bool CanLeaveHub(); // it does not leave already, for another screen, a level or a task

private:
    OfferProductTypeEnum _offerProductType{};
    Ref<Image> iconOffer;
    Ref<Button> showOfferButton;
    Ref<Text> timerText;
};

} // namespace Quillmere
