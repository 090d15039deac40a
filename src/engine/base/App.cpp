#include "engine/base/App.h"

#include <stdexcept>

namespace Engine {

namespace {
App* current = nullptr;
}

App::App() : _outer(current) { current = this; }

App::~App() {
    while (!_order.empty()) {
        auto last = std::move(_order.back());
        _order.pop_back();
        std::size_t slot = last->slot;
        last.reset();
        _parts[slot] = nullptr; // an older part that still asks for it gets a fresh one
    }
    current = _outer;
}

App& App::Current() {
    if (!current) throw std::logic_error("No App is running");
    return *current;
}

bool App::IsRunning() { return current; }

std::size_t App::NextSlot() {
    static std::size_t next = 0;
    return next++;
}

} // namespace Engine
