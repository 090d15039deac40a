#pragma once

#include "core/Quillmere.h"
#include "core/services/ServiceInterfaces.h"
#include "engine/base/App.h"
#include "engine/base/Ref.h"

#include <vector>

namespace Quillmere {

// The service locator: hands services out by type and leads them through their life together.
// Fetch a service once and keep the reference.
class GlobalServiceBase : public Entity,
                          public IInitializable,
                          public IMainSceneLoadingHandler,
                          public IDisposable {
public:
    static GlobalServiceBase& Instance();
    // Registers the game's services; a second call changes nothing.
    static void Create();

    template <class T> void Registrate(Owned<T> service) {
        IService* known = service.get();
        Add(known, Owned<Entity>(service.release()));
    }
    // The first that is a T: its class, a derived one or an interface.
    template <class T> Ref<T> GetService() const {
        for (const auto& service : _services)
            if (auto* found = dynamic_cast<T*>(service.get())) return found;
        return {};
    }

    void Initialize() override;
    void OnSceneLoading() override;
    void Dispose() override;

private:
    void Add(IService* service, Owned<Entity> owned);
    void RegistrateServices();

    std::vector<Owned<Entity>> _services;
};

// The service of that type, for the start of those who keep it.
template <class T> Ref<T> Service() { return GlobalServiceBase::Instance().GetService<T>(); }

} // namespace Quillmere
