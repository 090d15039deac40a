#pragma once

#include "engine/base/Event.h"
#include "engine/objects/Object.h"
#include "engine/ui/PointerEvents.h"

namespace Engine {

// Moves its content under the finger, lets it glide on, and gives way softly at the ends.
// A RectMask beside it cuts the content off.
class ScrollView : public Component, public IPointerDrag {
public:
    Ref<Object> content;
    bool horizontal = false, vertical = true;
    Event<Vector2> scrolled; // to this position, once a frame, whoever moved it

    static void Describe(TypeBuilder& type);

    // From 0 at the left and bottom to 1.
    Vector2 Position() const;
    void SetPosition(Vector2 position);
    void StopGliding() { _speed = {}; }

    void OnDragPossible(const PointerEvent&) override { StopGliding(); }
    void OnDragBegin(const PointerEvent&) override;
    void OnDrag(const PointerEvent& event) override;
    void OnDragEnd(const PointerEvent&) override { _dragging = false; }

protected:
    void OnFrame() override;
    void OnDisable() override;

private:
    Rect Room() const; // where the content's lower left corner may stand
    Vector2 Corner() const;
    Vector2 Beyond() const; // how far it stands outside
    void MoveBy(Vector2 way);
    void Glide(float delta);

    Vector2 _speed, _moved; // units a second; units in this frame
    Vector2 _told;          // the position last told
    bool _dragging = false;
};

} // namespace Engine
