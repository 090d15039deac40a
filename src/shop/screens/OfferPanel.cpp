/*
 * Ties a hub button to one timed offer. Once started, the panel listens to OfferController under
 * its offer type, and the controller's calls then change the time text and switch the button on or
 * off. A click goes back to the same controller, provided the hub is free to be left.
 */
#include "shop/screens/OfferPanel.h"

#include "core/GameManager.h"
#include "shop/OfferController.h"
#include "story/TaskController.h"
#include "ui/GUIController.h"

namespace Quillmere {

void OfferPanel::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), OfferPanel, _offerProductType, iconOffer, showOfferButton, timerText);
}

void OfferPanel::OnStart() {
    if (showOfferButton) showOfferButton->clicked.Add(this, [this] { Click(); });
    AddListener();
    auto icon = OfferController::Instance()->GetIconOffer(_offerProductType);
    // Without an icon from the controller the image keeps the sprite it already has.
    if (icon && iconOffer) iconOffer->sprite = icon;
}

void OfferPanel::AddListener() { OfferController::Instance()->AddTimerListener(this, _offerProductType); }

void OfferPanel::RemoveListener() {
    // The controller may be gone first at teardown, so it is asked for only while awake.
    if (OfferController::IsAwake()) OfferController::Instance()->RemoveTimerListener(this, _offerProductType);
}

void OfferPanel::OnTimerChange(const std::string& value) {
    if (timerText) timerText->text = value;
}

void OfferPanel::OnIconEnable(bool isEnable) {
    if (showOfferButton) showOfferButton->Host().SetActive(isEnable);
}

bool OfferPanel::CanLeaveHub() {
    auto screen = GUIController::Instance()->CurrentScreen();
    return screen && screen->CanUseButton() && !TaskController::Instance()->IsStartingTask() &&
           !GameManager::Instance()->IsStartingGame;
}

void OfferPanel::Click() {
    if (CanLeaveHub()) OfferController::Instance()->ClickShowOffer(_offerProductType);
}

} // namespace Quillmere
