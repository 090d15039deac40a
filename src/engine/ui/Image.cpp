/*
 * Picks a source, a bitmap before a sprite before plain white, and one of four ways to draw it
 * into its area. A sprite with edges is cut into nine parts, and its fill shortens the bar;
 * without edges the fill cuts the picture. A clockwise fill goes before both and ignores edges.
 * Fields are read at each drawing, so nothing is kept between frames.
 */
#include "engine/ui/Image.h"

#include "engine/render/Painter.h"

#include <algorithm>
#include <array>
#include <numbers>

namespace Engine {

void Image::Describe(TypeBuilder& type) {
    type.Base<Graphic>()
        .Field("sprite", &Image::sprite)
        .Field("keepAspect", &Image::keepAspect)
        .Field("grey", &Image::grey)
        .Field("fill", &Image::fill)
        .Field("amount", &Image::amount);
}

Rect Image::Area() const {
    if (!Host().IsRect()) {
        // In the world the sprite's own size counts, centred on the object. Without a sprite the
        // area is empty.
        Vector2 half = sprite ? sprite->Size() / (2 * Transform::UnitsPerWorldUnit) : Vector2{};
        return {-half, half};
    }
    Rect area = Host().LocalRect();
    if (!keepAspect || !sprite) return area;
    Vector2 room = area.Size(), size = sprite->Size();
    // The smaller factor keeps the whole sprite inside: 200 by 100 in a room of 300 by 300 grows
    // by 1.5 to 300 by 150. The half is taken because it is laid around the centre.
    Vector2 half = size * (std::min(room.x / size.x, room.y / size.y) / 2);
    return {area.Centre() - half, area.Centre() + half};
}

void Image::Draw(Painter& painter) {
    if (color.a <= 0) return;
    Region region = bitmap ? bitmap->Shown() : sprite ? Textures::Of(*sprite, grey) : Textures::White();
    Rect area = Area();
    if (fill == ImageFill::Clockwise)
        DrawAngle(painter, region, area);
    else if (sprite && sprite->Edges().Any())
        DrawSliced(painter, region, area);
    else if (fill != ImageFill::None)
        DrawFilled(painter, region, area);
    else
        painter.Quad(region, area, color);
}

// A bar that fills keeps its round ends, so it is drawn shorter rather than cut.
Rect Image::FilledPart(const Rect& area, Vector2 ends) const {
    float shown = std::clamp(amount, 0.0f, 1.0f);
    // Nothing filled must show nothing, so the least length below does not apply. The empty part
    // makes DrawSliced stop.
    if (fill != ImageFill::None && shown <= 0) return {area.min, area.min};
    Rect part = area;
    Vector2 size = area.Size();
    // Never shorter than both ends together: a bar of 200 with ends of 40 stays 40 long at an
    // amount of 0.05, where 10 would crush them.
    Vector2 length{std::max(size.x * shown, ends.x), std::max(size.y * shown, ends.y)};
    if (fill == ImageFill::Right) part.max.x = area.min.x + length.x;
    if (fill == ImageFill::Left) part.min.x = area.max.x - length.x;
    if (fill == ImageFill::Up) part.max.y = area.min.y + length.y;
    if (fill == ImageFill::Down) part.min.y = area.max.y - length.y;
    return part;
}

// Nine parts: corners keep their size, unless the whole is smaller than they are together.
void Image::DrawSliced(Painter& painter, const Region& region, const Rect& area) {
    Vector2 size = area.Size(), picture = sprite->Size();
    const Border& edges = sprite->Edges();
    // Edges of 20 and 20 in a width of 30 shrink to 0.75. The floor of 1 avoids dividing by zero
    // when there are none.
    float shrinkX = std::min(1.0f, size.x / std::max(edges.left + edges.right, 1.0f));
    float shrinkY = std::min(1.0f, size.y / std::max(edges.bottom + edges.top, 1.0f));
    // One factor for both directions, so that round corners stay round. It comes from the full
    // area, so corners do not change while the bar fills.
    float shrink = std::min(shrinkX, shrinkY);
    Rect part = FilledPart(area, Vector2{edges.left + edges.right, edges.bottom + edges.top} * shrink);
    if (part.Size().x <= 0) return;
    // Four cuts each way bound the three strips, on the screen in x and y and in the picture, as
    // fractions, in u and v. The same index must mean the same cut in both. Only the screen cuts
    // shrink.
    float x[] = {part.min.x, part.min.x + edges.left * shrink, part.max.x - edges.right * shrink, part.max.x};
    float y[] = {part.min.y, part.min.y + edges.bottom * shrink, part.max.y - edges.top * shrink, part.max.y};
    float u[] = {0, edges.left / picture.x, 1 - edges.right / picture.x, 1};
    float v[] = {0, edges.bottom / picture.y, 1 - edges.top / picture.y, 1};
    // Strips without extent are left out, such as the middle of a bar at its least length or a
    // side without an edge.
    for (int row = 0; row < 3; ++row)
        for (int column = 0; column < 3; ++column)
            if (x[column + 1] > x[column] && y[row + 1] > y[row])
                painter.Quad(region, {{x[column], y[row]}, {x[column + 1], y[row + 1]}},
                             {{u[column], v[row]}, {u[column + 1], v[row + 1]}}, color);
}

void Image::DrawFilled(Painter& painter, const Region& region, const Rect& area) {
    float shown = std::clamp(amount, 0.0f, 1.0f);
    // The same fractions cut the picture and the area, so what shows is not squeezed. Filling left
    // by 0.25 takes the last quarter of both.
    Rect part{{0, 0}, {1, 1}};
    if (fill == ImageFill::Right)
        part.max.x = shown;
    else if (fill == ImageFill::Left)
        part.min.x = 1 - shown;
    else if (fill == ImageFill::Up)
        part.max.y = shown;
    else
        part.min.y = 1 - shown;
    Vector2 size = area.Size();
    painter.Quad(region, {area.min + part.min * size, area.min + part.max * size}, part, color);
}

// A sector that opens clockwise from the top.
void Image::DrawAngle(Painter& painter, const Region& region, const Rect& area) {
    float end = std::clamp(amount, 0.0f, 1.0f) * 360;
    if (end <= 0) return;
    // Seven is the most it can need: the middle, the top, four corners and the end.
    std::array<Vector2, 7> points{area.Centre()}, parts{Vector2{0.5f, 0.5f}}; // the middle, and the edge
    std::size_t count = 1;
    auto add = [&](float degrees) {
        float radians = degrees * std::numbers::pi_v<float> / 180;
        Vector2 direction{std::sin(radians), std::cos(radians)};
        // Dividing by the longer side pushes the point out from the circle to the edge of a
        // square: 45 degrees gives 0.5, 0.5, the very corner. Scaled by the area's size, it then
        // lies on the rectangle's edge.
        Vector2 edge = direction / std::max(std::abs(direction.x), std::abs(direction.y)) * 0.5f;
        points[count] = area.Centre() + edge * area.Size();
        parts[count++] = Vector2{0.5f, 0.5f} + edge;
    };
    add(0);
    // Corners passed on the way need points of their own, or the fan would cut them off. At an
    // amount of 0.5 the end is 180, so 45 and 135 are added. A corner that is the end itself is
    // left to the last point.
    for (float corner : {45.0f, 135.0f, 225.0f, 315.0f})
        if (corner < end) add(corner);
    add(end);
    painter.Fan(region, {points.data(), count}, {parts.data(), count}, color);
}

} // namespace Engine
