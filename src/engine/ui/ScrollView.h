#pragma once

#include "engine/async/Event.h"
#include "engine/objects/Object.h"
#include "engine/ui/PointerEvents.h"

namespace Engine {

// Moves its content under the finger, lets it glide on, and gives way softly at the ends.
// A RectMask beside it cuts the content off.
class ScrollView : public Component, public IPointerDown, public IPointerDrag {
public:
    Ref<Object> content;
    bool horizontal = false, vertical = true;
    Event<> scrolled;

    static void Describe(TypeBuilder& type);

    // From 0 at the left and bottom to 1.
    Vector2 Position() const;
    void SetPosition(Vector2 position);
    void StopGliding() { _speed = {}; }

    void OnPointerDown(const PointerEvent&) override { StopGliding(); }
    void OnDragBegin(const PointerEvent&) override { _dragging = true; }
    void OnDrag(const PointerEvent& event) override;
    void OnDragEnd(const PointerEvent&) override { _dragging = false; }

protected:
    void OnFrame() override;
    void OnDisable() override;

private:
    Vector2 Beyond() const; // how far the content stands beyond its ends
    void MoveBy(Vector2 way);

    Vector2 _speed, _moved; // units a second; units in this frame
    bool _dragging = false;
};

} // namespace Engine
