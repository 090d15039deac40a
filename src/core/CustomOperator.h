#pragma once

#include <array>
#include <string_view>

namespace Quillmere {

// Comparisons that configurations choose by their sign.
class CustomOperator {
public:
    static constexpr std::array<std::string_view, 6> CustomOperators{"<", "<=", "==", ">", ">=", "!="};

    // Any other sign gives false.
    static bool ResultCompare(std::string_view operatorString, float a, float b) {
        if (operatorString == "<") return a < b;
        if (operatorString == "<=") return a <= b;
        if (operatorString == "==") return a == b;
        if (operatorString == ">") return a > b;
        if (operatorString == ">=") return a >= b;
        return operatorString == "!=" && a != b;
    }
};

} // namespace Quillmere
