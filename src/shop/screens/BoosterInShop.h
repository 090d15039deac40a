#pragma once

#include "shop/screens/ShopRewardElement.h"

namespace Quillmere {

// A booster among what a pack holds.
class BoosterInShop : public ShopRewardElement {
public:
    static void Describe(TypeBuilder& type) { type.Base<ShopRewardElement>(); }
};

} // namespace Quillmere
