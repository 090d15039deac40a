#pragma once

#include "engine/render/Sprite.h"
#include "engine/render/Textures.h"

#include <array>
#include <cstdint>
#include <vector>

namespace Engine {

// A picture whose pixels the program reads and changes while it shows; row 0 is the lowest.
class Bitmap : public Record {
public:
    using Pixel = std::array<std::uint8_t, 4>; // red, green, blue, alpha

    Bitmap(int width, int height);
    static Shared<Bitmap> Of(const Sprite& sprite, int width, int height); // stretched to that size
    ~Bitmap() override;

    int Width() const { return _width; }
    int Height() const { return _height; }
    bool Contains(int x, int y) const { return x >= 0 && y >= 0 && x < _width && y < _height; }
    Pixel& At(int x, int y) { return _pixels[static_cast<std::size_t>(y * _width + x)]; }
    const std::vector<Pixel>& Pixels() const { return _pixels; }

    void Apply() { _changed = true; } // shows what was changed since
    Region Shown();

private:
    int _width, _height;
    std::vector<Pixel> _pixels;
    SDL_Texture* _texture = nullptr;
    int _age = 0; // of all textures when it was made
    bool _changed = true;
};

} // namespace Engine
