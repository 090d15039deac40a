/*
 * Fits a smooth curve of cubic pieces through points and evaluates it. Fit solves a three-diagonal
 * system for the slope at each point and turns the slopes into two coefficients per piece, which
 * Eval then blends with the straight line between the neighbours. FitParametric does this twice,
 * for x and for y, over the distance along the points. Fit needs at least two points with strictly
 * ascending x, since it divides by the width of each piece.
 */
#include "level/CubicSpline.h"

#include "level/TriDiagonalMatrixF.h"

#include <cmath>
#include <limits>
#include <stdexcept>

namespace Quillmere {

static void NormalizeVector(float& dx, float& dy) {
    // No number in either part makes both so, which Fit later reads as a free end.
    if (std::isnan(dx) || std::isnan(dy)) {
        dx = dy = std::numeric_limits<float>::quiet_NaN();
        return;
    }
    float length = std::hypot(dx, dy);
    if (length <= std::numeric_limits<float>::denorm_min())
        throw std::invalid_argument("The input vector is too small to be normalized.");
    dx /= length;
    dy /= length;
}

// One row for each point: the slopes there must let the pieces meet without a bend.
void CubicSpline::Fit(const std::vector<float>& x, const std::vector<float>& y, float startSlope,
                      float endSlope) {
    if (std::isinf(startSlope) || std::isinf(endSlope))
        throw std::invalid_argument("startSlope and endSlope cannot be infinity.");
    xOrig = x;
    yOrig = y;
    _lastIndex = 0;
    std::size_t n = x.size(), last = n - 1;
    TriDiagonalMatrixF m(static_cast<int>(n));
    std::vector<float> r(n);
    auto slopeTerm = [&](std::size_t i) { // of the piece that ends at i
        float dx = x[i] - x[i - 1];
        return 3 * (y[i] - y[i - 1]) / (dx * dx);
    };
    // A free end gets the row of zero curvature; a given slope is simply fixed by a row with a
    // single 1.
    if (std::isnan(startSlope)) {
        m.C[0] = 1 / (x[1] - x[0]);
        m.B[0] = 2 * m.C[0];
        r[0] = slopeTerm(1);
    } else {
        m.B[0] = 1;
        r[0] = startSlope;
    }
    for (std::size_t i = 1; i < last; ++i) {
        m.A[i] = 1 / (x[i] - x[i - 1]);
        m.C[i] = 1 / (x[i + 1] - x[i]);
        m.B[i] = 2 * (m.A[i] + m.C[i]);
        r[i] = slopeTerm(i) + slopeTerm(i + 1);
    }
    if (std::isnan(endSlope)) {
        m.A[last] = 1 / (x[last] - x[last - 1]);
        m.B[last] = 2 * m.A[last];
        r[last] = slopeTerm(last);
    } else {
        m.B[last] = 1;
        r[last] = endSlope;
    }
    // For the points (0,0), (1,1), (2,0) with free ends the slopes come out as 1.5, 0 and -1.5.
    // The first piece then has a = 0.5 and b = 1, and at x = 0.5 Eval gives 0.5 + 0.25 * (0.25 +
    // 0.5) = 0.6875.
    std::vector<float> k = m.Solve(r);
    a.resize(last);
    b.resize(last);
    for (std::size_t i = 1; i < n; ++i) {
        float dx = x[i] - x[i - 1], dy = y[i] - y[i - 1];
        a[i - 1] = k[i - 1] * dx - dy;
        b[i - 1] = -k[i] * dx + dy;
    }
}

// The index only moves forward and stops at the last piece, so an x beyond the last point
// continues that piece. An x equal to an inner point stays in the piece that ends there.
std::size_t CubicSpline::GetNextXIndex(float x) {
    if (x < xOrig[_lastIndex]) throw std::invalid_argument("The X values to evaluate must be sorted.");
    while (_lastIndex + 2 < xOrig.size() && x > xOrig[_lastIndex + 1]) ++_lastIndex;
    return _lastIndex;
}

std::vector<float> CubicSpline::Eval(const std::vector<float>& x) {
    if (xOrig.empty()) throw std::logic_error("Fit must be called before you can evaluate.");
    _lastIndex = 0;
    std::vector<float> y;
    for (float one : x) {
        std::size_t j = GetNextXIndex(one);
        float t = (one - xOrig[j]) / (xOrig[j + 1] - xOrig[j]);
        y.push_back((1 - t) * yOrig[j] + t * yOrig[j + 1] + t * (1 - t) * (a[j] * (1 - t) + b[j] * t));
    }
    return y;
}

// Running both coordinates over the distance lets the curve turn back or cross itself.
// Neighbouring points must differ, and nOutputPoints must be at least 2. For (0,0), (3,4), (3,10)
// the distances are 0, 5 and 11, so 12 output points lie 1 apart.
void CubicSpline::FitParametric(const std::vector<float>& x, const std::vector<float>& y, int nOutputPoints,
                                std::vector<float>& xs, std::vector<float>& ys, float firstDx, float firstDy,
                                float lastDx, float lastDy) {
    std::vector<float> way(x.size()); // along the points, from the first one
    for (std::size_t i = 1; i < x.size(); ++i)
        way[i] = way[i - 1] + std::hypot(x[i] - x[i - 1], y[i] - y[i - 1]);
    float step = way.back() / static_cast<float>(nOutputPoints - 1);
    std::vector<float> at;
    for (int i = 0; i < nOutputPoints; ++i) at.push_back(static_cast<float>(i) * step);
    NormalizeVector(firstDx, firstDy);
    NormalizeVector(lastDx, lastDy);
    CubicSpline spline;
    spline.Fit(way, x, firstDx / step, lastDx / step);
    xs = spline.Eval(at);
    spline.Fit(way, y, firstDy / step, lastDy / step);
    ys = spline.Eval(at);
}

} // namespace Quillmere
