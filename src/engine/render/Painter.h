#pragma once

#include "engine/data/Geometry.h"
#include "engine/render/Textures.h"

#include <span>
#include <vector>

struct SDL_Vertex;

namespace Engine {

// Coloured triangles of a graphic, in its own units.
struct Mesh {
    struct Vertex {
        Vector2 position;
        Color color;
    };
    std::vector<Vertex> vertices;
    std::vector<int> indices;

    void Clear() { vertices.clear(), indices.clear(); }
    void Triangle(Vector2 a, Vector2 b, Vector2 c, Color color);
};

// Collects the triangles of a frame and hands them on with as few switches as their order allows.
class Painter {
public:
    void Begin();
    void Finish();

    // For what is drawn next: own units to pixels, transparency, and the pixels it may touch.
    void SetPlace(const Matrix& toScreen, float alpha, const Rect* clip);
    const Matrix& Place() const { return _place; }

    void Quad(const Region& region, const Rect& area, Color color);
    // The part is in fractions of the region, y up.
    void Quad(const Region& region, const Rect& area, const Rect& part, Color color);
    void Fan(const Region& region, std::span<const Vector2> points, std::span<const Vector2> parts,
             Color color);
    void Triangles(const Mesh& mesh);

private:
    void Use(SDL_Texture* texture);
    void Flush();
    void Vertex(Vector2 position, Color color, Vector2 part);

    Matrix _place;
    float _alpha = 1;
    Rect _clip;
    bool _clipped = false;
    SDL_Texture* _texture = nullptr;
    std::vector<SDL_Vertex> _vertices;
    std::vector<int> _indices;
};

} // namespace Engine
