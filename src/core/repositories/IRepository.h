#pragma once

#include "core/Quillmere.h"
#include "core/services/ServiceInterfaces.h"

namespace Quillmere {

class DataController;

// A holder of runtime objects that are built from the save and the configuration.
struct IRepository : IInitializable {
    virtual void OnDataInitialized(DataController& dataController) = 0;
    void Initialize() override {}
};

} // namespace Quillmere
