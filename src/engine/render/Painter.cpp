#include "engine/render/Painter.h"

#include "engine/render/DrawList.h"
#include "engine/render/Outline.h"

#include <algorithm>

namespace Engine {

void Mesh::Triangle(Vector2 a, Vector2 b, Vector2 c, Color color) {
    int first = static_cast<int>(vertices.size());
    for (Vector2 point : {a, b, c}) vertices.push_back({point, color});
    for (int i = 0; i < 3; ++i) indices.push_back(first + i);
}

void Painter::SetPlace(const Matrix& toScreen, float alpha, const Rect* clip) {
    _place = toScreen;
    _alpha = _fadingNumber ? alpha / _fading : alpha;
    _clipped = clip;
    _clip = clip ? *clip : Rect();
}

void Painter::FadeTogether(int number, float alpha) {
    _fadingNumber = _hasLayer ? number : 0;
    _fading = alpha;
}

int Painter::Use(SDL_Texture* texture) {
    DrawList::Fading fading;
    if (_fadingNumber) fading = {_fadingNumber, _fading};
    DrawList::Batch next{texture, _clipped, _clip, fading, _list.vertices.size(), _list.indices.size()};
    if (!_list.batches.empty()) {
        const auto& last = _list.batches.back();
        if (last.texture == texture && last.clipped == _clipped && last.clip == _clip &&
            last.fading == fading)
            return static_cast<int>(next.vertex - last.vertex);
    }
    _list.batches.push_back(next);
    return 0;
}

void Painter::Vertex(Vector2 position, Color color, Vector2 part) {
    Vector2 pixel = _place.Apply(position);
    float alpha = std::clamp(color.a * _alpha, 0.0f, 1.0f) * 255, strength = _multiplies ? alpha : 255;
    auto channel = [&](float value) {
        return static_cast<Uint8>(std::clamp(value, 0.0f, 1.0f) * strength + 0.5f);
    };
    _list.vertices.push_back(
        {{pixel.x, pixel.y},
         {channel(color.r), channel(color.g), channel(color.b), static_cast<Uint8>(alpha + 0.5f)},
         {part.x, part.y}});
}

void Painter::Quad(const Region& region, const Rect& area, Color color) {
    Quad(region, area, {{0, 0}, {1, 1}}, color);
}

void Painter::Quad(const Region& region, const Rect& area, const Rect& part, Color color) {
    int first = Use(region.texture);
    Vector2 size = region.part.Size();
    auto corner = [&](float x, float y, float u, float v) {
        Vertex({x, y}, color, region.part.min + Vector2{u, 1 - v} * size);
    };
    corner(area.min.x, area.min.y, part.min.x, part.min.y);
    corner(area.max.x, area.min.y, part.max.x, part.min.y);
    corner(area.max.x, area.max.y, part.max.x, part.max.y);
    corner(area.min.x, area.max.y, part.min.x, part.max.y);
    for (int i : {0, 1, 2, 0, 2, 3}) _list.indices.push_back(first + i);
}

void Painter::Fan(const Region& region, std::span<const Vector2> points, std::span<const Vector2> parts,
                  Color color) {
    int first = Use(region.texture);
    for (std::size_t i = 0; i < points.size(); ++i)
        Vertex(points[i], color, region.part.min + Vector2{parts[i].x, 1 - parts[i].y} * region.part.Size());
    for (int i = 2; i < static_cast<int>(points.size()); ++i)
        for (int corner : {0, i - 1, i}) _list.indices.push_back(first + corner);
}

void Painter::SoftFan(const Region& region, std::span<const Vector2> points, std::span<const Vector2> parts,
                      Color color) {
    int first = Use(region.texture);
    float half = 0.5f / std::max(_place.Scale().x, 0.001f); // a pixel's
    auto inner = Widened(points.subspan(1), -half), outer = Widened(points.subspan(1), half);
    auto add = [&](Vector2 point, Vector2 part, float alpha) {
        Vertex(point, color * Color{1, 1, 1, alpha},
               region.part.min + Vector2{part.x, 1 - part.y} * region.part.Size());
    };
    add(points[0], parts[0], 1);
    for (std::size_t i = 0; i < inner.size(); ++i) {
        add(inner[i], parts[i + 1], 1);
        add(outer[i], parts[i + 1], 0);
    }
    for (int in = 3; in < 2 * static_cast<int>(points.size()) - 1; in += 2)
        for (int corner : {0, in - 2, in, in - 2, in - 1, in + 1, in - 2, in + 1, in})
            _list.indices.push_back(first + corner);
}

void Painter::Triangles(const Mesh& mesh) {
    Region white = Textures::White();
    int first = Use(white.texture);
    for (const auto& vertex : mesh.vertices) Vertex(vertex.position, vertex.color, white.part.min);
    for (int index : mesh.indices) _list.indices.push_back(first + index);
}

} // namespace Engine
