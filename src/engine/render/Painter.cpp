#include "engine/render/Painter.h"

#include "engine/render/Renderer.h"

#include <SDL.h>

#include <algorithm>

namespace Engine {

void Mesh::Triangle(Vector2 a, Vector2 b, Vector2 c, Color color) {
    int first = static_cast<int>(vertices.size());
    for (Vector2 point : {a, b, c}) vertices.push_back({point, color});
    for (int i = 0; i < 3; ++i) indices.push_back(first + i);
}

void Painter::Begin() {
    _texture = nullptr;
    _clipped = false;
    SDL_RenderSetClipRect(Renderer::Target(), nullptr);
}

void Painter::Finish() {
    Flush();
    SDL_RenderSetClipRect(Renderer::Target(), nullptr);
}

void Painter::SetPlace(const Matrix& toScreen, float alpha, const Rect* clip) {
    _place = toScreen;
    _alpha = alpha;
    if (_clipped == (clip != nullptr) && (!clip || *clip == _clip)) return;
    Flush();
    _clipped = clip;
    if (!clip) {
        SDL_RenderSetClipRect(Renderer::Target(), nullptr);
        return;
    }
    _clip = *clip;
    int x = static_cast<int>(std::floor(clip->min.x)), y = static_cast<int>(std::floor(clip->min.y));
    SDL_Rect pixels{x, y, std::max(static_cast<int>(std::ceil(clip->max.x)) - x, 0),
                    std::max(static_cast<int>(std::ceil(clip->max.y)) - y, 0)};
    SDL_RenderSetClipRect(Renderer::Target(), &pixels);
}

void Painter::Use(SDL_Texture* texture) {
    if (texture == _texture) return;
    Flush();
    _texture = texture;
}

void Painter::Flush() {
    if (!_indices.empty())
        SDL_RenderGeometry(Renderer::Target(), _texture, _vertices.data(), static_cast<int>(_vertices.size()),
                           _indices.data(), static_cast<int>(_indices.size()));
    _vertices.clear();
    _indices.clear();
}

void Painter::Vertex(Vector2 position, Color color, Vector2 part) {
    Vector2 pixel = _place.Apply(position);
    float alpha = std::clamp(color.a * _alpha, 0.0f, 1.0f) * 255;
    auto channel = [&](float value) {
        return static_cast<Uint8>(std::clamp(value, 0.0f, 1.0f) * alpha + 0.5f);
    };
    _vertices.push_back(
        {{pixel.x, pixel.y},
         {channel(color.r), channel(color.g), channel(color.b), static_cast<Uint8>(alpha + 0.5f)},
         {part.x, part.y}});
}

void Painter::Quad(const Region& region, const Rect& area, Color color) {
    Quad(region, area, {{0, 0}, {1, 1}}, color);
}

void Painter::Quad(const Region& region, const Rect& area, const Rect& part, Color color) {
    Use(region.texture);
    int first = static_cast<int>(_vertices.size());
    Vector2 size = region.part.Size();
    auto corner = [&](float x, float y, float u, float v) {
        Vertex({x, y}, color, region.part.min + Vector2{u, 1 - v} * size);
    };
    corner(area.min.x, area.min.y, part.min.x, part.min.y);
    corner(area.max.x, area.min.y, part.max.x, part.min.y);
    corner(area.max.x, area.max.y, part.max.x, part.max.y);
    corner(area.min.x, area.max.y, part.min.x, part.max.y);
    for (int i : {0, 1, 2, 0, 2, 3}) _indices.push_back(first + i);
}

void Painter::Fan(const Region& region, std::span<const Vector2> points, std::span<const Vector2> parts,
                  Color color) {
    Use(region.texture);
    int first = static_cast<int>(_vertices.size());
    for (std::size_t i = 0; i < points.size(); ++i)
        Vertex(points[i], color, region.part.min + Vector2{parts[i].x, 1 - parts[i].y} * region.part.Size());
    for (int i = 2; i < static_cast<int>(points.size()); ++i)
        for (int corner : {0, i - 1, i}) _indices.push_back(first + corner);
}

void Painter::Triangles(const Mesh& mesh) {
    Region white = Textures::White();
    Use(white.texture);
    int first = static_cast<int>(_vertices.size());
    for (const auto& vertex : mesh.vertices) Vertex(vertex.position, vertex.color, white.part.min);
    for (int index : mesh.indices) _indices.push_back(first + index);
}

} // namespace Engine
