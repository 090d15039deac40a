#pragma once

#include "core/Quillmere.h"
#include "engine/ui/CanvasGroup.h"

namespace Quillmere {

class ObjectsPool;

// Marks a copy that belongs to a pool.
class PoolObject : public Component {
public:
    bool isInPool = false; // idle
    Ref<ObjectsPool> pool;
    Ref<CanvasGroup> canvasGroup; // of pools that also fade their idle objects

    static void Describe(TypeBuilder& type) { type.Base<Component>(); }
};

} // namespace Quillmere
