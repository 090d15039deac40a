/*
 * Keeps a picture in main memory, where At changes it, and brings it to the screen on demand.
 * Apply only marks it as changed; the next Shown makes a texture if there is none of the present
 * age, and copies the pixels there if they were marked or the texture is new.
 */
#include "engine/render/Bitmap.h"

#include "engine/base/App.h"
#include "engine/render/Renderer.h"

#include <SDL.h>

#include <algorithm>

namespace Engine {

Bitmap::Bitmap(int width, int height)
    : _width(width), _height(height), _pixels(static_cast<std::size_t>(width * height)) {}

Bitmap::~Bitmap() {
    // A texture of an earlier age, or one whose renderer is gone, is no longer this bitmap's to
    // destroy.
    if (_texture && App::IsRunning() && Renderer::IsOpen() && _age == Textures::Age())
        Renderer::Destroy(_texture);
}

Shared<Bitmap> Bitmap::Of(const Sprite& sprite, int width, int height) {
    auto bitmap = MakeShared<Bitmap>(width, height);
    auto surface = Pixels::Read(sprite.File());
    Surface scaled(SDL_CreateRGBSurfaceWithFormat(0, width, height, 32, SDL_PIXELFORMAT_RGBA32),
                   SDL_FreeSurface);
    SDL_SetSurfaceBlendMode(surface.get(), SDL_BLENDMODE_NONE);
    SDL_SoftStretchLinear(surface.get(), nullptr, scaled.get(), nullptr);
    for (int y = 0; y < height; ++y) {
        // Rows are turned over, as SDL begins at the top: with height 4, y 0 reads row 3.
        auto* row = static_cast<const std::uint8_t*>(scaled->pixels) + (height - 1 - y) * scaled->pitch;
        for (int x = 0; x < width; ++x) std::copy_n(row + x * 4, 4, bitmap->At(x, y).begin());
    }
    return bitmap;
}

Region Bitmap::Shown() {
    if (!_texture || _age != Textures::Age()) {
        _texture = Textures::Make(_width, _height);
        _age = Textures::Age();
        _changed = true;
    }
    if (std::exchange(_changed, false)) {
        bool multiplies = Renderer::MultipliesColours();
        std::vector<Pixel> shown(_pixels.size());
        for (int y = 0; y < _height; ++y)
            for (int x = 0; x < _width; ++x) {
                const Pixel& pixel = At(x, y);
                Pixel& out = shown[static_cast<std::size_t>((_height - 1 - y) * _width + x)];
                // Where the renderer wants colours multiplied by alpha, 200 at alpha 128 becomes
                // (25600 + 127) / 255 = 100; else 255 leaves 200 as it is.
                int strength = multiplies ? pixel[3] : 255;
                for (std::size_t i = 0; i < 3; ++i)
                    out[i] = static_cast<std::uint8_t>((pixel[i] * strength + 127) / 255);
                out[3] = pixel[3];
            }
        Textures::Write(_texture, shown.data(), _width * 4);
    }
    return {_texture, {{0, 0}, {1, 1}}};
}

} // namespace Engine
