/*
 * Turns a span of seconds into a short label in the player's language, using only its largest
 * unit.
 */
#include "economy/EnergyPanel.h"

#include "core/GameManager.h"
#include "core/StringParser.h"

#include <fmt/format.h>

namespace Quillmere {

std::string EnergyPanel::GetTimeStringForReward(float t, bool, bool) {
    bool isRussian = GameManager::Instance()->CurrentLanguageType == LanguageTypeEnum::Russian;
    TimeParts time(static_cast<double>(t));
    // Days are folded into hours, and smaller units are dropped: 90000 seconds give 25h, 5400 give
    // 1h.
    if (long hours = time.days * 24 + time.hours; hours > 0)
        return fmt::format("{}{}", hours, isRussian ? "ч" : "h");
    if (time.minutes > 0) return fmt::format("{}{}", time.minutes, isRussian ? "мин" : "min");
    return time.seconds > 0 ? fmt::format("{}{}", time.seconds, isRussian ? "с" : "s") : "";
}

} // namespace Quillmere
