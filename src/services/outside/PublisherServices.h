#pragma once

#include "core/Quillmere.h"
#include "shop/ShopManager.h"

#include <string>
#include <vector>

namespace Quillmere {

// The publisher's services: what was bought, and whether the game is tied in well. Local: it only keeps what
// it is told.
class PublisherServices : public Entity {
public:
    struct Integration {
        std::string status = "Ok", result;
    };
    std::vector<StoreProduct> purchases;
    Integration integration;
    bool isStarted = false;

    void Start(const std::string& /*appId*/, const std::string& /*clientSecret*/, bool /*isDebug*/) {
        isStarted = true;
    }
    void ReportPurchase(const StoreProduct& product) { purchases.push_back(product); }
};

} // namespace Quillmere
