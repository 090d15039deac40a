/*
 * Keeps the parts of a run by slot for lookup and by age for teardown. A new App becomes current
 * and remembers the outer one, which its destructor restores once entities and parts are gone.
 */
#include "engine/base/App.h"

#include "engine/base/Entity.h"

#include <stdexcept>

namespace Engine {

namespace {
App* current = nullptr;
}

App::App() : _outer(current) { current = this; }

App::~App() {
    // From here on DeleteAfterFrame deletes at once, as no later frame would do it.
    _ending = true;
    EndFrame();
    // A part made during teardown joins this list and is destroyed in a later pass.
    while (!_order.empty()) {
        Owned last = _order.back();
        _order.pop_back();
        last.destroy(last.part);
        _parts[last.slot] = nullptr; // an older part that still asks for it gets a fresh one
    }
    current = _outer;
}

App& App::Current() {
    if (!current) throw std::logic_error("No App is running");
    return *current;
}

void* App::Keep(std::size_t slot, void* part, void (*destroy)(void* part)) {
    if (slot >= _parts.size()) _parts.resize(slot + 1);
    _parts[slot] = part;
    _order.push_back({slot, part, destroy});
    return part;
}

bool App::IsRunning() { return current; }

void App::DeleteAfterFrame(Entity* entity) {
    if (current && !current->_ending)
        current->_left.push_back(entity);
    else
        delete entity;
}

void App::EndFrame() {
    while (!_left.empty()) { // what goes may let go of others
        Entity* last = _left.back();
        _left.pop_back();
        delete last;
    }
}

std::size_t App::NextSlot() {
    // Counted across the whole program, so a part type has the same slot in every App.
    static std::size_t next = 0;
    return next++;
}

} // namespace Engine
