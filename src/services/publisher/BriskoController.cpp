/*
 * Starts the publisher's services when the component is created and passes purchases on to them.
 * The setting isInit decides both, and Init does not change it. The component outlives its scene,
 * and others reach it through Instance.
 */
#include "services/publisher/BriskoController.h"

#include "engine/data/Fields.h"
#include "engine/data/Log.h"
#include "services/outside/NotificationCenter.h"
#include "services/outside/Store.h"

namespace Quillmere {

void BriskoController::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), BriskoController, isDebug, isTestDevice, isInit, appId, clientSecret);
}

void BriskoController::OnCreate() {
    Part<Known>().instance = this;
    Host().KeepOnSceneChange();
    if (isInit) Init();
}

void BriskoController::Init() {
    Part<PublisherServices>().Start(appId, clientSecret, isDebug);
    Part<NotificationCenter>().isEnabled = true;
}

void BriskoController::BuyProductMetric(const std::optional<StoreProduct>& product) {
    if (!isInit) return;
    // Stands after the isInit check, so a missing product is logged only where purchases are
    // reported.
    if (!product) return Log::Error("Don't found product");
    Part<PublisherServices>().ReportPurchase(*product);
}

void BriskoController::OnFocus(bool focused) {
    // The integration result is logged when the game loses focus, in debug runs only.
    if (focused || !isDebug || !isInit) return;
    const auto& check = Part<PublisherServices>().integration;
    Log::Info("Result integration status: {}", check.status);
    Log::Info("Result integration: {}", check.result);
}

} // namespace Quillmere
