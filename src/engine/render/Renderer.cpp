#include "engine/render/Renderer.h"

#include "engine/base/App.h"
#include "engine/data/DataError.h"

#include <SDL.h>
#include <SDL_image.h>

#include <memory>

namespace Engine {

Renderer::~Renderer() {
    if (_target) SDL_DestroyRenderer(_target);
}

void Renderer::Open(SDL_Window* window) {
    auto& renderer = Part<Renderer>();
    SDL_SetHint(SDL_HINT_RENDER_BATCHING, "1");
    SDL_SetHint(SDL_HINT_RENDER_SCALE_QUALITY, "linear");
    renderer._target = SDL_CreateRenderer(window, -1, SDL_RENDERER_PRESENTVSYNC);
    if (!renderer._target) renderer._target = SDL_CreateRenderer(window, -1, 0);
    if (!renderer._target) throw DataError(std::string("Nothing can be drawn: ") + SDL_GetError());
    renderer._blendMode = SDL_ComposeCustomBlendMode(
        SDL_BLENDFACTOR_ONE, SDL_BLENDFACTOR_ONE_MINUS_SRC_ALPHA, SDL_BLENDOPERATION_ADD, SDL_BLENDFACTOR_ONE,
        SDL_BLENDFACTOR_ONE_MINUS_SRC_ALPHA, SDL_BLENDOPERATION_ADD);
}

bool Renderer::IsOpen() { return Part<Renderer>()._target; }

SDL_Renderer* Renderer::Target() {
    auto* target = Part<Renderer>()._target;
    if (!target) throw DataError("There is nothing to draw on");
    return target;
}

int Renderer::BlendMode() { return Part<Renderer>()._blendMode; }
void Renderer::SetBackground(Color color) { Part<Renderer>()._background = color; }

void Renderer::Draw(const std::function<void(Painter&)>& content) {
    auto& renderer = Part<Renderer>();
    auto channel = [](float value) { return static_cast<Uint8>(value * 255 + 0.5f); };
    Color ground = renderer._background;
    SDL_SetRenderDrawColor(Target(), channel(ground.r), channel(ground.g), channel(ground.b), 255);
    SDL_RenderClear(Target());

    renderer._painter.Begin();
    content(renderer._painter);
    renderer._painter.Finish();
}

void Renderer::Present() { SDL_RenderPresent(Target()); }

void Renderer::SaveShot(const std::string& file) {
    int width = 0, height = 0;
    SDL_GetRendererOutputSize(Target(), &width, &height);
    std::unique_ptr<SDL_Surface, void (*)(SDL_Surface*)> shot(
        SDL_CreateRGBSurfaceWithFormat(0, width, height, 24, SDL_PIXELFORMAT_RGB24), SDL_FreeSurface);
    if (!shot || SDL_RenderReadPixels(Target(), nullptr, SDL_PIXELFORMAT_RGB24, shot->pixels, shot->pitch) ||
        IMG_SavePNG(shot.get(), file.c_str()))
        throw DataError(file + ": " + SDL_GetError());
}

} // namespace Engine
