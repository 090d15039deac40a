#include "engine/render/Pixels.h"

#include "engine/data/DataError.h"
#include "engine/data/Files.h"

#include <SDL.h>
#include <zstd.h>

#pragma comment(lib, "zstd") // links it also where only the engine's own library is named

#include <algorithm>
#include <array>
#include <cstring>

namespace Engine {

namespace {

constexpr std::size_t HeaderSize = 8; // width and height, as tools/MakePicture writes them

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

void DivideByAlpha(Uint8* pixel) {
    if (pixel[3] == 255 || pixel[3] == 0) return;
    for (int i = 0; i < 3; ++i)
        pixel[i] = static_cast<Uint8>(std::min(255, (pixel[i] * 255 + pixel[3] / 2) / pixel[3]));
}

Surface ReadFrom(const std::string& data, const std::string& file, Pixels::Look look) {
    Vector2 size = Pixels::SizeOf(data, file);
    Surface read(SDL_CreateRGBSurfaceWithFormat(0, static_cast<int>(size.x), static_cast<int>(size.y), 32,
                                                SDL_PIXELFORMAT_RGBA32),
                 SDL_FreeSurface);
    auto bytes = static_cast<std::size_t>(read->pitch * read->h);
    if (ZSTD_decompress(read->pixels, bytes, data.data() + HeaderSize, data.size() - HeaderSize) != bytes)
        throw DataError(file + ": a damaged picture");
    if (look.grey) ChangePixels(*read, MakeGrey);
    if (!look.multiplied) ChangePixels(*read, DivideByAlpha);
    return read;
}

} // namespace

Pixels::Pixels(std::string file, Look look)
    : _file(std::move(file)), _read(Files::Reader(_file)), _look(look) {}

Vector2 Pixels::SizeOf(const std::string& data, const std::string& file) {
    std::array<Sint32, 2> size{};
    if (data.size() >= HeaderSize) std::memcpy(size.data(), data.data(), HeaderSize);
    for (int side : size)
        if (side <= 0 || side > 16384) throw DataError(file + ": a picture of impossible size");
    return {static_cast<float>(size[0]), static_cast<float>(size[1])};
}

Surface Pixels::Read(const std::string& file) { return ReadFrom(Files::Read(file), file, {false, false}); }

Surface Pixels::Convert(SDL_Surface& surface, bool multiplies) {
    Surface copy(SDL_ConvertSurfaceFormat(&surface, SDL_PIXELFORMAT_RGBA32, 0), SDL_FreeSurface);
    if (multiplies) ChangePixels(*copy, MultiplyByAlpha);
    return copy;
}

void Pixels::Decode() {
    std::call_once(_once, [this] {
        try {
            _surface = ReadFrom(_read(), _file, _look);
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
