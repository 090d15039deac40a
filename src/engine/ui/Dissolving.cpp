#include "engine/ui/Dissolving.h"

#include "engine/render/Renderer.h"

namespace Engine {

void Dissolving::Describe(TypeBuilder& type) {
    type.Base<Component>().Field("seconds", &Dissolving::seconds);
}

void Dissolving::OnDisable() {
    if (!Host().IsSwitchedOn()) Renderer::Dissolve(seconds); // else it goes with what it stands on
}

} // namespace Engine
