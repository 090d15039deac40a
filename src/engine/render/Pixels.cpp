#include "engine/render/Pixels.h"

#include "engine/data/DataError.h"
#include "engine/data/Files.h"
#include "engine/render/PictureFile.h"

#include <SDL.h>
#include <zstd.h>

#include <algorithm>
#include <cstring>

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

void DivideByAlpha(Uint8* pixel) {
    if (pixel[3] == 255 || pixel[3] == 0) return;
    for (int i = 0; i < 3; ++i)
        pixel[i] = static_cast<Uint8>(std::min(255, (pixel[i] * 255 + pixel[3] / 2) / pixel[3]));
}

// The system takes longer to give and take the memory of a large picture than it takes to unpack one. What
// the last one had is kept for the next.
std::mutex keptLock; // workers decode too
Surface kept{nullptr, SDL_FreeSurface};

void Release(SDL_Surface* surface) {
    constexpr int large = 8 << 20; // bytes
    Surface gone(surface, SDL_FreeSurface);
    std::scoped_lock guard(keptLock);
    if (surface->h * surface->pitch >= large) std::swap(kept, gone);
}

Surface MakeSurface(int width, int height) {
    {
        std::scoped_lock guard(keptLock);
        if (kept && kept->w == width && kept->h == height) return {kept.release(), Release};
    }
    return {SDL_CreateRGBSurfaceWithFormat(0, width, height, 32, SDL_PIXELFORMAT_RGBA32), Release};
}

Surface ReadFrom(const std::string& data, const std::string& file, Pixels::Look look) {
    Vector2 size = Pixels::SizeOf(data, file);
    auto width = static_cast<int>(size.x), height = static_cast<int>(size.y);
    auto bytes = static_cast<std::size_t>(width) * static_cast<std::size_t>(height) * 4;
    const char* packed = data.data() + sizeof(PictureHeader);
    std::size_t length = data.size() - sizeof(PictureHeader);
    if (ZSTD_getFrameContentSize(packed, length) != bytes)
        throw DataError(file + ": its pixels do not fill the picture");
    Surface read = MakeSurface(width, height);
    if (!read) throw DataError(file + ": " + SDL_GetError());
    if (ZSTD_decompress(read->pixels, bytes, packed, length) != bytes)
        throw DataError(file + ": a damaged picture");
    if (look.grey) ChangePixels(*read, MakeGrey);
    if (!look.multiplied) ChangePixels(*read, DivideByAlpha);
    return read;
}

} // namespace

Pixels::Pixels(std::string file, Look look)
    : _file(std::move(file)), _read(Files::Reader(_file)), _look(look) {}

Vector2 Pixels::SizeOf(const std::string& data, const std::string& file) {
    PictureHeader header;
    if (data.size() >= sizeof header) std::memcpy(&header, data.data(), sizeof header);
    for (int side : {header.width, header.height})
        if (side <= 0 || side > 16384) throw DataError(file + ": a picture of impossible size");
    return {static_cast<float>(header.width), static_cast<float>(header.height)};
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
