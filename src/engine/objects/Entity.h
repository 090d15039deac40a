#pragma once

#include "engine/objects/Life.h"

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
    LifeRef _life;
};

} // namespace Engine
