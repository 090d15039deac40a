#pragma once

#include "engine/base/Event.h"
#include "engine/objects/Object.h"
#include "engine/ui/PointerEvents.h"

namespace Engine {

// A switch that a tap turns over.
class Toggle : public Component, public IPointerClick {
public:
    bool isOn = false, interactable = true;
    Ref<Object> onMark, offMark; // each shows while it is so
    Event<bool> changed;

    static void Describe(TypeBuilder& type);
    void SetValue(bool on); // tells when it differs; writing isOn does not
    void OnPointerClick(const PointerEvent& event) override;

protected:
    void OnEnable() override { ShowMarks(); }
    void OnFrame() override { ShowMarks(); }

private:
    void ShowMarks();
};

} // namespace Engine
