#pragma once

#include "engine/render/Painter.h"

#include <functional>
#include <string>

struct SDL_Renderer;
struct SDL_Window;

namespace Engine {

// Draws what the world shows into a window, or into a hidden one where there is no display.
class Renderer {
public:
    ~Renderer();

    static void Open(SDL_Window* window);
    static bool IsOpen();
    static SDL_Renderer* Target(); // throws when none is open
    static int BlendMode();        // for colours multiplied by alpha

    static void Draw(const std::function<void(Painter&)>& content); // into the back buffer
    static void Present();
    static void SaveShot(const std::string& file); // the last drawn frame, as PNG; throws DataError
    static void SetBackground(Color color);

private:
    SDL_Renderer* _target = nullptr;
    int _blendMode = 0;
    Color _background{0.07f, 0.11f, 0.17f, 1};
    Painter _painter;
};

} // namespace Engine
