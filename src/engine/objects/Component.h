#pragma once

#include "engine/base/Ref.h"

namespace Engine {

class Object;
class TypeBuilder;

// Behaviour of an object. The hooks run in this order; an object that was never active has had none.
// Once destroyed, a component stays present until the frame ends.
class Component : public Entity {
public:
    static void Describe(TypeBuilder& type);

    Object& Host() const { return *_host; }
    template <class T> Ref<T> Get() const;     // another component of the same object
    template <class T> Ref<T> GetUp() const;   // of the object or the nearest ancestor that has one
    template <class T> Ref<T> GetDown() const; // of the object or, depth first, its descendants

    bool IsEnabled() const { return _enabled; }
    void SetEnabled(bool enabled);
    bool IsRunning() const { return _running; } // enabled, on an active object

    // Fields were written from a template or by a clip.
    virtual void OnFieldsSet() {}

protected:
    virtual void OnCreate() {}  // first activation, before OnEnable, parents first
    virtual void OnEnable() {}  // each activation
    virtual void OnStart() {}   // before the first OnFrame
    virtual void OnFrame();     // each frame while active; an override that calls this one gets no more
    virtual void OnDisable() {} // each deactivation, and before OnDestroy
    virtual void OnDestroy() {}
    virtual void OnFocus(bool) {}
    virtual void OnPause(bool) {}
    virtual void OnQuit() {}

private:
    friend class Object;
    friend class World;
    friend class Copier;

    void Call(void (Component::*hook)());
    void Call(void (Component::*hook)(bool), bool value);
    void Create();
    void Enable();
    void Disable();

    Object* _host = nullptr;
    int _frameSlot = -1; // in the world's list of those who get frames
    bool _enabled = true, _created = false, _started = false, _running = false;
};

} // namespace Engine

#include "engine/objects/Object.h" // Get and its like are templates over both
