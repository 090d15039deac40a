#pragma once

#include "core/Quillmere.h"

namespace Quillmere {

// Brings up what a scene for authors needs of the game, unless the game's own start has led to it.
class ConstructorSetUp : public Component {
public:
    static void Describe(TypeBuilder& type) { type.Base<Component>(); }
    static void SetUpGame(Object& host);

protected:
    void OnCreate() override { SetUpGame(Host()); }
    void OnStart() override;
};

} // namespace Quillmere
