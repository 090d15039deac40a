/*
 * Turns a list of points into a triangle mesh: two triangles for each stretch, a half circle at
 * both ends and a filler at the bends. SetPoints stores the points, smooths them if asked and
 * marks the graphic as changed; BuildMesh works from the stored list alone. With fewer than two
 * points nothing is drawn.
 */
#include "level/UILine.h"

#include "core/Vector2Extension.h"
#include "level/CubicSpline.h"

#include <algorithm>
#include <limits>
#include <numbers>

namespace Quillmere {

using V = Vector2Extension;

void UILine::Describe(TypeBuilder& type) {
    FIELDS(type.Base<MeshGraphic>(), UILine, thickness, lineRoundness, cubicSpline, cubicSplinePoints);
}

void UILine::SetPoints(const std::vector<Vector2>& points) {
    linePoints.clear();
    // A repeated point has no direction to draw along, so equal neighbours are stored once.
    for (Vector2 point : points)
        if (linePoints.empty() || linePoints.back() != point) linePoints.push_back(point);
    if (cubicSpline && linePoints.size() >= 3) Smooth();
    SetChanged();
}

void UILine::Smooth() {
    // The member itself is raised, so a long line leaves later ones with the higher count too.
    cubicSplinePoints = std::max(cubicSplinePoints, static_cast<int>(linePoints.size()));
    std::vector<float> x, y, xs, ys;
    for (Vector2 point : linePoints) {
        x.push_back(point.x);
        y.push_back(point.y);
    }
    constexpr float free = std::numeric_limits<float>::quiet_NaN();
    CubicSpline::FitParametric(x, y, cubicSplinePoints, xs, ys, free, free, free, free);
    linePoints.clear();
    for (std::size_t i = 0; i < xs.size(); ++i) linePoints.push_back({xs[i], ys[i]});
}

void UILine::BuildMesh(Mesh& mesh) {
    std::size_t count = linePoints.size();
    if (count < 2) return;
    PopulateCircle(mesh, linePoints[0], linePoints[0] - linePoints[1], 180);
    Vector2 before;
    for (std::size_t i = 1; i < count; ++i) {
        Vector2 from = linePoints[i - 1], to = linePoints[i];
        if (from == to) continue;
        Vector2 way = V::Normalize(to - from), side = V::Normalize(V::Rotate(way, -90)) * thickness;
        mesh.Triangle(from + side, from - side, to - side, color);
        mesh.Triangle(from + side, to - side, to + side, color);
        if (i > 1) PopulateJoint(mesh, from, before, way);
        before = way;
    }
    PopulateCircle(mesh, linePoints[count - 1], linePoints[count - 1] - linePoints[count - 2], 180);
}

// Fills the open side of a bend.
void UILine::PopulateJoint(Mesh& mesh, Vector2 joint, Vector2 before, Vector2 after) const {
    // Signed turn in radians: from (1, 0) to (0, 1) the cross product is 1 and the dot product 0,
    // which gives pi / 2. The gap opens on the side away from the turn, hence the opposite sign of
    // outer.
    float angle =
        std::atan2(before.x * after.y - before.y * after.x, before.x * after.x + before.y * after.y);
    if (angle == 0) return;
    float outer = angle > 0 ? -90.f : 90.f;
    Vector2 first = V::Rotate(before, outer) * thickness, second = V::Rotate(after, outer) * thickness;
    if (cubicSpline) return mesh.Triangle(joint, joint + first, joint + second, color);
    PopulateCircle(mesh, joint, (first + second) / 2, angle * 180 / std::numbers::pi_v<float>);
}

void UILine::PopulateCircle(Mesh& mesh, Vector2 centre, Vector2 direction, float angle) const {
    if (lineRoundness <= 0) return;
    Vector2 start = V::Normalize(V::Rotate(direction, angle / 2)), edge = start;
    float step = angle / static_cast<float>(lineRoundness);
    // Each edge is turned from start, not from the one before, so rounding errors don't add up. A
    // cap of 180 degrees with 12 triangles goes in steps of 15, from 90 on one side of direction
    // to 90 on the other.
    for (int k = 1; k <= lineRoundness; ++k) {
        Vector2 next = V::Normalize(V::Rotate(start, -static_cast<float>(k) * step));
        mesh.Triangle(centre, centre + edge * thickness, centre + next * thickness, color);
        edge = next;
    }
}

} // namespace Quillmere
