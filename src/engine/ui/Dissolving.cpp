#include "engine/ui/Dissolving.h"

#include "engine/render/Renderer.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/DrawOrder.h"

namespace Engine {

void Dissolving::Describe(TypeBuilder& type) {
    type.Base<Component>().Field("seconds", &Dissolving::seconds);
}

// One that has faded, or is still to come, leaves nothing behind.
static bool Shows(const Object& object) {
    auto group = object.Get<CanvasGroup>();
    if (group && group->alpha == 0) return false;
    auto above = object.Parent();
    return !above || (above->IsSwitchedOn() && Shows(*above));
}

void Dissolving::OnDisable() {
    if (!Host().IsSwitchedOn()) Begin(Host(), seconds); // else it goes with what it stands on
}

void Dissolving::Begin(const Object& object, float seconds) {
    if (Shows(object)) Renderer::Dissolve(seconds, DrawOrder::PlaceOf(object));
}

} // namespace Engine
