/*
 * Tests a level against a comma-separated text, item by item, until one fits.
 */
#include "core/configs/LevelList.h"

#include "core/Quillmere.h"
#include "engine/data/Log.h"

#include <charconv>
#include <cstdint>

namespace Quillmere {

// Once outer spaces are cut, the whole text must be one number within 16 bits, so "7a" and "40000"
// are refused.
static bool ReadLevel(std::string_view text, std::int16_t& level) {
    while (text.starts_with(' ')) text.remove_prefix(1);
    while (text.ends_with(' ')) text.remove_suffix(1);
    auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), level);
    return error == std::errc() && end == text.data() + text.size();
}

bool IsInLevelList(std::string_view list, int level) {
    while (!list.empty()) {
        auto comma = list.find(',');
        auto item = list.substr(0, comma);
        list = comma == list.npos ? "" : list.substr(comma + 1);
        // Gaps as in "1,,3" are passed over without an error in the log.
        if (item.empty()) continue;
        auto hyphen = item.find('-');
        std::int16_t from = 0, to = 0;
        // A lone "8" is read as both ends, 8 to 8, while "1-5" gives 1 and 5.
        bool fine = ReadLevel(item.substr(0, hyphen), from) &&
                    ReadLevel(hyphen == item.npos ? item : item.substr(hyphen + 1), to);
        if (!fine)
            Log::Error("\"{}\" is neither a level nor a range of levels", item);
        else if (from <= level && level <= to)
            return true;
    }
    return false;
}

} // namespace Quillmere
