#pragma once

#include "shop/screens/OneButtonOffer.h"

namespace Quillmere {

// Coins or energy on the hub.
class HubOneButtonOffer : public OneButtonOffer {
public:
    static void Describe(TypeBuilder& type) { type.Base<OneButtonOffer>(); }

protected:
    void Subscribe() override;
};

} // namespace Quillmere
