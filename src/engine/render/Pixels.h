#pragma once

#include "engine/data/Geometry.h"

#include <atomic>
#include <functional>
#include <memory>
#include <mutex>
#include <string>

struct SDL_Surface;

namespace Engine {

using Surface = std::unique_ptr<SDL_Surface, void (*)(SDL_Surface*)>; // red, green, blue, alpha, a byte each

// A picture on its way from its file to the graphics card. Whoever comes first decodes it: a worker ahead
// of time, or the main thread when it is needed now.
class Pixels {
public:
    struct Look {
        bool grey = false, multiplied = true; // by alpha
    };
    Pixels(std::string file, Look look);

    void Decode();
    bool IsReady() const { return _ready; }
    SDL_Surface& Get(); // throws DataError

    static Vector2 SizeOf(const std::string& data, const std::string& file); // its beginning is enough
    static Surface Read(const std::string& file); // not multiplied; throws DataError
    static Surface Convert(SDL_Surface& surface, bool multiplies);

private:
    std::string _file;
    std::function<std::string()> _read;
    Look _look;
    std::once_flag _once;
    std::atomic<bool> _ready = false;
    Surface _surface{nullptr, nullptr};
    std::string _error;
};

} // namespace Engine
