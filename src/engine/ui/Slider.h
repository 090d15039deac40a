#pragma once

#include "engine/base/Event.h"
#include "engine/objects/Object.h"
#include "engine/ui/PointerEvents.h"

namespace Engine {

// A value that a finger moves along a track, or that only shows.
class Slider : public Component, public IPointerDown, public IPointerDrag {
public:
    float value = 0, min = 0, max = 1;
    bool interactable = true, whole = false;
    Ref<Object> fill;   // as long as the value
    Ref<Object> handle; // at its end
    Event<float> changed;

    static void Describe(TypeBuilder& type);
    void SetValue(float newValue); // tells when it differs
    float Part() const { return max > min ? (value - min) / (max - min) : 0; }

    // One that only shows leaves touches to what it lies on.
    bool TakesTouches() const override { return interactable; }
    void OnPointerDown(const PointerEvent& event) override { MoveTo(event); }
    void OnDrag(const PointerEvent& event) override { MoveTo(event); }

protected:
    void OnEnable() override { ShowValue(); }
    void OnFrame() override { ShowValue(); }

private:
    void ShowValue();
    void MoveTo(const PointerEvent& event);
};

} // namespace Engine
