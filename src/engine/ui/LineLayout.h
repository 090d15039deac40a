#pragma once

#include "engine/ui/Layout.h"

namespace Engine {

// Children side by side, or below each other.
class LineLayout : public Layout {
public:
    float spacing = 0;
    bool fitWidth = false, fitHeight = false; // children get the size they need, and share what is left
    bool reverse = false;

    static void Describe(TypeBuilder& type);
    void Arrange() override;
    Vector2 Measure() const override;

protected:
    explicit LineLayout(bool vertical) : _vertical(vertical) {}

private:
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
