#include "engine/render/Outline.h"

#include <algorithm>

namespace Engine {

std::vector<Vector2> Widened(std::span<const Vector2> outline, float by) {
    auto outwards = [&](std::size_t from) { // of the edge that begins there
        Vector2 edge = outline[from + 1] - outline[from];
        return Vector2{edge.y, -edge.x} / std::max(edge.Length(), 0.001f);
    };
    std::vector<Vector2> wide;
    std::size_t edges = outline.size() - 1;
    for (std::size_t i = 0; i <= edges; ++i) {
        Vector2 before = outwards((i + edges - 1) % edges), after = outwards(i % edges);
        float corner = 1 + before.x * after.x + before.y * after.y; // less the sharper it is
        wide.push_back(outline[i] + (before + after) * (by / std::max(corner, 0.5f)));
    }
    return wide;
}

} // namespace Engine
