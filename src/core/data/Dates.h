#pragma once

#include "core/Quillmere.h"
#include "engine/data/DateTime.h"

#include <charconv>
#include <string>

namespace Quillmere {

// Many records keep a date as the decimal text of its stored number; an empty one is no date.
inline std::string DateText(const DateTime& date) { return std::to_string(date.ToBinary()); }

inline DateTime DateFromText(const std::string& text) {
    std::int64_t stored = 0;
    std::from_chars(text.data(), text.data() + text.size(), stored);
    return DateTime::FromBinary(stored);
}

// 0 stands for now in the records that say so.
inline DateTime DateOrNow(std::int64_t stored) {
    return stored ? DateTime::FromBinary(stored) : DateTime::Now();
}

} // namespace Quillmere
