#pragma once

#include "engine/base/Entity.h"

#include <cstring>
#include <functional>
#include <memory>
#include <type_traits>

namespace Engine {

// The part of a callback that does not depend on what it takes.
class AnyCallback {
public:
    bool Alive() const { return !_owner.Known() || _owner.Get(); }
    // Methods are equal when owner and method are; lambdas never are.
    bool SameMethod(const AnyCallback& other) const;

protected:
    LifeRef _owner;
    std::shared_ptr<const void> _call; // a std::function
    unsigned char _method[2 * sizeof(void*)] = {};
};

// A call to make later. It belongs to an entity and does nothing once that is gone;
// so a lambda that captures `this` needs an owner, and the compiler asks for it.
template <class... Args> class Callback : public AnyCallback {
public:
    Callback() = default;
    Callback(std::nullptr_t) {}

    template <class F>
        requires(std::is_invocable_v<F, Args...> && std::is_empty_v<F>)
    Callback(F call) {
        Keep(std::move(call));
    }

    template <class F>
        requires std::is_invocable_v<F, Args...>
    Callback(const Entity* owner, F call) {
        _owner = owner->Lifetime();
        Keep(std::move(call));
    }

    template <class C, class D>
        requires std::is_base_of_v<C, D>
    Callback(D* owner, void (C::*method)(Args...)) {
        _owner = owner->Lifetime();
        Keep([owner, method](Args... args) { (owner->*method)(args...); });
        static_assert(sizeof(method) <= sizeof(_method));
        std::memcpy(_method, &method, sizeof(method));
    }

    // For a call that holds no pointer to an entity, only values and references that notice.
    template <class F> static Callback Free(F call) {
        Callback callback;
        callback.Keep(std::move(call));
        return callback;
    }

    explicit operator bool() const { return _call && Alive(); }

    void operator()(Args... args) const {
        if (!*this) return;
        auto call = _call; // it may replace the callback that it is called by
        (*static_cast<const Function*>(call.get()))(args...);
    }

private:
    using Function = std::function<void(Args...)>;
    void Keep(Function call) { _call = std::make_shared<const Function>(std::move(call)); }
};

using Action = Callback<>;

} // namespace Engine
