#pragma once

#include "engine/objects/Object.h"
#include "engine/ui/Canvas.h"

namespace Quillmere {

// Draws an object above a dark overlay, in the layer "UI"; an own canvas that is there stays as it is.
inline void CreateCanvas(const Engine::Ref<Engine::Object>& object, int sortingOrder,
                         bool blocksTouches = true) {
    if (!object || object->Get<Engine::Canvas>()) return;
    auto canvas = object->Add<Engine::Canvas>();
    canvas->layer = "UI";
    canvas->order = sortingOrder;
    canvas->blocksTouches = blocksTouches;
}

inline void DestroyCanvas(const Engine::Ref<Engine::Object>& object) {
    if (!object) return;
    if (auto canvas = object->Get<Engine::Canvas>()) Engine::Object::DestroyComponent(canvas);
}

} // namespace Quillmere
