/*
 * Replays one frame's triangles to SDL, batch after batch over a cleared background. A batch holds
 * only where it begins, so its end is where the next begins, and batches must stay in the order of
 * their vertices and indices. Neighbours with the same fading go through a Layer, which is put
 * down once with their common alpha.
 */
#include "engine/render/DrawList.h"

#include "engine/render/Layer.h"

#include <algorithm>
#include <cstring>

namespace Engine {

namespace {

void Clip(SDL_Renderer* target, const Rect& clip) {
    // Rounds outwards, so that pixels touched in part still count: 10.2 to 20.5 gives x 10 and
    // width 11. A rectangle turned inside out gets size 0.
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

void DrawList::DrawBatch(SDL_Renderer* target, std::size_t number) const {
    const Batch& batch = batches[number];
    bool last = number + 1 == batches.size();
    std::size_t vertexEnd = last ? vertices.size() : batches[number + 1].vertex;
    std::size_t indexEnd = last ? indices.size() : batches[number + 1].index;
    // Leaves before the addresses below are taken, which may lie past the end for an empty batch.
    if (indexEnd == batch.index) return;
    if (batch.clipped)
        Clip(target, batch.clip);
    else
        SDL_RenderSetClipRect(target, nullptr);
    SDL_RenderGeometry(target, batch.texture, &vertices[batch.vertex],
                       static_cast<int>(vertexEnd - batch.vertex), &indices[batch.index],
                       static_cast<int>(indexEnd - batch.index));
}

Rect DrawList::PixelsOfFading(std::size_t firstBatch) const {
    std::size_t end = firstBatch;
    while (end < batches.size() && batches[end].fading == batches[firstBatch].fading) ++end;
    std::size_t first = batches[firstBatch].vertex,
                last = end < batches.size() ? batches[end].vertex : vertices.size();
    if (first == last) return {};
    Rect pixels{{vertices[first].position.x, vertices[first].position.y},
                {vertices[first].position.x, vertices[first].position.y}};
    for (std::size_t i = first; i < last; ++i) {
        auto [x, y] = vertices[i].position;
        pixels = {{std::min(pixels.min.x, x), std::min(pixels.min.y, y)},
                  {std::max(pixels.max.x, x), std::max(pixels.max.y, y)}};
    }
    return pixels;
}

void DrawList::Draw(SDL_Renderer* target, Layer& layer, SDL_BlendMode mode) const {
    auto channel = [](float value) { return static_cast<Uint8>(value * 255 + 0.5f); };
    SDL_RenderSetClipRect(target, nullptr);
    SDL_SetRenderDrawColor(target, channel(background.r), channel(background.g), channel(background.b), 255);
    SDL_RenderClear(target);
    Fading fading;
    auto change = [&](const Fading& next, std::size_t batch) {
        // Equal neighbours stay in one layer; otherwise the old one is put down before the next
        // begins, so layers never nest. Fading numbers 0, 1, 1, 0 begin one before the second
        // batch and put it before the fourth.
        if (next == fading) return;
        if (fading.number) {
            layer.End(target);
            layer.Put(target, fading.alpha, mode);
        }
        if (next.number) layer.Begin(target, PixelsOfFading(batch));
        fading = next;
    };
    for (std::size_t i = 0; i < batches.size(); ++i) {
        change(batches[i].fading, i);
        DrawBatch(target, i);
    }
    // Puts down a layer still open after the last batch; number 0 keeps it from looking for a
    // batch past the end.
    change({}, batches.size());
    SDL_RenderSetClipRect(target, nullptr);
}

bool operator==(const DrawList& a, const DrawList& b) {
    // SDL_Vertex has no == of its own, so bytes are compared, after the sizes, which keep memcmp
    // within both lists.
    return a.background == b.background && a.batches == b.batches && a.indices == b.indices &&
           a.vertices.size() == b.vertices.size() &&
           std::memcmp(a.vertices.data(), b.vertices.data(), a.vertices.size() * sizeof(SDL_Vertex)) == 0;
}

} // namespace Engine
