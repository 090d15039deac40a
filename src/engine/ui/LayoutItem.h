#pragma once

#include "engine/objects/Object.h"

namespace Engine {

// What an object asks of the layout above it. Negative values leave the matter to what it holds.
class LayoutItem final : public Component {
public:
    bool ignored = false;      // keeps its own place
    Vector2 preferred{-1, -1}; // size
    Vector2 flexible{0, 0};    // share of what is left over, or missing

    static void Describe(TypeBuilder& type);

    struct Wish {
        bool ignored = false;
        Vector2 size, flexible;
        bool wraps = false; // its text also makes do with less width
    };
    // Of any object: as it says itself, else what its layout or text needs, else its size.
    static Wish Of(const Object& object);
};

} // namespace Engine
