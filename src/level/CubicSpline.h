#pragma once

#include <vector>

namespace Quillmere {

// A smooth curve through given points. A slope that is no number leaves that end free.
class CubicSpline {
public:
    void Fit(const std::vector<float>& x, const std::vector<float>& y, float startSlope, float endSlope);
    std::vector<float> Eval(const std::vector<float>& x); // in ascending order; throws before a fit
    // Through points of a plane, as evenly spaced ones. The tangents give the ends their direction.
    static void FitParametric(const std::vector<float>& x, const std::vector<float>& y, int nOutputPoints,
                              std::vector<float>& xs, std::vector<float>& ys, float firstDx, float firstDy,
                              float lastDx, float lastDy);

private:
    std::size_t GetNextXIndex(float x);

    std::vector<float> a, b, xOrig, yOrig;
    std::size_t _lastIndex = 0;
};

} // namespace Quillmere
