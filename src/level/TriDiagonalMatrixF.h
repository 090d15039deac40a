#pragma once

#include <string>
#include <vector>

namespace Quillmere {

// A square matrix with values on three diagonals only.
class TriDiagonalMatrixF {
public:
    std::vector<float> A, B, C; // below, on and above the diagonal

    explicit TriDiagonalMatrixF(int n);
    int N() const { return static_cast<int>(A.size()); }
    float operator()(int row, int col) const; // 0 away from the diagonals
    // The x for which the matrix gives d; throws when the sizes differ.
    std::vector<float> Solve(const std::vector<float>& d) const;
    std::string ToDisplayString() const;
};

} // namespace Quillmere
