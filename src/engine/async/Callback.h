#pragma once

#include "engine/base/Entity.h"

#include <cstring>
#include <functional>
#include <memory>
#include <type_traits>

namespace Engine {

// A call to make later. It belongs to an entity and does nothing once that is gone;
// so a lambda that captures `this` needs an owner, and the compiler asks for it.
template <class... Args> class Callback {
public:
    Callback() = default;
    Callback(std::nullptr_t) {}

    template <class F>
        requires(std::is_invocable_v<F, Args...> && std::is_empty_v<F>)
    Callback(F call) : _call(Keep(std::move(call))) {}

    template <class F>
        requires std::is_invocable_v<F, Args...>
    Callback(const Entity* owner, F call) : _owner(owner->Lifetime()), _call(Keep(std::move(call))) {}

    template <class C, class D>
        requires std::is_base_of_v<C, D>
    Callback(D* owner, void (C::*method)(Args...)) : _owner(owner->Lifetime()) {
        _call = Keep([owner, method](Args... args) { (owner->*method)(args...); });
        static_assert(sizeof(method) <= sizeof(_method));
        std::memcpy(_method, &method, sizeof(method));
    }

    // For a call that holds no pointer to an entity, only values and references that notice.
    template <class F> static Callback Free(F call) {
        Callback callback;
        callback._call = Keep(std::move(call));
        return callback;
    }

    explicit operator bool() const { return _call && Alive(); }
    bool Alive() const { return !_owner.Known() || _owner.Get(); }

    void operator()(Args... args) const {
        if (!*this) return;
        auto call = _call; // it may replace the callback that it is called by
        (*call)(args...);
    }

    // Methods are equal when owner and method are; lambdas never are.
    bool SameMethod(const Callback& other) const {
        static constexpr unsigned char none[sizeof(_method)] = {};
        return _owner == other._owner && std::memcmp(_method, none, sizeof(_method)) != 0 &&
               std::memcmp(_method, other._method, sizeof(_method)) == 0;
    }

private:
    using Function = std::function<void(Args...)>;
    static std::shared_ptr<const Function> Keep(Function call) {
        return std::make_shared<const Function>(std::move(call));
    }

    LifeRef _owner;
    std::shared_ptr<const Function> _call;
    unsigned char _method[2 * sizeof(void*)] = {};
};

using Action = Callback<>;

} // namespace Engine
