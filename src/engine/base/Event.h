#pragma once

#include "engine/base/Callback.h"

#include <vector>

namespace Engine {

// Ends what it was given for, such as a handler of an event, when it is asked to: going out of scope it
// ends nothing, as that goes with its owner anyway.
class Subscription {
public:
    Subscription() = default;
    explicit Subscription(std::function<void()> end) : _end(std::move(end)) {}
    void Dispose() {
        if (auto end = std::exchange(_end, nullptr)) end();
    }

private:
    std::function<void()> _end;
};

// The part of an event that does not depend on what it tells.
class AnyEvent {
public:
    AnyEvent() = default;
    AnyEvent(AnyEvent&&) = default; // a copy would share its handlers
    AnyEvent& operator=(AnyEvent&&) = default;

    void RemoveAll();
    bool HasHandlers() const;

protected:
    using Handlers = std::vector<std::shared_ptr<const AnyCallback>>;
    struct State {
        std::shared_ptr<const Handlers> handlers; // never changed, only replaced
        void Remove(const std::function<bool(const AnyCallback&)>& matches);
    };
    Subscription AddHandler(std::shared_ptr<const AnyCallback> handler);
    void RemoveMethod(const AnyCallback& like);

    std::shared_ptr<State> _state; // none until there was a handler
};

// Calls its handlers in the order in which they were added. Raising it calls those present at
// its start, doubles included, but not those whose owner is gone.
template <class... Args> class Event : public AnyEvent {
public:
    Subscription Add(Callback<Args...> handler) {
        return AddHandler(std::make_shared<const Callback<Args...>>(std::move(handler)));
    }
    template <class Owner, class F> Subscription Add(Owner* owner, F call) {
        return Add(Callback<Args...>(owner, std::move(call)));
    }

    // The one added last, as a method can be added more than once.
    template <class Owner, class Method> void Remove(Owner* owner, Method method) {
        RemoveMethod(Callback<Args...>(owner, method));
    }

    void Raise(Args... args) const {
        if (!_state) return;
        auto present = _state->handlers;
        for (const auto& handler : *present) static_cast<const Callback<Args...>&>(*handler)(args...);
    }
};

} // namespace Engine
