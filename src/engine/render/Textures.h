#pragma once

#include "engine/data/Geometry.h"
#include "engine/render/Sprite.h"

#include <functional>
#include <memory>
#include <unordered_map>
#include <vector>

struct SDL_Surface;
struct SDL_Texture;

namespace Engine {

using Surface = std::unique_ptr<SDL_Surface, void (*)(SDL_Surface*)>;

// Where a picture lies on the graphics card; min and max in texture fractions, y down.
struct Region {
    SDL_Texture* texture = nullptr;
    Rect part;
};

// Pictures and letters on the graphics card. Small ones share pages, so that few switches are needed.
// Colours are multiplied by alpha, so that edges blend without dark seams.
class Textures {
public:
    ~Textures();

    // Read on first use; a picture that cannot be read shows as a plain square.
    static Region Of(const Sprite& sprite, bool grey = false);
    static Region White();
    static Region Add(SDL_Surface* surface);
    static Surface Read(const Sprite& sprite); // its pixels; throws DataError
    static SDL_Texture* Make(int width, int height);

private:
    struct Page {
        SDL_Texture* texture;
        int x = 0, y = 0, rowHeight = 0;
    };
    Region Place(SDL_Surface* surface);
    Page& PageFor(int width, int height);

    std::vector<Page> _pages;
    std::vector<SDL_Texture*> _large;
    std::unordered_map<const Sprite*, std::pair<Shared<Sprite>, Region>> _pictures, _greyPictures;
    Region _white;
};

} // namespace Engine
