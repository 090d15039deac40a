#include "engine/render/Layer.h"

#include <cmath>
#include <utility>

namespace Engine {

void Layer::Close() {
    if (auto* texture = std::exchange(_texture, nullptr)) SDL_DestroyTexture(texture);
}

bool Layer::Fits(SDL_Renderer* target) {
    int width = 0, height = 0;
    if (!target || SDL_GetRendererOutputSize(target, &width, &height)) return false;
    if (width == _width && height == _height) return _texture;
    Close();
    _width = width, _height = height;
    if (SDL_RenderTargetSupported(target))
        _texture =
            SDL_CreateTexture(target, SDL_PIXELFORMAT_ARGB8888, SDL_TEXTUREACCESS_TARGET, width, height);
    return _texture;
}

SDL_Rect Layer::Within(const Rect& pixels) const {
    int left = static_cast<int>(std::floor(pixels.min.x)), top = static_cast<int>(std::floor(pixels.min.y));
    int right = static_cast<int>(std::ceil(pixels.max.x)), bottom = static_cast<int>(std::ceil(pixels.max.y));
    SDL_Rect whole{0, 0, _width, _height}, wanted{left, top, right - left, bottom - top}, part{};
    return SDL_IntersectRect(&whole, &wanted, &part) ? part : SDL_Rect{};
}

void Layer::Begin(SDL_Renderer* target, const Rect& pixels) {
    _used = Within(pixels);
    _below = SDL_GetRenderTarget(target);
    SDL_SetRenderTarget(target, _texture);
    SDL_RenderSetClipRect(target, nullptr);
    SDL_SetRenderDrawBlendMode(target, SDL_BLENDMODE_NONE);
    SDL_SetRenderDrawColor(target, 0, 0, 0, 0);
    SDL_RenderFillRect(target, &_used);
}

void Layer::End(SDL_Renderer* target) { SDL_SetRenderTarget(target, _below); }

void Layer::Put(SDL_Renderer* target, float alpha, SDL_BlendMode mode, const Rect* part) {
    SDL_RenderSetClipRect(target, nullptr);
    auto strength = static_cast<Uint8>(alpha * 255 + 0.5f);
    SDL_SetTextureBlendMode(_texture, mode);
    SDL_SetTextureColorMod(_texture, strength, strength, strength); // its colours are multiplied by alpha
    SDL_SetTextureAlphaMod(_texture, strength);
    SDL_Rect pixels = part ? Within(*part) : _used;
    if (!SDL_RectEmpty(&pixels)) SDL_RenderCopy(target, _texture, &pixels, &pixels);
}

} // namespace Engine
