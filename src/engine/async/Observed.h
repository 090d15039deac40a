#pragma once

#include "engine/base/Event.h"

namespace Engine {

// A value that tells its current state on subscribing and every change after that.
template <class T> class Observed {
public:
    Observed() = default;
    explicit Observed(T value) : _value(std::move(value)) {}

    const T& Get() const { return _value; }
    void Set(T value) {
        if (_value == value) return;
        _value = std::move(value);
        _changed.Raise(_value);
    }
    Subscription Add(Callback<T> handler) {
        handler(_value);
        return _changed.Add(std::move(handler));
    }
    template <class Owner, class F> Subscription Add(Owner* owner, F call) {
        return Add(Callback<T>(owner, std::move(call)));
    }

private:
    T _value{};
    Event<T> _changed;
};

} // namespace Engine
