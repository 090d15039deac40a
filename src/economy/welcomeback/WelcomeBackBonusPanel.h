#pragma once

#include "shop/screens/OfferPanel.h"

namespace Quillmere {

// The hub's button for a player who comes back.
class WelcomeBackBonusPanel : public OfferPanel {
public:
    static void Describe(TypeBuilder& type) { type.Base<OfferPanel>(); }

protected:
    void AddListener() override;
    void RemoveListener() override;
    void Click() override;
};

} // namespace Quillmere
