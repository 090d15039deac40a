#pragma once

#include <utility>

namespace Engine {

class Entity;
class LifeLink;

// The part of an entity that outlives it, shared by all who refer to it. Main thread only.
struct Life {
    Entity* entity;
    int users = 0;
    LifeLink* links = nullptr;
};

class LifeRef {
public:
    LifeRef() = default;
    explicit LifeRef(Entity* entity) : _life(new Life{entity}) { Take(); }
    LifeRef(const LifeRef& other) : _life(other._life) { Take(); }
    LifeRef(LifeRef&& other) noexcept : _life(std::exchange(other._life, nullptr)) {}
    LifeRef& operator=(LifeRef other) noexcept {
        std::swap(_life, other._life);
        return *this;
    }
    ~LifeRef() {
        if (_life && --_life->users == 0) delete _life;
    }

    Entity* Get() const { return _life ? _life->entity : nullptr; }
    bool Known() const { return _life; }
    bool operator==(const LifeRef& other) const { return _life == other._life; }

    // What is linked to the entity ends, while the entity is still present.
    void EndLinks() const;
    // From here on the entity reads absent, and what is linked to it has ended.
    void End();

private:
    friend class LifeLink;
    void Take() {
        if (_life) ++_life->users;
    }

    Life* _life = nullptr;
};

// Something that must not outlast an entity, such as its tasks.
class LifeLink {
public:
    LifeLink() = default;
    LifeLink(const LifeLink&) = delete;
    LifeLink& operator=(const LifeLink&) = delete;
    virtual ~LifeLink() { Unlink(); }

    void LinkTo(const LifeRef& life);
    void Unlink();
    static LifeLink* First(const LifeRef& life) { return life._life ? life._life->links : nullptr; }
    LifeLink* Next() const { return _next; }

    virtual void OnLifeEnd() = 0;

private:
    LifeRef _life;
    LifeLink* _previous = nullptr;
    LifeLink* _next = nullptr;
};

} // namespace Engine
