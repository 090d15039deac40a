/*
 * Ties a popup to one running offer: Init stores the offer, its game data and the callback, then
 * listens to OfferController for timer texts. A purchase, or a close in the last chance, goes
 * through DisableOffer, which removes the offer and saves.
 */
#include "shop/screens/TimedOfferPopup.h"

#include "core/data/Data.h"
#include "core/save/DataController.h"
#include "engine/platform/Localization.h"
#include "shop/OfferController.h"

namespace Quillmere {

void TimedOfferPopup::Init(Shared<OfferBase> offer, Shared<OfferGameData> offerGameData,
                           Callback<bool> enabledOfferAction) {
    auto controller = OfferController::Instance();
    // Type() reads _offer, so the old listener must go before the new offer is stored, and the new
    // one is added after.
    if (_offer) controller->RemoveTimerListener(this, Type());
    _offer = std::move(offer);
    _offerGameData = std::move(offerGameData);
    _enabledOfferAction = std::move(enabledOfferAction);
    _timerWasUpdatedAsLastChance = false;
    controller->AddTimerListener(this, Type());
}

void TimedOfferPopup::OnShow() {
    _timerWasUpdatedAsLastChance = false;
    OfferPopup::OnShow();
}

void TimedOfferPopup::OnTimerChange(const std::string& value) {
    if (_timerWasUpdatedAsLastChance) return;
    std::string lastChance = Localization::Translate(_LAST_CHANCE_KEY);
    std::string shown = value == "00:00" ? lastChance : value;
    // Set in the same call that writes the last text, so that text still gets through and later
    // ticks are ignored until Init or OnShow.
    _timerWasUpdatedAsLastChance = _offerGameData->isLastChance;
    _timerText->text = _offerGameData->isLastChance || shown == lastChance ? shown
                       : shown.empty() ? Localization::Translate(_TIMER_KEY)
                                       : Localization::Format(_TIMER_KEY, shown);
}

void TimedOfferPopup::OnClose() {
    if (_offerGameData->isLastChance) DisableOffer();
}

void TimedOfferPopup::DisableOffer() {
    _offerGameData->offerClosed = true;
    OfferController::Instance()->RemoveStandardOffer(_offer);
    _enabledOfferAction(false);
    DataController::Instance()->Save();
}

} // namespace Quillmere
