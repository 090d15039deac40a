/*
 * Draws a torn piece as three fans, from back to front: a shadow, a rim of paper and the picture
 * itself.
 */
#include "minigames/puzzle/PicturePiece.h"

#include "engine/render/Outline.h"
#include "engine/render/Painter.h"

#include <numeric>

namespace Quillmere {

void PicturePiece::Draw(Painter& painter) {
    // Fewer than three corners enclose no area, and none at all would make the mean below divide
    // by zero.
    if (outline.size() < 3 || !sprite) return;
    constexpr float rim = 5;
    constexpr Vector2 shadow{0, -9};
    constexpr Color paper{1, 0.965f, 0.89f, 1}, dark{0.08f, 0.11f, 0.2f, 0.35f};
    Vector2 middle =
        std::accumulate(outline.begin(), outline.end(), Vector2{}) / static_cast<float>(outline.size());
    std::vector<Vector2> parts{middle}, picture;
    parts.insert(parts.end(), outline.begin(), outline.end());
    // The first corner comes again to close the fan.
    parts.push_back(outline.front());
    // Moves the origin to the picture's middle: at a size of 820, the fraction (0.75, 0.5) becomes
    // (205, 0).
    for (Vector2 part : parts) picture.push_back((part - Vector2{0.5f, 0.5f}) * pictureSize);

    // The middle is no part of the edge, so it is left out of the widening and put back in front.
    std::vector<Vector2> border = Widened(std::span(picture).subspan(1), rim), below;
    border.insert(border.begin(), picture.front());
    for (Vector2 point : border) below.push_back(point + shadow);
    painter.SoftFan(Textures::White(), below, parts, color * dark);
    painter.SoftFan(Textures::White(), border, parts, color * paper);
    painter.SoftFan(Textures::Of(*sprite), picture, parts, color);
}

} // namespace Quillmere
