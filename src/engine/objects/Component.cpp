/*
 * Takes a component through its hooks: created once, then enabled and disabled any number of
 * times. Each step checks its flags, so that a repeated call does nothing, and sets them before
 * the hook runs, so that a hook calling back sees the new state. An exception from such a hook is
 * caught here and does not stop the caller's walk over other components.
 */
#include "engine/objects/Component.h"

#include "engine/async/Guard.h"
#include "engine/async/TaskState.h"
#include "engine/objects/World.h"

#include <fmt/format.h>

namespace Engine {

void Component::Describe(TypeBuilder&) {}

template <class Hook> static void GuardHook(const Component& component, const Hook& hook) {
    try {
        hook();
    } catch (...) {
        const auto& type = TypeRegistry::Instance().Of(component);
        LogEscaped(fmt::format("{} of {}", type.name, component.Host().Path()));
    }
}

void Component::Call(void (Component::*hook)()) {
    GuardHook(*this, [&] { (this->*hook)(); });
}

void Component::Call(void (Component::*hook)(bool), bool value) {
    GuardHook(*this, [&] { (this->*hook)(value); });
}

void Component::SetEnabled(bool enabled) {
    if (_enabled == enabled) return;
    _enabled = enabled;
    if (!_host->IsActiveInScene()) return;
    // Create does nothing unless the component was still disabled when its object became active.
    if (enabled) {
        Create();
        Enable();
    } else {
        Disable();
    }
}

void Component::Create() {
    if (_created || !_enabled) return;
    _created = true;
    Call(&Component::OnCreate);
}

void Component::Enable() {
    // Asked again after Create, since OnCreate may have disabled the component.
    if (_running || !_created || !_enabled) return;
    _running = true;
    Part<World>().AddFrames(*this);
    Call(&Component::OnEnable);
}

void Component::Disable() {
    if (!_running) return;
    _running = false;
    Part<World>().RemoveFrames(*this);
    Call(&Component::OnDisable);
    StopRoutines(Lifetime());
}

// Runs only where no class overrides it: such a component needs no further frames.
void Component::OnFrame() { Part<World>().RemoveFrames(*this); }

} // namespace Engine
