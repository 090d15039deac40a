/*
 * Lends effects from a pool and takes each back after its duration, so whoever rents one need not
 * return it.
 */
#include "ui/spare/VfxPool.h"

#include "engine/async/Scheduler.h"

namespace Quillmere {

Ref<Particles> VfxPool::Rent() {
    auto effect = _pool.GetObject<Particles>();
    ReturnLater(effect);
    return effect;
}

Task<> VfxPool::ReturnLater(Ref<Particles> effect) {
    co_await Seconds(effect->duration);
    Return(effect);
}

// Ten with a threshold of 4 are made as 4, 4 and 2. The threshold must be above 0, or the loop
// would not end.
Task<> VfxPool::PreloadAsync(int preloadCount, int threshold) {
    for (int missing = preloadCount; missing > 0; missing -= threshold) {
        _pool.Grow(std::min(missing, threshold));
        co_await NextFrame();
    }
}

void VfxPool::Return(const Ref<Particles>& effect) {
    if (!effect) return;
    effect->Host().SetWorldPosition({});
    ObjectsPool::ReturnObjectToPool(&effect->Host());
}

} // namespace Quillmere
