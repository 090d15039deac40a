#pragma once

#include "engine/data/Geometry.h"

#include <SDL_render.h>

#include <vector>

namespace Engine {

// The triangles of one frame, in batches that share a texture and the pixels they may touch.
struct DrawList {
    struct Batch {
        SDL_Texture* texture;
        bool clipped;
        Rect clip;
        std::size_t vertex, index; // its first ones

        friend bool operator==(const Batch&, const Batch&) = default;
    };
    Color background;
    std::vector<Batch> batches;
    std::vector<SDL_Vertex> vertices;
    std::vector<int> indices; // from the first vertex of the batch

    void Clear();
    void Draw(SDL_Renderer* target) const;
    friend bool operator==(const DrawList& a, const DrawList& b);
};

} // namespace Engine
