#pragma once

#include "core/Quillmere.h"

#include <string>
#include <vector>

namespace Quillmere {

// What the store tells of a product.
struct StoreProduct {
    std::string transactionId;
    double localizedPrice = 0;
    std::string isoCurrencyCode;
};

// The store that takes the money. This one is local: it takes none, and a test says when it refuses.
class Store : public Entity {
public:
    bool isOpen = true;
    std::vector<std::string> sold; // product ids, in the order of the purchases

    bool Sell(const std::string& productId) {
        if (isOpen) sold.push_back(productId);
        return isOpen;
    }
};

} // namespace Quillmere
