#pragma once

#include "engine/objects/Object.h"
#include "ui/PoolObject.h"

#include <vector>

namespace Quillmere {

// Copies of one object, used again and again; the first idle one in the order of their making.
class ObjectsPool : public Entity {
public:
    enum class PoolBehaviour { Deactivate, CanvasGroup };

    ObjectsPool(Ref<Object> objectPrefab, int initialSize, Ref<Object> parent,
                PoolBehaviour poolBehaviour = PoolBehaviour::Deactivate);
    // Where idle objects wait.
    static Ref<Object> CreatePoolContainer(Ref<Object> containerParent, std::string name);

    // Without a parent it stays in the container. `instantiated` tells whether it had to be made.
    Ref<Object> GetObject(Ref<Object> newParent = {}, bool* instantiated = nullptr);
    template <class T> Ref<T> GetObject(Ref<Object> newParent = {}, bool* instantiated = nullptr) {
        return GetObject(std::move(newParent), instantiated)->template Get<T>();
    }

    void Grow(int count);                                      // by idle ones
    static void ReturnObjectToPool(const Ref<Object>& object); // one of no pool stays as it is
    static void ReturnObjectToPool(const Ref<PoolObject>& entry);
    void ReturnAllObjectsToPool();

    const std::vector<Ref<PoolObject>>& GetPoolObjects() const { return poolObjects; }

private:
    Ref<PoolObject> CreateObject();
    static void SetUsable(PoolObject& entry, bool usable);

    Ref<Object> objectPrefab, parent;
    PoolBehaviour poolBehaviour;
    std::vector<Ref<PoolObject>> poolObjects;
};

} // namespace Quillmere
