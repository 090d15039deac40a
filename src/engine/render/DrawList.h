#pragma once

#include "engine/data/Geometry.h"

#include <SDL_render.h>

#include <vector>

namespace Engine {

class Layer;

// The triangles of one frame, in batches that share a texture and the pixels they may touch.
struct DrawList {
    // Things that fade together; number 0 stands for those that don't.
    struct Fading {
        int number = 0;
        float alpha = 1;

        friend bool operator==(const Fading&, const Fading&) = default;
    };
    struct Batch {
        SDL_Texture* texture;
        bool clipped;
        Rect clip;
        Fading fading;
        std::size_t vertex, index; // its first ones

        friend bool operator==(const Batch&, const Batch&) = default;
    };
    Color background;
    std::vector<Batch> batches;
    std::vector<SDL_Vertex> vertices;
    std::vector<int> indices; // from the first vertex of the batch

    void Clear();
    void Draw(SDL_Renderer* target, Layer& layer, SDL_BlendMode mode) const;
    friend bool operator==(const DrawList& a, const DrawList& b);

private:
    void DrawBatch(SDL_Renderer* target, std::size_t number) const;
    Rect PixelsOfFading(std::size_t firstBatch) const;
};

} // namespace Engine
