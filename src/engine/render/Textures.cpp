#include "engine/render/Textures.h"

#include "engine/base/App.h"
#include "engine/data/DataError.h"
#include "engine/data/Files.h"
#include "engine/data/Log.h"
#include "engine/render/Renderer.h"

#include <SDL.h>
#include <SDL_image.h>

namespace Engine {

namespace {

constexpr int PageSize = 2048, LargestShared = 700, Gap = 2;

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
    for (int i = 0; i < 3; ++i) pixel[i] = static_cast<Uint8>((pixel[i] * pixel[3] + 127) / 255);
}

} // namespace

SDL_Texture* Textures::Make(int width, int height) {
    SDL_Texture* texture = SDL_CreateTexture(Renderer::Target(), SDL_PIXELFORMAT_RGBA32,
                                             SDL_TEXTUREACCESS_STATIC, width, height);
    if (!texture) throw DataError(std::string("No room for a picture: ") + SDL_GetError());
    SDL_SetTextureBlendMode(texture, static_cast<SDL_BlendMode>(Renderer::BlendMode()));
    SDL_SetTextureScaleMode(texture, SDL_ScaleModeLinear);
    return texture;
}

Surface Textures::Read(const Sprite& sprite) {
    std::string data = Files::Read(sprite.File());
    SDL_Surface* read = IMG_Load_RW(SDL_RWFromConstMem(data.data(), static_cast<int>(data.size())), 1);
    if (!read) throw DataError(sprite.File() + ": " + IMG_GetError());
    Surface decoded(read, SDL_FreeSurface);
    return {SDL_ConvertSurfaceFormat(read, SDL_PIXELFORMAT_RGBA32, 0), SDL_FreeSurface};
}

Textures::~Textures() {
    for (Page& page : _pages) SDL_DestroyTexture(page.texture);
    for (SDL_Texture* texture : _large) SDL_DestroyTexture(texture);
}

Region Textures::White() {
    auto& white = Part<Textures>()._white;
    if (!white.texture) {
        Surface surface(SDL_CreateRGBSurfaceWithFormat(0, 4, 4, 32, SDL_PIXELFORMAT_RGBA32), SDL_FreeSurface);
        SDL_FillRect(surface.get(), nullptr, 0xFFFFFFFF);
        white = Add(surface.get());
        Vector2 middle = white.part.Centre();
        white.part = {middle, middle};
    }
    return white;
}

Region Textures::Of(const Sprite& sprite, bool grey) {
    auto& known = grey ? Part<Textures>()._greyPictures : Part<Textures>()._pictures;
    auto found = known.find(&sprite);
    if (found != known.end()) return found->second.second;

    Region region = White();
    try {
        Surface surface = Read(sprite);
        if (grey) ChangePixels(*surface, MakeGrey);
        region = Add(surface.get());
    } catch (const DataError& error) {
        Log::Error("{}", error.what());
    }
    known.emplace(&sprite, std::pair(Shared<Sprite>(const_cast<Sprite*>(&sprite)), region));
    return region;
}

Region Textures::Add(SDL_Surface* surface) {
    Surface converted(SDL_ConvertSurfaceFormat(surface, SDL_PIXELFORMAT_RGBA32, 0), SDL_FreeSurface);
    ChangePixels(*converted, MultiplyByAlpha);
    return Part<Textures>().Place(converted.get());
}

Region Textures::Place(SDL_Surface* surface) {
    int width = surface->w, height = surface->h;
    if (width > LargestShared || height > LargestShared) {
        SDL_Texture* texture = Make(width, height);
        _large.push_back(texture);
        SDL_UpdateTexture(texture, nullptr, surface->pixels, surface->pitch);
        return {texture, {{0, 0}, {1, 1}}};
    }
    Page& page = PageFor(width + Gap, height + Gap);
    SDL_Rect place{page.x, page.y, width, height};
    SDL_UpdateTexture(page.texture, &place, surface->pixels, surface->pitch);
    page.x += width + Gap;
    page.rowHeight = std::max(page.rowHeight, height + Gap);
    Vector2 min{static_cast<float>(place.x), static_cast<float>(place.y)};
    Vector2 size{static_cast<float>(width), static_cast<float>(height)};
    return {page.texture, {min / PageSize, (min + size) / PageSize}};
}

Textures::Page& Textures::PageFor(int width, int height) {
    if (!_pages.empty()) {
        Page& page = _pages.back();
        if (page.x + width > PageSize) page.x = 0, page.y += std::exchange(page.rowHeight, 0);
        if (page.y + height <= PageSize) return page;
    }
    SDL_Texture* texture = Make(PageSize, PageSize);
    std::vector<Uint32> clear(static_cast<std::size_t>(PageSize) * PageSize);
    SDL_UpdateTexture(texture, nullptr, clear.data(), PageSize * 4);
    return _pages.emplace_back(texture);
}

} // namespace Engine
