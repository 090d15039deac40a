#pragma once

#include <charconv>
#include <optional>
#include <string_view>

namespace Quillmere {

// What an author typed, when all of it is one number.
inline std::optional<int> WholeNumber(std::string_view text) {
    int number = 0;
    auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), number);
    if (error != std::errc() || end != text.data() + text.size()) return {};
    return number;
}

} // namespace Quillmere
