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

void Layer::Begin(SDL_Renderer* target, const Rect& pixels) {
    int left = static_cast<int>(std::floor(pixels.min.x)), top = static_cast<int>(std::floor(pixels.min.y));
    SDL_Rect whole{0, 0, _width, _height}, wanted{left, top, static_cast<int>(std::ceil(pixels.max.x)) - left,
                                                  static_cast<int>(std::ceil(pixels.max.y)) - top};
    if (!SDL_IntersectRect(&whole, &wanted, &_used)) _used = {};
    _below = SDL_GetRenderTarget(target);
    SDL_SetRenderTarget(target, _texture);
    SDL_RenderSetClipRect(target, nullptr);
    SDL_SetRenderDrawBlendMode(target, SDL_BLENDMODE_NONE);
    SDL_SetRenderDrawColor(target, 0, 0, 0, 0);
    SDL_RenderFillRect(target, &_used);
}

void Layer::End(SDL_Renderer* target) { SDL_SetRenderTarget(target, _below); }

void Layer::Put(SDL_Renderer* target, float alpha, SDL_BlendMode mode) {
    SDL_RenderSetClipRect(target, nullptr);
    auto strength = static_cast<Uint8>(alpha * 255 + 0.5f);
    SDL_SetTextureBlendMode(_texture, mode);
    SDL_SetTextureColorMod(_texture, strength, strength, strength); // its colours are multiplied by alpha
    SDL_SetTextureAlphaMod(_texture, strength);
    if (!SDL_RectEmpty(&_used)) SDL_RenderCopy(target, _texture, &_used, &_used);
}

} // namespace Engine
