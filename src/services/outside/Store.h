#pragma once

#include "core/Quillmere.h"
#include "engine/base/Callback.h"

#include <string>
#include <vector>

namespace Quillmere {

class StoreSheet;

// What the store tells of a product.
struct StoreProduct {
    std::string transactionId;
    double localizedPrice = 0;
    std::string isoCurrencyCode;
};

enum class StoreAnswer { Sold, Cancelled, Failed };

// The store that takes the money. This one is local: it asks whether the player wants to buy, and takes none.
// A test says when it fails, and may buy without being asked.
class Store : public Entity {
public:
    bool isOpen = true, asksFirst = true;
    std::vector<std::string> sold; // product ids, in the order of the purchases

    void Sell(const std::string& productId, const std::string& price, Callback<StoreAnswer> answer);
    StoreAnswer Charge(const std::string& productId);

private:
    Ref<StoreSheet> _sheet;
};

} // namespace Quillmere
