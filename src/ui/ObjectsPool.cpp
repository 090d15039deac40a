/*
 * Lends out copies of a template and takes them back for reuse. GetObject takes the first idle
 * entry or makes a new one, so the pool grows on demand. The isInPool flag of an entry tells
 * whether it is idle, and lent objects stay in the list.
 */
#include "ui/ObjectsPool.h"

#include "engine/ui/CanvasGroup.h"
#include "ui/PoolObject.h"

#include <algorithm>

namespace Quillmere {

ObjectsPool::ObjectsPool(Ref<Object> objectPrefab, int initialSize, Ref<Object> parent,
                         PoolBehaviour poolBehaviour)
    : objectPrefab(std::move(objectPrefab)), parent(std::move(parent)), poolBehaviour(poolBehaviour) {
    Grow(initialSize);
}

void ObjectsPool::Grow(int count) {
    for (int i = 0; i < count; ++i) CreateObject();
}

Ref<Object> ObjectsPool::CreatePoolContainer(Ref<Object> containerParent, std::string name) {
    return Object::New(std::move(name), std::move(containerParent), false);
}

Ref<PoolObject> ObjectsPool::CreateObject() {
    auto object = Object::Copy(objectPrefab, parent);
    auto entry = object->Add<PoolObject>();
    // The entry refers back to this very pool, which must therefore stay in place as long as its
    // objects can be returned.
    entry->pool = this;
    if (poolBehaviour == PoolBehaviour::CanvasGroup) entry->canvasGroup = object->GetOrAdd<CanvasGroup>();
    poolObjects.push_back(entry);
    // Sends the new object through the normal return, so that it starts hidden and idle like a
    // used one.
    ReturnObjectToPool(entry);
    return entry;
}

Ref<Object> ObjectsPool::GetObject(Ref<Object> newParent, bool* instantiated) {
    // Must come before the search, which reads isInPool from each entry.
    std::erase_if(poolObjects, [](const auto& entry) { return !entry; }); // gone with where they were used
    auto idle = std::ranges::find_if(poolObjects, [](const auto& entry) { return entry->isInPool; });
    bool isNew = idle == poolObjects.end();
    if (instantiated) *instantiated = isNew;
    // CreateObject adds to poolObjects and may invalidate idle, so isNew was settled beforehand.
    auto entry = isNew ? CreateObject() : *idle;
    entry->isInPool = false;
    Ref<Object> object = &entry->Host();
    // Without a new parent the object stays under the pool's own.
    if (newParent) object->SetParent(std::move(newParent), false);
    SetUsable(*entry, true);
    return object;
}

void ObjectsPool::SetUsable(PoolObject& entry, bool usable) {
    if (entry.canvasGroup) {
        entry.canvasGroup->alpha = usable ? 1 : 0;
        entry.canvasGroup->interactable = entry.canvasGroup->blocksTouches = usable;
    }
    entry.Host().SetActive(usable);
}

void ObjectsPool::ReturnObjectToPool(const Ref<Object>& object) {
    if (object) ReturnObjectToPool(object->Get<PoolObject>());
}

void ObjectsPool::ReturnObjectToPool(const Ref<PoolObject>& entry) {
    if (!entry || !entry->pool) return;
    Object& object = entry->Host();
    // Uses the pool of the entry, not this one, so an object goes home even when it is returned
    // through another pool.
    object.SetParent(entry->pool->parent, false);
    SetUsable(*entry, false);
    object.SetScale(1);
    entry->isInPool = true;
}

void ObjectsPool::ReturnAllObjectsToPool() {
    // Idle entries are simply reset again, and those already destroyed are passed over by the null
    // check.
    for (const auto& entry : poolObjects) ReturnObjectToPool(entry);
}

} // namespace Quillmere
