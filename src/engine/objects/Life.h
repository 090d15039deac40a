#pragma once

#include <functional>
#include <utility>
#include <vector>

namespace Engine {

class Entity;

// The part of an entity that outlives it, shared by all who refer to it. Main thread only.
struct Life {
    Entity* entity;
    int users = 0;
    std::vector<std::function<void()>> endings = {};

    static class LifeRef Begin(Entity* entity);
};

class LifeRef {
public:
    LifeRef() = default;
    explicit LifeRef(Life* life) : _life(life) { Take(); }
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

    // Runs when the entity goes; at once when it is gone already.
    void AtEnd(std::function<void()> ending) const {
        if (Get())
            _life->endings.push_back(std::move(ending));
        else
            ending();
    }

    void End() {
        if (!Get()) return;
        _life->entity = nullptr;
        for (auto& ending : std::exchange(_life->endings, {})) ending();
    }

private:
    void Take() {
        if (_life) ++_life->users;
    }

    Life* _life = nullptr;
};

inline LifeRef Life::Begin(Entity* entity) { return LifeRef(new Life{entity}); }

} // namespace Engine
