/*
 * Declares one line layout for both directions, with thin subclasses that only choose the
 * direction. The arranging code speaks of along and across instead of x and y, and the accessors
 * here map these to the axes.
 */
#pragma once

#include "engine/ui/Layout.h"

namespace Engine {

// Children side by side, or below each other.
class LineLayout : public Layout {
public:
    float spacing = 0;
    bool fitWidth = false, fitHeight = false; // children get the size they need
    // Takes the children from last to first, still starting at the left or the top.
    bool reverse = false;

    static void Describe(TypeBuilder& type);
    void Arrange() override;

protected:
    explicit LineLayout(bool vertical) : _vertical(vertical) {}

private:
    // Returns a reference so that the sums can be written through it. For a size of (30, 10) along
    // is 10 when vertical, else 30.
    float& Along(Vector2& size) const { return _vertical ? size.y : size.x; }
    float& Across(Vector2& size) const { return _vertical ? size.x : size.y; }
    float Along(const Vector2& size) const { return _vertical ? size.y : size.x; }
    float Across(const Vector2& size) const { return _vertical ? size.x : size.y; }
    Vector2 SizeOf(const Item& item) const;

    bool _vertical;
};

class HorizontalLayout : public LineLayout {
public:
    HorizontalLayout() : LineLayout(false) {}
    static void Describe(TypeBuilder& type) { type.Base<LineLayout>(); }
};

class VerticalLayout : public LineLayout {
public:
    VerticalLayout() : LineLayout(true) {}
    static void Describe(TypeBuilder& type) { type.Base<LineLayout>(); }
};

} // namespace Engine
