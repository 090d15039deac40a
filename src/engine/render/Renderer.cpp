#include "engine/render/Renderer.h"

#include "engine/async/Clock.h"
#include "engine/base/App.h"
#include "engine/data/DataError.h"
#include "engine/render/DrawList.h"
#include "engine/render/Layer.h"
#include "engine/render/Painter.h"
#include "engine/render/View.h"

#include <SDL.h>
#include <SDL_image.h>

#include <utility>

namespace Engine {

Renderer::Renderer()
    : _shown(std::make_unique<DrawList>()),
      _next(std::make_unique<DrawList>()),
      _layer(std::make_unique<Layer>()),
      _past(std::make_unique<Layer>()),
      _olderPast(std::make_unique<Layer>()) {}

Renderer::~Renderer() {
    for (auto* layer : {&_layer, &_past, &_olderPast}) (*layer)->Close();
    if (_target) SDL_DestroyRenderer(_target);
}

void Renderer::Open(SDL_Window* window) {
    auto& renderer = Part<Renderer>();
    SDL_SetHint(SDL_HINT_RENDER_BATCHING, "1");
    SDL_SetHint(SDL_HINT_RENDER_SCALE_QUALITY, "linear");
    renderer._target = SDL_CreateRenderer(window, -1, SDL_RENDERER_PRESENTVSYNC);
    if (!renderer._target) renderer._target = SDL_CreateRenderer(window, -1, 0);
    if (!renderer._target) throw DataError(std::string("Nothing can be drawn: ") + SDL_GetError());
    SDL_BlendMode mode = SDL_ComposeCustomBlendMode(
        SDL_BLENDFACTOR_ONE, SDL_BLENDFACTOR_ONE_MINUS_SRC_ALPHA, SDL_BLENDOPERATION_ADD, SDL_BLENDFACTOR_ONE,
        SDL_BLENDFACTOR_ONE_MINUS_SRC_ALPHA, SDL_BLENDOPERATION_ADD);
    renderer._multiplies = SDL_SetRenderDrawBlendMode(renderer._target, mode) == 0;
    renderer._blendMode = renderer._multiplies ? mode : SDL_BLENDMODE_BLEND;
}

void Renderer::ForgetLayers() {
    auto& renderer = Part<Renderer>();
    for (auto* layer : {&renderer._layer, &renderer._past, &renderer._olderPast})
        *layer = std::make_unique<Layer>();
    renderer._canRepeat = false;
    renderer._dissolveEnd = -1;
}

void Renderer::Close() {
    ForgetLayers();
    if (auto* target = std::exchange(Part<Renderer>()._target, nullptr)) SDL_DestroyRenderer(target);
}

bool Renderer::IsOpen() { return Part<Renderer>()._target; }

SDL_Renderer* Renderer::Target() {
    auto* target = Part<Renderer>()._target;
    if (!target) throw DataError("There is nothing to draw on");
    return target;
}

int Renderer::BlendMode() { return Part<Renderer>()._blendMode; }
bool Renderer::MultipliesColours() { return Part<Renderer>()._multiplies; }
void Renderer::SetBackground(Color color) { Part<Renderer>()._background = color; }
void Renderer::Refresh() { Part<Renderer>()._stale = true; }

void Renderer::Collect(const Content& content) {
    _next->Clear();
    _next->background = _background;
    Painter painter(*_next, _multiplies, _multiplies && _layer->Fits(_target));
    content(painter);
}

void Renderer::DrawNext() {
    auto mode = static_cast<SDL_BlendMode>(_blendMode);
    _next->Draw(Target(), *_layer, mode);
    PutPast(*_past);
    _stale = PastAlpha() > 0;
    _drawnAt = Clock::RealTime();
    _canRepeat = true;
    std::swap(_next, _shown);
}

float Renderer::PastAlpha() const {
    double left = _dissolveEnd - Clock::RealTime();
    return left > 0 ? static_cast<float>(left / (_dissolveEnd - _dissolveBegin)) : 0;
}

void Renderer::PutPast(Layer& past) const {
    float alpha = PastAlpha();
    if (alpha <= 0) return;
    for (const Rect& part : _pastParts)
        past.Put(_target, alpha, static_cast<SDL_BlendMode>(_blendMode), &part);
}

void Renderer::KeepPast() {
    std::swap(_past, _olderPast);
    _past->Begin(_target, {{}, View::Pixels()});
    _shown->Draw(_target, *_layer, static_cast<SDL_BlendMode>(_blendMode));
    PutPast(*_olderPast);
    _past->End(_target);
    if (PastAlpha() <= 0) _pastParts.clear();
}

void Renderer::Dissolve(float seconds) { Dissolve(seconds, {{}, View::Pixels()}); }

void Renderer::Dissolve(float seconds, const Rect& pixels) {
    auto& self = Part<Renderer>();
    constexpr double justNow = 0.1;
    double now = Clock::RealTime();
    if (!self._canRepeat || now - self._drawnAt > justNow) return;
    if (!self._multiplies || !self._olderPast->Fits(self._target)) return;
    if (now != self._dissolveBegin) {
        self.KeepPast();
        self._dissolveBegin = now;
        self._dissolveEnd = now + seconds;
    }
    Rect part = pixels; // with those that it meets, as none may be put twice
    auto joins = [&part](const Rect& other) {
        if (!part.Meets(other)) return false;
        part = part.With(other);
        return true;
    };
    while (std::erase_if(self._pastParts, joins) > 0) continue; // it may have grown into others
    self._pastParts.push_back(part);
}

void Renderer::Destroy(SDL_Texture* texture) {
    Part<Renderer>()._canRepeat = false;
    SDL_DestroyTexture(texture);
}

bool Renderer::Show(const Content& content) {
    auto& renderer = Part<Renderer>();
    renderer.Collect(content);
    if (!renderer._stale && *renderer._next == *renderer._shown) {
        renderer._drawnAt = Clock::RealTime();
        return false;
    }
    renderer.DrawNext();
    SDL_RenderPresent(Target());
    return true;
}

void Renderer::Draw(const Content& content) {
    auto& renderer = Part<Renderer>();
    renderer.Collect(content);
    renderer.DrawNext();
    renderer._stale = true;
}

void Renderer::SaveShot(const std::string& file) {
    int width = 0, height = 0;
    SDL_RenderGetLogicalSize(Target(), &width, &height); // between dark sides
    if (!width) SDL_GetRendererOutputSize(Target(), &width, &height);
    std::unique_ptr<SDL_Surface, void (*)(SDL_Surface*)> shot(
        SDL_CreateRGBSurfaceWithFormat(0, width, height, 24, SDL_PIXELFORMAT_RGB24), SDL_FreeSurface);
    if (!shot || SDL_RenderReadPixels(Target(), nullptr, SDL_PIXELFORMAT_RGB24, shot->pixels, shot->pitch) ||
        IMG_SavePNG(shot.get(), file.c_str()))
        throw DataError(file + ": " + SDL_GetError());
}

} // namespace Engine
