#pragma once

#include "engine/data/Geometry.h"

#include <string>
#include <string_view>
#include <vector>

namespace Engine {

// How the world lies on the screen. The safe area always fits whole, with more visible beyond it.
class View {
public:
    static constexpr Vector2 SafeArea{1080, 2160}; // canvas units

    static void SetPixels(int width, int height);
    static Vector2 Pixels();
    static float PixelsPerUnit();
    static Vector2 VisibleSize(); // canvas units

    // Screen points count from the top left corner, in pixels.
    static Vector2 ToScreen(Vector2 world);
    static Vector2 ToWorld(Vector2 screen);
    static Matrix WorldToScreen();

    // Drawing layers by name, the first at the bottom.
    static void SetLayers(std::vector<std::string> layers);
    static int LayerIndex(std::string_view layer); // 0 for an unknown one

private:
    Vector2 _pixels{540, 1080};
    std::vector<std::string> _layers{"Default"};
};

} // namespace Engine
