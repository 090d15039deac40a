#pragma once

#include "core/Quillmere.h"

#include <vector>

namespace Quillmere {

// The shine that runs over the hub's offers, one after the other, and the glow behind them.
class HubOfferEffects : public Component {
public:
    static void Describe(TypeBuilder& type);
    void SetActive(bool isActive); // the glow
    void RestartBlicks();
    void StopBlicks();

private:
    static constexpr int _TIME_DELAY_OFFER_BLICK = 150; // milliseconds

    Routine ShowBlicks();

    std::vector<Ref<Object>> _offerEffects, _offerBlickEffects;
    Routine _blicks;
};

} // namespace Quillmere
