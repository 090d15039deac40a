/*
 * Changes the drawing context for its subtree, and fits its rectangle to the view when asked, on
 * enabling, after its fields are set and in each frame, so a resized window is followed.
 */
#include "engine/ui/Canvas.h"

#include "engine/render/View.h"

namespace Engine {

void Canvas::Describe(TypeBuilder& type) {
    type.Base<Component>()
        .Field("layer", &Canvas::layer)
        .Field("order", &Canvas::order)
        .Field("overrideSorting", &Canvas::overrideSorting)
        .Field("blocksTouches", &Canvas::blocksTouches)
        .Field("fitsScreen", &Canvas::fitsScreen);
}

void Canvas::Shape(DrawContext& context) {
    if (overrideSorting) context.Sort(layer, order);
    // Once a canvas above lets touches through, none below can take that back.
    context.touches &= blocksTouches;
}

void Canvas::Fit() {
    if (!fitsScreen) return;
    Host().SetScale(1 / Transform::UnitsPerWorldUnit);
    Host().SetSizeDelta(View::VisibleSize());
    Host().SetAnchoredPosition({});
}

} // namespace Engine
