#include "engine/ui/CanvasGroup.h"

namespace Engine {

void CanvasGroup::Describe(TypeBuilder& type) {
    type.Base<Component>()
        .Field("alpha", &CanvasGroup::alpha)
        .Field("interactable", &CanvasGroup::interactable)
        .Field("blocksTouches", &CanvasGroup::blocksTouches);
}

} // namespace Engine
