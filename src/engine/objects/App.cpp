/*
 * Links each App to the one that was current before it, which becomes current again on
 * destruction; slots are numbered across all apps.
 */
#include "engine/objects/App.h"

#include <stdexcept>

namespace Engine {

namespace {
App* current = nullptr;
}

App::App() : _outer(current) { current = this; }

App::~App() {
    while (!_order.empty()) _order.pop_back();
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
