#pragma once

#include "engine/objects/Object.h"
#include "services/outside/PublisherServices.h"

namespace Quillmere {

// Starts the publisher's services, and tells them of purchases.
class BriskoController : public Component {
public:
    static Ref<BriskoController> Instance() { return Part<Known>().instance; }
    static void Describe(TypeBuilder& type);
    void Init();
    void BuyProductMetric(const std::optional<StoreProduct>& product);

protected:
    void OnCreate() override;
    void OnFocus(bool focused) override;

private:
    struct Known {
        Ref<BriskoController> instance;
    };
    bool isDebug = false, isTestDevice = false, isInit = true;
    std::string appId, clientSecret; // of the product; set where it is built
};

} // namespace Quillmere
