/*
 * Keeps an event's handlers in a list that is not changed in place: adding or removing builds a
 * new list and puts it into the shared State. A Raise under way holds the old one, so handlers may
 * add and remove while they are called.
 */
#include "engine/base/Event.h"

#include <algorithm>

namespace Engine {

bool AnyCallback::SameMethod(const AnyCallback& other) const {
    static constexpr unsigned char none[sizeof(_method)] = {};
    return _owner == other._owner && std::memcmp(_method, none, sizeof(_method)) != 0 &&
           std::memcmp(_method, other._method, sizeof(_method)) == 0;
}

void AnyEvent::State::Remove(const std::function<bool(const AnyCallback&)>& matches) {
    auto next = std::make_shared<Handlers>(*handlers);
    auto last = std::find_if(next->rbegin(), next->rend(), [&](auto& one) { return matches(*one); });
    if (last == next->rend()) return;
    // base() points one past the element of a reverse iterator: for a match at index 1,
    // last.base() is index 2 and this is index 1.
    next->erase(std::next(last).base());
    handlers = next;
}

Subscription AnyEvent::AddHandler(std::shared_ptr<const AnyCallback> handler) {
    if (!_state) _state = std::make_shared<State>(std::make_shared<Handlers>());
    auto next = std::make_shared<Handlers>();
    next->reserve(_state->handlers->size() + 1);
    std::ranges::copy_if(*_state->handlers, std::back_inserter(*next),
                         [](const auto& one) { return one->Alive(); });
    next->push_back(handler);
    _state->handlers = next;
    // Both are held weakly: a Subscription keeps neither the list nor the handler alive, and
    // disposing it after either is gone does nothing.
    return Subscription([state = std::weak_ptr(_state), id = std::weak_ptr(handler)] {
        auto alive = state.lock();
        auto known = id.lock();
        if (alive && known) alive->Remove([&](const AnyCallback& one) { return &one == known.get(); });
    });
}

void AnyEvent::RemoveMethod(const AnyCallback& like) {
    if (_state) _state->Remove([&](const AnyCallback& one) { return one.SameMethod(like); });
}

void AnyEvent::RemoveAll() {
    if (_state) _state->handlers = std::make_shared<Handlers>();
}

bool AnyEvent::HasHandlers() const {
    return _state && std::ranges::any_of(*_state->handlers, [](const auto& one) { return one->Alive(); });
}

} // namespace Engine
