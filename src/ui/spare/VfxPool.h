#pragma once

#include "engine/animation/Particles.h"
#include "engine/async/Task.h"
#include "ui/ObjectsPool.h"

namespace Quillmere {

// Effects that return themselves when they have played out.
class VfxPool : public Entity {
public:
    VfxPool(const Ref<Particles>& original, Ref<Object> parent)
        : _pool(&original->Host(), 0, std::move(parent)) {}

    Ref<Particles> Rent();
    Task<> PreloadAsync(int preloadCount, int threshold); // makes that many, so many a frame
    void Return(const Ref<Particles>& effect);

private:
    Task<> ReturnLater(Ref<Particles> effect);

    ObjectsPool _pool;
};

} // namespace Quillmere
