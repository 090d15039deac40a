/*
 * Builds, joins and inverts flat transforms of four factors and a shift. Place scales first, then
 * turns, then moves.
 */
#include "engine/data/Geometry.h"

#include <numbers>

namespace Engine {

Matrix Matrix::Place(Vector2 position, float degrees, Vector2 scale) {
    if (degrees == 0) return {scale.x, 0, 0, scale.y, position.x, position.y};
    float radians = degrees * std::numbers::pi_v<float> / 180;
    float cosine = std::cos(radians), sine = std::sin(radians);
    return {cosine * scale.x, sine * scale.x, -sine * scale.y, cosine * scale.y, position.x, position.y};
}

Matrix operator*(const Matrix& outer, const Matrix& inner) {
    // The inner matrix acts first, so its shift goes through the whole outer one.
    Vector2 shift = outer.Apply({inner.tx, inner.ty});
    return {outer.a * inner.a + outer.c * inner.b,
            outer.b * inner.a + outer.d * inner.b,
            outer.a * inner.c + outer.c * inner.d,
            outer.b * inner.c + outer.d * inner.d,
            shift.x,
            shift.y};
}

Matrix Matrix::Inverse() const {
    // Must not be 0, so neither scale may be 0.
    float determinant = a * d - b * c;
    Matrix inverse{d / determinant, -b / determinant, -c / determinant, a / determinant, 0, 0};
    // The shift is still 0 here, so Apply only turns and scales: scale 2 with shift 10 gives 0.5
    // and -5.
    Vector2 shift = -inverse.Apply({tx, ty});
    inverse.tx = shift.x;
    inverse.ty = shift.y;
    return inverse;
}

float Matrix::Degrees() const { return std::atan2(b, a) * 180 / std::numbers::pi_v<float>; }

} // namespace Engine
