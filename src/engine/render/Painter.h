#pragma once

#include "engine/data/Geometry.h"
#include "engine/render/Textures.h"

#include <span>
#include <vector>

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

struct DrawList;

// Collects the triangles of a frame, with as few switches as their order allows. None is drawn before the
// frame is whole, so that pictures which it needs can still go to the graphics card.
class Painter {
public:
    Painter(DrawList& list, bool multipliesColours, bool hasLayer)
        : _list(list), _multiplies(multipliesColours), _hasLayer(hasLayer) {}

    // For what is drawn next: own units to pixels, transparency, and the pixels it may touch.
    void SetPlace(const Matrix& toScreen, float alpha, const Rect* clip);
    // What is drawn next fades together with all that has the same number. Where it can't, each fades alone.
    void FadeTogether(int number, float alpha);
    const Matrix& Place() const { return _place; }

    void Quad(const Region& region, const Rect& area, Color color);
    // The part is in fractions of the region, y up.
    void Quad(const Region& region, const Rect& area, const Rect& part, Color color);
    void Fan(const Region& region, std::span<const Vector2> points, std::span<const Vector2> parts,
             Color color);
    // The same for an outline around its first point, counter-clockwise and closed: its rim fades over a
    // pixel.
    void SoftFan(const Region& region, std::span<const Vector2> points, std::span<const Vector2> parts,
                 Color color);
    void Triangles(const Mesh& mesh);

private:
    int Use(SDL_Texture* texture); // gives the number of the next vertex
    void Vertex(Vector2 position, Color color, Vector2 part);

    DrawList& _list;
    Matrix _place;
    float _alpha = 1, _fading = 1;
    int _fadingNumber = 0;
    Rect _clip;
    bool _clipped = false;
    bool _multiplies; // colours by alpha, see Renderer
    bool _hasLayer;
};

} // namespace Engine
