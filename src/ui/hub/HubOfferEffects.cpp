/*
 * Switches the glow of the offers as a group and lights their blicks in turn. The old run is
 * stopped before a new one starts, so two do not overlap.
 */
#include "ui/hub/HubOfferEffects.h"

#include "engine/async/Scheduler.h"
#include "engine/data/Fields.h"

namespace Quillmere {

void HubOfferEffects::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), HubOfferEffects, _offerEffects, _offerBlickEffects);
}

void HubOfferEffects::SetActive(bool isActive) {
    for (const auto& effect : _offerEffects) effect->SetActive(isActive);
}

void HubOfferEffects::RestartBlicks() {
    StopBlicks();
    _blicks = ShowBlicks();
}

void HubOfferEffects::StopBlicks() {
    _blicks.Stop();
    for (const auto& effect : _offerBlickEffects) effect->SetActive(false);
}

Routine HubOfferEffects::ShowBlicks() {
    co_await Seconds(0.1);
    for (const auto& effect : _offerBlickEffects) {
        // A hidden offer costs no wait: if the second of three is off, the third still follows 150
        // ms after the first.
        if (!effect->Parent()->IsSwitchedOn()) continue;
        effect->SetActive(true);
        co_await Seconds(_TIME_DELAY_OFFER_BLICK / 1000.0);
    }
}

} // namespace Quillmere
