/*
 * Owns the global services in one list and takes them through initializing, scene loading and
 * disposal by walking it from front to back. The list holds them as Entity, and each step finds
 * the interface it needs by dynamic_cast. Create has to come before the steps, as they do nothing
 * on an empty list.
 */
#include "core/services/GlobalServiceBase.h"

#include "economy/CurrencyService.h"
#include "economy/energy/EnergyHintService.h"
#include "engine/data/TypeRegistry.h"
#include "events/CoreEventsService.h"
#include "events/CoreModifierService.h"
#include "level/BoosterService.h"
#include "level/ScoreService.h"
#include "services/ads/AdsEntryPointService.h"
#include "services/analytics/AnalyticsService.h"
#include "services/cloud/FirebaseService.h"
#include "services/publisher/RateUsService.h"
#include "services/restore/RestoreService.h"
#include "story/GoalService.h"

#include <algorithm>
#include <stdexcept>

namespace Quillmere {

GlobalServiceBase& GlobalServiceBase::Instance() { return Part<GlobalServiceBase>(); }

void GlobalServiceBase::Create() {
    // Any service already in the list counts as done, so one registered by hand before this call
    // would keep the whole set below from being added.
    if (Instance()._services.empty()) Instance().RegistrateServices();
}

// This order is also that of every step of their life.
void GlobalServiceBase::RegistrateServices() {
    Registrate(MakeOwned<GoalService>());
    Registrate(MakeOwned<ScoreService>());
    Registrate(MakeOwned<RateUsService>());
    Registrate(MakeOwned<BoosterService>());
    Registrate(MakeOwned<CurrencyService>());
    Registrate(MakeOwned<AnalyticsService>());
    Registrate(MakeOwned<RestoreService>());
    Registrate(MakeOwned<FirebaseService>());
    Registrate(MakeOwned<CoreModifierService>());
    Registrate(MakeOwned<CoreEventsService>());
    Registrate(MakeOwned<AdsEntryPointService>());
    Registrate(MakeOwned<EnergyHintService>());
}

void GlobalServiceBase::Add(IService* service, Owned<Entity> owned) {
    // Compares objects, not types: two different services of one class are both accepted, and
    // GetService then finds the earlier one.
    if (std::ranges::any_of(_services,
                            [&](auto& one) { return dynamic_cast<IService*>(one.get()) == service; })) {
        // Otherwise owned would delete the service during the throw, while the list still holds
        // it.
        owned.release(); // it has its owner already
        throw std::logic_error("Service " + ReadableName(typeid(*service)) + " already registered");
    }
    _services.push_back(std::move(owned));
}

void GlobalServiceBase::Initialize() {
    // The cast to a reference cannot fail, since Add takes only an IService. A service can fetch
    // those further down the list here, but their Initialize has not run yet.
    for (auto& service : _services) dynamic_cast<IService&>(*service).Initialize();
}

void GlobalServiceBase::OnSceneLoading() {
    for (auto& service : _services)
        if (auto* handler = dynamic_cast<IMainSceneLoadingHandler*>(service.get())) handler->OnSceneLoading();
}

// Services stay in the list afterwards, so a later Create registers nothing new.
void GlobalServiceBase::Dispose() {
    for (auto& service : _services)
        if (auto* disposable = dynamic_cast<IDisposable*>(service.get())) disposable->Dispose();
}

} // namespace Quillmere
