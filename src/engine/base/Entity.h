#pragma once

#include "engine/base/Life.h"

#include <memory>

namespace Engine {

// Whatever references can point at, and tasks and event handlers can belong to:
// objects, components and the game's long-lived services.
class Entity {
public:
    Entity() : _life(this) {}
    Entity(const Entity&) = delete;
    Entity& operator=(const Entity&) = delete;
    virtual ~Entity() { EndLife(); }

    const LifeRef& Lifetime() const { return _life; }

protected:
    // From here on every reference reads absent; what belongs to the entity is dropped.
    void EndLife() { _life.End(); }

private:
    friend struct EndsLife;
    LifeRef _life;
};

// Owner of an entity that is no component, such as a service. What it lets go reads absent at once,
// after its tasks have ended.
struct EndsLife {
    void operator()(Entity* entity) const;
};
template <class T> using Owned = std::unique_ptr<T, EndsLife>;
template <class T, class... Args> Owned<T> MakeOwned(Args&&... args) {
    return Owned<T>(new T(std::forward<Args>(args)...));
}

} // namespace Engine
