/*
 * Keeps the window size and works the scale and the matrix out of it at each call, so a new size
 * needs nothing else refreshed. ToWorld inverts the very matrix that ToScreen applies, so the two
 * cannot drift apart.
 */
#include "engine/render/View.h"

#include "engine/base/App.h"
#include "engine/objects/Transform.h"

#include <algorithm>

namespace Engine {

// Pictures are made for phones and tablets held upright: in a wider window the sides stay dark.
void View::SetPixels(int width, int height) {
    // The height comes first, as the limit of the width hangs on it and must not fall below 1. A
    // window of 1600 by 1000 gives 750 by 1000.
    height = std::max(height, 1);
    width = std::clamp(width, 1, std::max(height * 3 / 4, 1));
    Part<View>()._pixels = {static_cast<float>(width), static_cast<float>(height)};
}

Vector2 View::Pixels() { return Part<View>()._pixels; }

float View::PixelsPerUnit() {
    Vector2 pixels = Pixels();
    // The tighter side decides: 750 by 1000 pixels give 0.463, by the height, and so 1620 by 2160
    // visible units.
    return std::min(pixels.x / SafeArea.x, pixels.y / SafeArea.y);
}

Vector2 View::VisibleSize() { return Pixels() / PixelsPerUnit(); }

Matrix View::WorldToScreen() {
    // The scale of y is negative because world points count upwards and screen points downwards.
    float scale = PixelsPerUnit() * Transform::UnitsPerWorldUnit;
    Vector2 middle = Pixels() / 2;
    return {scale, 0, 0, -scale, middle.x, middle.y};
}

Vector2 View::ToScreen(Vector2 world) { return WorldToScreen().Apply(world); }
Vector2 View::ToWorld(Vector2 screen) { return WorldToScreen().Inverse().Apply(screen); }

void View::SetLayers(std::vector<std::string> layers) { Part<View>()._layers = std::move(layers); }

int View::LayerIndex(std::string_view layer) {
    const auto& layers = Part<View>()._layers;
    auto found = std::ranges::find(layers, layer);
    return found == layers.end() ? 0 : static_cast<int>(found - layers.begin());
}

} // namespace Engine
