#include "engine/render/Pixels.h"

#include "engine/data/DataError.h"
#include "engine/data/Files.h"

#include <SDL.h>
#include <SDL_image.h>

namespace Engine {

namespace {

template <class Change> void ChangePixels(SDL_Surface& surface, Change change) {
    for (int y = 0; y < surface.h; ++y) {
        auto* pixel = static_cast<Uint8*>(surface.pixels) + y * surface.pitch;
        for (int x = 0; x < surface.w; ++x, pixel += 4) change(pixel);
    }
}

void MakeGrey(Uint8* pixel) {
    pixel[0] = pixel[1] = pixel[2] =
        static_cast<Uint8>((pixel[0] * 54 + pixel[1] * 183 + pixel[2] * 19) >> 8);
}

void MultiplyByAlpha(Uint8* pixel) {
    if (pixel[3] == 255) return;
    for (int i = 0; i < 3; ++i) pixel[i] = static_cast<Uint8>((pixel[i] * pixel[3] + 127) / 255);
}

Surface ReadFrom(const std::string& data, const std::string& file) {
    Surface read(IMG_Load_RW(SDL_RWFromConstMem(data.data(), static_cast<int>(data.size())), 1),
                 SDL_FreeSurface);
    if (!read) throw DataError(file + ": " + IMG_GetError());
    if (read->format->format == SDL_PIXELFORMAT_RGBA32) return read;
    return {SDL_ConvertSurfaceFormat(read.get(), SDL_PIXELFORMAT_RGBA32, 0), SDL_FreeSurface};
}

void Apply(SDL_Surface& surface, Pixels::Look look) {
    if (look.grey) ChangePixels(surface, MakeGrey);
    if (look.multiplied) ChangePixels(surface, MultiplyByAlpha);
}

} // namespace

Pixels::Pixels(std::string file, Look look)
    : _file(std::move(file)), _read(Files::Reader(_file)), _look(look) {}

Surface Pixels::Read(const std::string& file) { return ReadFrom(Files::Read(file), file); }

Surface Pixels::Convert(SDL_Surface& surface, Look look) {
    Surface copy(SDL_ConvertSurfaceFormat(&surface, SDL_PIXELFORMAT_RGBA32, 0), SDL_FreeSurface);
    Apply(*copy, look);
    return copy;
}

void Pixels::Decode() {
    std::call_once(_once, [this] {
        try {
            _surface = ReadFrom(_read(), _file);
            Apply(*_surface, _look);
        } catch (const std::exception& error) {
            _error = error.what();
        }
        _ready = true;
    });
}

SDL_Surface& Pixels::Get() {
    Decode();
    if (!_surface) throw DataError(_error);
    return *_surface;
}

} // namespace Engine
