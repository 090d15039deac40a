#pragma once

#include "engine/data/Geometry.h"

#include <SDL_render.h>

namespace Engine {

// A sheet as large as the screen, on which things are drawn that fade together, so that none of them shows
// through another.
class Layer {
public:
    ~Layer() { Close(); }
    void Close(); // before the renderer goes

    bool Fits(SDL_Renderer* target);                      // whether there is one as large as the target
    void Begin(SDL_Renderer* target, const Rect& pixels); // what is drawn from now on lies on it
    void End(SDL_Renderer* target);
    // All that is drawn on it, or a part in pixels.
    void Put(SDL_Renderer* target, float alpha, SDL_BlendMode mode, const Rect* part = nullptr);

private:
    SDL_Rect Within(const Rect& pixels) const;

    SDL_Texture *_texture = nullptr, *_below = nullptr;
    int _width = 0, _height = 0;
    SDL_Rect _used{};
};

} // namespace Engine
