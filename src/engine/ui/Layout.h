#pragma once

#include "engine/data/Enum.h"
#include "engine/ui/LayoutItem.h"

namespace Engine {

// Where children stand in the room they have.
ENUM(Corner, TopLeft, Top, TopRight, Left, Middle, Right, BottomLeft, Bottom, BottomRight)

// Base of what places its children. Layouts settle in one frame, inner ones first, so that an outer
// one knows what they need; then outer ones again, where an inner size has changed.
class Layout : public Component, public IMeasured {
public:
    float left = 0, right = 0, top = 0, bottom = 0; // padding
    Corner align = Corner::TopLeft;

    static void Describe(TypeBuilder& type);
    virtual void Arrange() = 0;

protected:
    void OnEnable() override;
    void OnDisable() override;

    std::vector<Ref<Object>> Items() const;
    Rect Room() const; // inside the padding
    Vector2 Padding() const { return {left + right, top + bottom}; }
    Vector2 AlignPart() const; // fractions of the free room, from the lower left corner
    static void Place(Object& child, const Rect& area); // moves it, and sizes it where that differs
};

} // namespace Engine
