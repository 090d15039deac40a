#include "engine/ui/Dissolving.h"

#include "engine/render/Renderer.h"
#include "engine/ui/CanvasGroup.h"

namespace Engine {

void Dissolving::Describe(TypeBuilder& type) {
    type.Base<Component>().Field("seconds", &Dissolving::seconds);
}

void Dissolving::OnDisable() {
    if (Host().IsSwitchedOn()) return; // it goes with what it stands on
    auto group = Host().Get<CanvasGroup>();
    if (!group || group->alpha > 0) Renderer::Dissolve(seconds); // else it has faded already
}

} // namespace Engine
