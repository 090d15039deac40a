#pragma once

#include "engine/data/Geometry.h"

#include <functional>
#include <memory>
#include <string>
#include <vector>

struct SDL_Renderer;
struct SDL_Texture;
struct SDL_Window;

namespace Engine {

struct DrawList;
class Layer;
class Painter;

// Draws what the world shows into a window, or into a hidden one where there is no display.
class Renderer {
public:
    Renderer();
    ~Renderer();

    static void Open(SDL_Window* window);
    static void Close(); // before its window goes
    static bool IsOpen();
    static SDL_Renderer* Target(); // throws when none is open
    // Colours are multiplied by alpha, so that edges blend without dark seams, where the system can.
    static bool MultipliesColours();
    static int BlendMode();

    using Content = std::function<void(Painter&)>;
    static bool Show(const Content& content);      // false when the screen shows the same already
    static void Draw(const Content& content);      // for a picture
    static void SaveShot(const std::string& file); // the last drawn frame, as PNG; throws DataError
    static void SetBackground(Color color);
    // What was drawn last no longer counts, as a texture has changed or the window was uncovered.
    static void Refresh();
    // What shows now, or these pixels of it, fades out over what comes, where that is drawn frame by frame.
    static void Dissolve(float seconds);
    static void Dissolve(float seconds, const Rect& pixels);
    static void Destroy(SDL_Texture* texture);
    static void ForgetLayers(); // the graphics card has lost them

private:
    void Collect(const Content& content);
    void DrawNext();
    void KeepPast();
    void PutPast(Layer& past) const;
    float PastAlpha() const; // of what dissolves

    SDL_Renderer* _target = nullptr;
    int _blendMode = 0;
    bool _multiplies = true, _stale = true;
    Color _background{0.07f, 0.11f, 0.17f, 1};
    std::unique_ptr<DrawList> _shown, _next;
    std::unique_ptr<Layer> _layer, _past, _olderPast;
    std::vector<Rect> _pastParts; // apart from each other
    double _drawnAt = -1, _dissolveBegin = -1, _dissolveEnd = -1;
    bool _canRepeat = false; // all textures of what was drawn last are still there
};

} // namespace Engine
