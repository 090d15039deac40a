/*
 * Small value types for plane geometry and colour. Vector2, Color and Rect compare by exact float
 * equality, Rect builds on the componentwise arithmetic of Vector2, and blending a Color uses the
 * Lerp for floats on each channel.
 */
#pragma once

#include <algorithm>
#include <cmath>

namespace Engine {

struct Vector2 {
    float x = 0, y = 0;

    friend Vector2 operator+(Vector2 a, Vector2 b) { return {a.x + b.x, a.y + b.y}; }
    friend Vector2 operator-(Vector2 a, Vector2 b) { return {a.x - b.x, a.y - b.y}; }
    friend Vector2 operator-(Vector2 a) { return {-a.x, -a.y}; }
    friend Vector2 operator*(Vector2 a, float f) { return {a.x * f, a.y * f}; }
    friend Vector2 operator*(Vector2 a, Vector2 b) { return {a.x * b.x, a.y * b.y}; }
    friend Vector2 operator/(Vector2 a, float f) { return {a.x / f, a.y / f}; }
    Vector2& operator+=(Vector2 b) { return *this = *this + b; }
    friend bool operator==(Vector2, Vector2) = default;

    float Length() const { return std::hypot(x, y); }
};

inline float Distance(Vector2 a, Vector2 b) { return (a - b).Length(); }
// t is not held to the range 0 to 1: Lerp(2, 6, 1.5) gives 8. A caller that must not overshoot
// clamps t first.
inline float Lerp(float a, float b, float t) { return a + (b - a) * t; }
inline Vector2 Lerp(Vector2 a, Vector2 b, float t) { return a + (b - a) * t; }

// Channels from 0 to 1, alpha not multiplied in.
struct Color {
    float r = 1, g = 1, b = 1, a = 1;

    friend Color operator*(Color p, Color q) { return {p.r * q.r, p.g * q.g, p.b * q.b, p.a * q.a}; }
    friend bool operator==(Color, Color) = default;

    Color WithAlpha(float alpha) const { return {r, g, b, alpha}; }
};

inline Color Lerp(Color a, Color b, float t) {
    return {Lerp(a.r, b.r, t), Lerp(a.g, b.g, t), Lerp(a.b, b.b, t), Lerp(a.a, b.a, t)};
}

// An upright rectangle; y points up, so min is the lower left corner.
struct Rect {
    Vector2 min, max;

    Vector2 Size() const { return max - min; }
    Vector2 Centre() const { return (min + max) / 2; }
    bool Contains(Vector2 p) const { return p.x >= min.x && p.x <= max.x && p.y >= min.y && p.y <= max.y; }
    // Edges that merely touch do not count, unlike in Contains: the x ranges 0 to 1 and 1 to 2 do
    // not meet, though both contain x = 1.
    bool Meets(const Rect& r) const {
        return min.x < r.max.x && r.min.x < max.x && min.y < r.max.y && r.min.y < max.y;
    }
    // A default Rect is the point (0, 0) and would stretch the result to the origin, so a union
    // starts from a real rectangle.
    Rect With(const Rect& r) const {
        return {{std::min(min.x, r.min.x), std::min(min.y, r.min.y)},
                {std::max(max.x, r.max.x), std::max(max.y, r.max.y)}};
    }
    friend bool operator==(Rect, Rect) = default;
};

// Scale, rotation and shift of the plane.
struct Matrix {
    // The x axis lands on (a, b), the y axis on (c, d), and (tx, ty) is added last.
    float a = 1, b = 0, c = 0, d = 1, tx = 0, ty = 0;

    static Matrix Place(Vector2 position, float degrees, Vector2 scale);
    Vector2 Apply(Vector2 p) const { return {a * p.x + c * p.y + tx, b * p.x + d * p.y + ty}; }
    // First the inner one, then this.
    friend Matrix operator*(const Matrix& outer, const Matrix& inner);
    bool Invertible() const { return a * d != b * c; }
    Matrix Inverse() const;
    // Lengths of the two transformed axes, so a mirroring is lost: a = -2 with b = 0 gives 2.
    Vector2 Scale() const { return {std::hypot(a, b), std::hypot(c, d)}; }
    float Degrees() const;
};

} // namespace Engine
