/*
 * Hands fading down through the drawing context, but answers whether an object may be used by
 * climbing the tree, as that is asked outside of drawing.
 */
#include "engine/ui/CanvasGroup.h"

namespace Engine {

void CanvasGroup::Describe(TypeBuilder& type) {
    type.Base<Component>()
        .Field("alpha", &CanvasGroup::alpha)
        .Field("interactable", &CanvasGroup::interactable)
        .Field("blocksTouches", &CanvasGroup::blocksTouches);
}

void CanvasGroup::Shape(DrawContext& context) {
    context.alpha *= alpha;
    context.touches &= blocksTouches;
}

bool CanvasGroup::Allows(const Object& object) {
    for (auto group = object.GetUp<CanvasGroup>(); group;) {
        if (group->IsEnabled() && !group->interactable) return false;
        auto above = group->Host().Parent();
        // The search goes on from the parent, since from the same object it would find this group
        // again for ever. A disabled group is passed over.
        group = above ? above->GetUp<CanvasGroup>() : Ref<CanvasGroup>();
    }
    return true;
}

} // namespace Engine
