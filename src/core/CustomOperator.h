#pragma once

#include <string_view>

namespace Quillmere {

// Comparisons that configurations choose by their sign.
class CustomOperator {
public:
    // Any other sign than "<", "<=", "==", ">", ">=" and "!=" gives false.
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
