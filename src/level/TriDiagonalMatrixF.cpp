/*
 * Stores a matrix as three lists, one a diagonal, and solves it in one sweep down and one back up.
 * A[0] and the last C lie outside the matrix and don't change the solution.
 */
#include "level/TriDiagonalMatrixF.h"

#include <fmt/format.h>

#include <stdexcept>

namespace Quillmere {

TriDiagonalMatrixF::TriDiagonalMatrixF(int n)
    : A(static_cast<std::size_t>(n)), B(static_cast<std::size_t>(n)), C(static_cast<std::size_t>(n)) {}

float TriDiagonalMatrixF::operator()(int row, int col) const {
    auto i = static_cast<std::size_t>(row);
    if (col == row - 1) return A.at(i);
    if (col == row) return B.at(i);
    return col == row + 1 ? C.at(i) : 0;
}

std::vector<float> TriDiagonalMatrixF::Solve(const std::vector<float>& d) const {
    std::size_t n = A.size();
    if (d.size() != n) throw std::invalid_argument("The input d is not the same size as this matrix.");
    std::vector<float> above(n), x(n);
    // Each row is rid of its left value with the help of the row above. Rows are never swapped, so
    // no divisor may become 0.
    for (std::size_t i = 0; i < n; ++i) {
        float divisor = i ? B[i] - above[i - 1] * A[i] : B[i];
        above[i] = C[i] / divisor;
        x[i] = (d[i] - (i ? x[i - 1] * A[i] : 0)) / divisor;
    }
    // With n = 0 the start wraps to the largest size_t, and n > 1 ends the loop before x is
    // touched.
    for (std::size_t i = n - 1; i-- > 0 && n > 1;) x[i] -= above[i] * x[i + 1];
    return x;
}

std::string TriDiagonalMatrixF::ToDisplayString() const {
    if (A.empty()) return "0x0 Matrix";
    std::string text;
    for (int row = 0; row < N(); ++row) {
        for (int col = 0; col < N(); ++col) text += fmt::format("{:8.3f}", (*this)(row, col));
        text += '\n';
    }
    return text;
}

} // namespace Quillmere
