#include "story/configs/ChapterEventsConfig.h"

namespace Quillmere {

ChapterGoals ChapterEventsConfig::ChapterEvents() const {
    ChapterGoals used;
    std::ranges::copy_if(_events, std::back_inserter(used), [](auto& goal) { return goal->_used; });
    return used;
}

} // namespace Quillmere
