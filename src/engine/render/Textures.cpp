#include "engine/render/Textures.h"

#include "engine/async/Background.h"
#include "engine/async/Clock.h"
#include "engine/async/Guard.h"
#include "engine/base/App.h"
#include "engine/data/DataError.h"
#include "engine/data/Log.h"
#include "engine/render/Renderer.h"

#include <SDL.h>

#include <algorithm>
#include <cstring>

namespace Engine {

namespace {

constexpr int LargestShared = 700, Edge = 1;                       // clear pixels around what shares a page
constexpr int SmallestPage = 512, LargestPage = 2048;              // the first picture of all waits for one
constexpr std::size_t MostLarge = 112 << 20, MostAhead = 96 << 20; // bytes

std::size_t BytesOf(Vector2 size) { return static_cast<std::size_t>(size.x * size.y) * 4; }

} // namespace

SDL_Texture* Textures::Make(int width, int height) {
    SDL_Texture* texture = SDL_CreateTexture(Renderer::Target(), SDL_PIXELFORMAT_RGBA32,
                                             SDL_TEXTUREACCESS_STATIC, width, height);
    if (!texture) throw DataError(std::string("No room for a picture: ") + SDL_GetError());
    SDL_SetTextureBlendMode(texture, static_cast<SDL_BlendMode>(Renderer::BlendMode()));
    SDL_SetTextureScaleMode(texture, SDL_ScaleModeLinear);
    return texture;
}

void Textures::Write(SDL_Texture* texture, const void* pixels, int pitch, const SDL_Rect* part) {
    SDL_UpdateTexture(texture, part, pixels, pitch);
    Renderer::Refresh(); // the same triangles may show something else now
}

int Textures::Age() { return Part<Textures>()._age; }

void Textures::Forget() {
    auto& self = Part<Textures>();
    for (Page& page : self._pages) Renderer::Destroy(page.texture);
    for (auto* pictures : {&self._pictures, &self._greyPictures})
        for (auto& [file, picture] : *pictures)
            if (picture.size > 0) Renderer::Destroy(picture.region.texture);
    int age = self._age + 1;
    self = Textures();
    self._age = age;
    Renderer::Refresh();
}

Region Textures::White() {
    auto& white = Part<Textures>()._white;
    if (!white.texture) {
        Surface surface(SDL_CreateRGBSurfaceWithFormat(0, 4, 4, 32, SDL_PIXELFORMAT_RGBA32), SDL_FreeSurface);
        SDL_FillRect(surface.get(), nullptr, 0xFFFFFFFF);
        white = Add(*surface);
        Vector2 middle = white.part.Centre();
        white.part = {middle, middle};
    }
    return white;
}

Region Textures::Of(const Sprite& sprite, bool grey) {
    auto& self = Part<Textures>();
    Picture& picture = (grey ? self._greyPictures : self._pictures)[sprite.File()];
    picture.shown = Clock::Frame();
    if (picture.region.texture) return picture.region;
    try {
        if (!picture.coming) picture.coming = Begin(sprite, grey);
    } catch (const DataError& error) {
        Log::Error("{}", error.what());
    }
    self.Bring(picture);
    return picture.region;
}

std::shared_ptr<Pixels> Textures::Begin(const Sprite& sprite, bool grey) {
    return std::make_shared<Pixels>(sprite.File(), Pixels::Look{grey, Renderer::MultipliesColours()});
}

void Textures::ReadAhead(const Sprite& sprite) {
    if (!Renderer::IsOpen()) return;
    auto& self = Part<Textures>();
    Picture& picture = self._pictures[sprite.File()];
    std::size_t size = BytesOf(sprite.Size());
    if (picture.region.texture || picture.coming || self._ahead + size > MostAhead) return;
    self._ahead += picture.ahead = size;
    picture.coming = Begin(sprite, false);
    self._coming.push_back(&picture);
    Background::Run(Lane::Pictures, [coming = picture.coming] { coming->Decode(); });
}

void Textures::BringOne() {
    auto& coming = Part<Textures>()._coming;
    auto next =
        std::ranges::find_if(coming, [](auto* one) { return !one->coming || one->coming->IsReady(); });
    if (next == coming.end()) return;
    Picture* picture = *next;
    coming.erase(next);
    if (picture->coming) Part<Textures>().Bring(*picture);
}

void Textures::Bring(Picture& picture) {
    picture.region = White();
    auto coming = std::exchange(picture.coming, nullptr);
    _ahead -= std::exchange(picture.ahead, 0);
    if (coming) Guarded("picture", [&] { Place(picture, coming->Get()); });
}

void Textures::Place(Picture& picture, SDL_Surface& pixels) {
    if (pixels.w <= LargestShared && pixels.h <= LargestShared) {
        picture.region = AddToPage(pixels);
        return;
    }
    std::size_t size = static_cast<std::size_t>(pixels.w * pixels.h) * 4;
    SDL_Texture* texture = MakeRoom(pixels.w, pixels.h);
    Write(texture, pixels.pixels, pixels.pitch);
    picture.region = {texture, {{0, 0}, {1, 1}}};
    picture.size = size;
    picture.shown = Clock::Frame();
    _size += size;
}

// The texture of one that goes is taken over where it fits, as the system needs long to make another.
SDL_Texture* Textures::MakeRoom(int width, int height) {
    std::size_t size = static_cast<std::size_t>(width * height) * 4;
    while (_size + size > MostLarge) {
        Picture* oldest = nullptr;
        for (auto* pictures : {&_pictures, &_greyPictures})
            for (auto& [file, one] : *pictures)
                if (one.size > 0 && (!oldest || one.shown < oldest->shown)) oldest = &one;
        if (!oldest || oldest->shown >= Clock::Frame()) break; // all of them show now
        SDL_Texture* texture = oldest->region.texture;
        _size -= oldest->size;
        *oldest = {};
        SDL_Point had{};
        SDL_QueryTexture(texture, nullptr, nullptr, &had.x, &had.y);
        if (had.x == width && had.y == height && _size + size <= MostLarge) return texture;
        Renderer::Destroy(texture);
    }
    return Make(width, height);
}

Region Textures::Add(SDL_Surface& surface) {
    Surface pixels = Pixels::Convert(surface, Renderer::MultipliesColours());
    return Part<Textures>().AddToPage(*pixels);
}

Region Textures::AddToPage(SDL_Surface& pixels) {
    int width = pixels.w + 2 * Edge, height = pixels.h + 2 * Edge;
    Surface framed(SDL_CreateRGBSurfaceWithFormat(0, width, height, 32, SDL_PIXELFORMAT_RGBA32),
                   SDL_FreeSurface);
    for (int y = 0; y < pixels.h; ++y)
        std::memcpy(static_cast<Uint8*>(framed->pixels) + (y + Edge) * framed->pitch + Edge * 4,
                    static_cast<Uint8*>(pixels.pixels) + y * pixels.pitch,
                    static_cast<std::size_t>(pixels.w) * 4);
    Row& row = RowFor(width, height);
    SDL_Rect place{row.x, row.y, width, height};
    Write(row.texture, framed->pixels, framed->pitch, &place);
    row.x += width;
    Vector2 min{static_cast<float>(place.x + Edge), static_cast<float>(place.y + Edge)};
    Vector2 size{static_cast<float>(pixels.w), static_cast<float>(pixels.h)};
    auto whole = static_cast<float>(row.pageSize);
    return {row.texture, {min / whole, (min + size) / whole}};
}

// Things of about one height share a row, so that little of a page stays empty.
Textures::Row& Textures::RowFor(int width, int height) {
    Row* best = nullptr;
    for (Row& row : _rows)
        if (row.height >= height && row.x + width <= row.pageSize && (!best || row.height < best->height))
            best = &row;
    if (best && best->height <= height * 5 / 4 + 8) return *best;
    auto page = std::ranges::find_if(
        _pages, [&](const Page& one) { return width <= one.size && one.used + height <= one.size; });
    if (page == _pages.end()) {
        if (best) return *best;
        int size = _pages.empty() ? SmallestPage : LargestPage;
        while (size < std::max(width, height)) size *= 2;
        page = _pages.insert(page, {Make(size, size), size});
    }
    int y = std::exchange(page->used, page->used + height);
    return _rows.emplace_back(page->texture, page->size, 0, y, height);
}

} // namespace Engine
