#pragma once

#include "engine/async/Callback.h"

#include <algorithm>
#include <memory>
#include <vector>

namespace Engine {

// Ends what it was given for: a handler of an event, a repeated call.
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

// Calls its handlers in the order in which they were added. Raising it calls those present at
// its start, doubles included, but not those whose owner is gone.
template <class... Args> class Event {
public:
    Subscription Add(Callback<Args...> handler) {
        auto id = std::make_shared<Handler>(std::move(handler));
        auto next = std::make_shared<Handlers>();
        next->reserve(_state->handlers->size() + 1);
        std::ranges::copy_if(*_state->handlers, std::back_inserter(*next),
                             [](const auto& one) { return one->Alive(); });
        next->push_back(id);
        _state->handlers = next;
        return Subscription([state = std::weak_ptr(_state), id = std::weak_ptr(id)] {
            auto alive = state.lock();
            auto handler = id.lock();
            if (alive && handler) alive->Remove([&](const Handler& one) { return &one == handler.get(); });
        });
    }
    template <class Owner, class F> Subscription Add(Owner* owner, F call) {
        return Add(Callback<Args...>(owner, std::move(call)));
    }

    // The one added last, as a method can be added more than once.
    template <class Owner, class Method> void Remove(Owner* owner, Method method) {
        Callback<Args...> removed(owner, method);
        _state->Remove([&](const Handler& one) { return one.SameMethod(removed); });
    }
    void RemoveAll() { _state->handlers = std::make_shared<Handlers>(); }

    void Raise(Args... args) const {
        auto present = _state->handlers;
        for (const auto& handler : *present) (*handler)(args...);
    }
    bool HasHandlers() const {
        return std::ranges::any_of(*_state->handlers, [](const auto& one) { return one->Alive(); });
    }

private:
    using Handler = Callback<Args...>;
    using Handlers = std::vector<std::shared_ptr<Handler>>;
    struct State {
        std::shared_ptr<const Handlers> handlers = std::make_shared<Handlers>();

        template <class Matches> void Remove(Matches matches) {
            auto next = std::make_shared<Handlers>(*handlers);
            auto last = std::find_if(next->rbegin(), next->rend(), [&](auto& one) { return matches(*one); });
            if (last == next->rend()) return;
            next->erase(std::next(last).base());
            handlers = next;
        }
    };
    std::shared_ptr<State> _state = std::make_shared<State>();
};

} // namespace Engine
