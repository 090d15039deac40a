#pragma once

#include "engine/data/Geometry.h"
#include "engine/render/Pixels.h"
#include "engine/render/Sprite.h"

#include <unordered_map>
#include <vector>

struct SDL_Rect;
struct SDL_Texture;

namespace Engine {

// Where a picture lies on the graphics card; min and max in texture fractions, y down.
struct Region {
    SDL_Texture* texture = nullptr;
    Rect part;
};

// Pictures and letters on the graphics card. Small ones share pages, so that few switches are needed, and
// stay; large ones go when there are many and they have not shown for the longest time.
class Textures {
public:
    // Read on first use; a picture that cannot be read shows as a plain square.
    static Region Of(const Sprite& sprite, bool grey = false);
    // Decodes it beside the main thread, as it will show soon.
    static void ReadAhead(const Sprite& sprite);
    // Takes one of those to the graphics card, as a frame has time for no more.
    static void BringOne();
    static Region White();
    static Region Add(SDL_Surface& surface);

    static SDL_Texture* Make(int width, int height);
    static void Write(SDL_Texture* texture, const void* pixels, int pitch, const SDL_Rect* part = nullptr);

    // After the system took the graphics card away: all come anew, and whoever keeps a region sees it by
    // the age.
    static void Forget();
    static int Age();

private:
    struct Picture {
        Region region;
        std::size_t size = 0; // in bytes, when it has a texture of its own
        long shown = 0;       // in which frame
        std::shared_ptr<Pixels> coming;
        std::size_t ahead = 0; // in bytes, when it was read ahead
    };
    using Pictures = std::unordered_map<std::string, Picture>; // by file

    static std::shared_ptr<Pixels> Begin(const Sprite& sprite, bool grey);
    void Bring(Picture& picture);
    void Place(Picture& picture, SDL_Surface& pixels);
    SDL_Texture* MakeRoom(int width, int height);
    Region AddToPage(SDL_Surface& pixels);

    struct Page {
        SDL_Texture* texture;
        int size, used = 0; // from its top
    };
    struct Row {
        SDL_Texture* texture;
        int pageSize, x, y, height;
    };
    Row& RowFor(int width, int height);

    std::vector<Page> _pages;
    std::vector<Row> _rows;
    Pictures _pictures, _greyPictures;
    std::vector<Picture*> _coming;     // read ahead
    std::size_t _size = 0, _ahead = 0; // in bytes, of the large ones; of what was read ahead
    Region _white;
    int _age = 0;
};

} // namespace Engine
