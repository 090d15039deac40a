#pragma once

#include "engine/base/Event.h"
#include "engine/ui/Graphic.h"
#include "engine/ui/PointerEvents.h"

namespace Engine {

// Calls when it is tapped. It gives way a little under the finger and springs back.
class Button : public Visual,
               public IPointerDown,
               public IPointerUp,
               public IPointerClick,
               public IPointerHover {
public:
    Event<> clicked;            // what it does; who gives it another task removes the former one
    Event<> accompanied;        // by sounds and the like, just before
    bool interactable = true;   // its picture is grey when it is not
    float pressedScale = 0.94f; // 1 keeps it still

    static void Describe(TypeBuilder& type);

    bool CanClick() const; // interactable, with all groups above it
    void Click();          // as a tap does

    // It gives way under the finger: drawn so, but touched and laid out as if it did not.
    void Shape(DrawContext& context) override;

    void OnPointerDown(const PointerEvent& event) override;
    void OnPointerUp(const PointerEvent& event) override;
    void OnPointerClick(const PointerEvent& event) override;
    void OnPointerEnter(const PointerEvent& event) override;
    void OnPointerExit(const PointerEvent& event) override;

protected:
    void OnFrame() override;
    void OnDisable() override;

private:
    bool _pressed = false, _over = false, _grey = false;
    float _press = 0; // how far it has given way, from 0 to 1
};

} // namespace Engine
