/*
 * Picks the goals marked as used, keeping their order and sharing the same objects.
 */
#include "story/configs/ChapterEventsConfig.h"

#include <algorithm>

namespace Quillmere {

ChapterGoals ChapterEventsConfig::ChapterEvents() const {
    ChapterGoals used;
    std::ranges::copy_if(_events, std::back_inserter(used), [](auto& goal) { return goal->_used; });
    return used;
}

} // namespace Quillmere
