#include "minigames/puzzle/PicturePiece.h"

#include "engine/render/Painter.h"

#include <numeric>

namespace Quillmere {

void PicturePiece::Draw(Painter& painter) {
    if (outline.size() < 3 || !sprite) return;
    constexpr float rim = 7, shadow = 9;
    constexpr Color paper{1, 0.965f, 0.89f, 1}, dark{0.08f, 0.11f, 0.2f, 0.35f};
    Vector2 middle =
        std::accumulate(outline.begin(), outline.end(), Vector2{}) / static_cast<float>(outline.size());
    std::vector<Vector2> parts{middle};
    parts.insert(parts.end(), outline.begin(), outline.end());
    parts.push_back(outline.front());

    std::vector<Vector2> picture, border, below;
    Vector2 heart = (middle - Vector2{0.5f, 0.5f}) * pictureSize;
    for (Vector2 part : parts) {
        Vector2 point = (part - Vector2{0.5f, 0.5f}) * pictureSize, way = point - heart;
        float length = way.Length();
        picture.push_back(point);
        border.push_back(length > 0 ? point + way * (rim / length) : point);
        below.push_back(border.back() - Vector2{0, shadow});
    }
    painter.SoftFan(Textures::White(), below, parts, color * dark);
    painter.SoftFan(Textures::White(), border, parts, color * paper);
    painter.SoftFan(Textures::Of(*sprite), picture, parts, color);
}

} // namespace Quillmere
