#pragma once

#include "core/Quillmere.h"
#include "core/services/ServiceInterfaces.h"
#include "engine/base/Ref.h"

namespace Quillmere {

// Base of most services; they override the steps they need.
class BaseService : public Entity, public IService, public IMainSceneLoadingHandler, public IDisposable {
public:
    void Initialize() override {}
    void OnSceneLoading() override {}
    void Dispose() override {}
};

} // namespace Quillmere
