#pragma once

#include "engine/data/Geometry.h"
#include "engine/data/Record.h"

#include <string>

namespace Engine {

class TypeBuilder;

// Edges that keep their size when a picture is stretched.
struct Border {
    float left = 0, bottom = 0, right = 0, top = 0;
    bool Any() const { return left + bottom + right + top > 0; }
};

// A picture, one pixel a canvas unit. It is decoded when it is first drawn.
class Sprite : public Record {
public:
    static void Describe(TypeBuilder& type);
    // "art/icons/coin" is a picture that the build has made; borders stand in "art/borders.json".
    static void AddLoader();

    const std::string& File() const { return _file; }
    Vector2 Size() const { return _size; }
    const Border& Edges() const { return _edges; }

private:
    std::string _file;
    Vector2 _size;
    Border _edges;
};

} // namespace Engine
