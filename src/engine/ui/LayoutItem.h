#pragma once

#include "engine/objects/Object.h"

namespace Engine {

// What an object asks of the layout above it. Negative values leave the matter to what it holds.
class LayoutItem : public Component {
public:
    bool ignored = false;      // keeps its own place
    Vector2 preferred{-1, -1}; // size
    Vector2 flexible{0, 0};    // share of what is left over

    static void Describe(TypeBuilder& type);

    // Of any object: as it says itself, else what its text, picture or layout needs, else its size.
    static Vector2 PreferredSize(const Object& object);
    static Vector2 Flexible(const Object& object);
    static bool TakesPart(const Object& object);
};

// What can tell its own size: layouts and fitters.
struct IMeasured {
    virtual ~IMeasured() = default;
    virtual Vector2 Measure() const = 0;
};

} // namespace Engine
