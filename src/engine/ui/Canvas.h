#pragma once

#include "engine/ui/Visual.h"

namespace Engine {

// Gives what is below it a place among all that draws: by layer, then by order, then as in the tree.
// It can be added to and removed from any object at any time.
class Canvas : public Visual {
public:
    std::string layer = "Default";
    int order = 0;
    bool overrideSorting = true; // false leaves the place to the canvas above
    bool blocksTouches = true;   // false: touches pass through to what lies behind
    bool fitsScreen = false;     // its rectangle is the visible area, in canvas units

    static void Describe(TypeBuilder& type);
    void Shape(DrawContext& context) override;
    void OnFieldsSet() override { Fit(); }

protected:
    void OnEnable() override { Fit(); }
    void OnFrame() override { Fit(); }

private:
    void Fit();
};

} // namespace Engine
