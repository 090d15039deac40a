#pragma once

#include "engine/base/Absent.h"
#include "engine/base/Entity.h"

#include <type_traits>

namespace Engine {

// The part of a reference that does not depend on its type.
class AnyRef {
public:
    bool Present() const { return _life.Get(); }
    Entity* Target() const { return _life.Get(); }
    const LifeRef& Lifetime() const { return _life; }

protected:
    AnyRef() = default;
    explicit AnyRef(LifeRef life) : _life(std::move(life)) {}

    LifeRef _life;
};

// A reference that notices when its target is gone: it then reads absent, and using it throws.
// T is a component, an object, a service or an interface that one of them implements.
template <class T> class Ref : public AnyRef {
public:
    Ref() = default;
    Ref(std::nullptr_t) {}
    Ref(T* target) : AnyRef(LifeOf(target)), _target(target) {}
    template <class U>
        requires(!std::is_same_v<U, T> && std::is_convertible_v<U*, T*>)
    Ref(const Ref<U>& other) : AnyRef(other.Lifetime()), _target(other.Find()) {}

    // Null when absent; for the moment of a call only, never to be kept.
    T* Find() const { return Present() ? _target : nullptr; }

    explicit operator bool() const { return Present(); }
    T* operator->() const { return &**this; }
    T& operator*() const {
        if (!Present()) ThrowAbsent(typeid(T));
        return *_target;
    }

    // Two absent references are equal, whatever they once pointed at.
    friend bool operator==(const Ref& a, const Ref& b) { return a.Find() == b.Find(); }
    friend bool operator==(const Ref& a, const T* b) { return a.Find() == b; }
    friend bool operator==(const Ref& a, std::nullptr_t) { return !a.Present(); }

    template <class U> Ref<U> As() const { return Ref<U>(dynamic_cast<U*>(Find())); }

private:
    static LifeRef LifeOf(T* target) {
        if (!target) return {};
        if constexpr (std::is_base_of_v<Entity, T>)
            return target->Lifetime();
        else if (auto* entity = dynamic_cast<const Entity*>(target))
            return entity->Lifetime();
        else
            return {};
    }

    T* _target = nullptr;
};

} // namespace Engine
