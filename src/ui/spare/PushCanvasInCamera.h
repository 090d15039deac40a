#pragma once

#include "core/Quillmere.h"
#include "engine/ui/Canvas.h"

namespace Quillmere {

// Draws its object in the default layer, above its siblings, each time it appears.
class PushCanvasInCamera : public Component {
public:
    static void Describe(TypeBuilder& type) { type.Base<Component>(); }
    void SetSortingLayer(); // above the screens

protected:
    void OnEnable() override;

private:
    Ref<Canvas> _canvas;
};

} // namespace Quillmere
