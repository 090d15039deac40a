#include "engine/render/DrawList.h"

#include <algorithm>
#include <cstring>

namespace Engine {

namespace {

void Clip(SDL_Renderer* target, const Rect& clip) {
    int x = static_cast<int>(std::floor(clip.min.x)), y = static_cast<int>(std::floor(clip.min.y));
    SDL_Rect pixels{x, y, std::max(static_cast<int>(std::ceil(clip.max.x)) - x, 0),
                    std::max(static_cast<int>(std::ceil(clip.max.y)) - y, 0)};
    SDL_RenderSetClipRect(target, &pixels);
}

} // namespace

void DrawList::Clear() {
    batches.clear();
    vertices.clear();
    indices.clear();
}

void DrawList::Draw(SDL_Renderer* target) const {
    auto channel = [](float value) { return static_cast<Uint8>(value * 255 + 0.5f); };
    SDL_RenderSetClipRect(target, nullptr);
    SDL_SetRenderDrawColor(target, channel(background.r), channel(background.g), channel(background.b), 255);
    SDL_RenderClear(target);
    for (std::size_t i = 0; i < batches.size(); ++i) {
        const Batch& batch = batches[i];
        bool last = i + 1 == batches.size();
        std::size_t vertexEnd = last ? vertices.size() : batches[i + 1].vertex;
        std::size_t indexEnd = last ? indices.size() : batches[i + 1].index;
        if (indexEnd == batch.index) continue;
        if (batch.clipped)
            Clip(target, batch.clip);
        else
            SDL_RenderSetClipRect(target, nullptr);
        SDL_RenderGeometry(target, batch.texture, &vertices[batch.vertex],
                           static_cast<int>(vertexEnd - batch.vertex), &indices[batch.index],
                           static_cast<int>(indexEnd - batch.index));
    }
    SDL_RenderSetClipRect(target, nullptr);
}

bool operator==(const DrawList& a, const DrawList& b) {
    return a.background == b.background && a.batches == b.batches && a.indices == b.indices &&
           a.vertices.size() == b.vertices.size() &&
           std::memcmp(a.vertices.data(), b.vertices.data(), a.vertices.size() * sizeof(SDL_Vertex)) == 0;
}

} // namespace Engine
