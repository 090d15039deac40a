/*
 * Registers a goal's stored fields and turns its text keys into translated text.
 */
#include "story/ChapterEvent.h"

#include "engine/data/Fields.h"
#include "engine/platform/Localization.h"

#include <algorithm>

namespace Quillmere {

void ChapterEvent::Describe(TypeBuilder& type) {
    FIELDS(type, ChapterEvent, _eventImage, _eventNameKey, _descriptionKeyes, _id, _guid, _used,
           _actionDescriptionUpdateCount, _actionDescriptionUpdate);
}

std::string ChapterEvent::EventName() const { return Localization::Translate(_eventNameKey); }

std::string ChapterEvent::GetDescription(int progress) const {
    std::string text;
    // Negative progress counts as 0, and the list's size caps the count: with three keys, progress
    // 1 joins two texts, progress 9 all three, and an empty list gives an empty string.
    auto count = std::min(_descriptionKeyes.size(), static_cast<std::size_t>(std::max(progress, 0)) + 1);
    for (std::size_t i = 0; i < count; ++i)
        text += (i ? " " : "") + Localization::Translate(_descriptionKeyes[i]);
    return text;
}

} // namespace Quillmere
