#pragma once

#include "core/Singleton.h"

namespace Quillmere {

// Progress of the homes.
class Renovation : public Singleton<Renovation> {
public:
    static void Describe(TypeBuilder& type) { type.Base<Component>(); }
    void Initialize() { Host().KeepOnSceneChange(); }
    void OnDataInitialized() {}
    void UpdateSelectHome() {}
    void StartRenovationTask(int /*houseIndex*/) {}
    int CurrentHomeIndex() const; // the first that is not complete, else the last
};

} // namespace Quillmere
