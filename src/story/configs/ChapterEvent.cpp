/*
 * Builds the translated name and the growing description of a chapter event, and records which
 * actions lengthen that description.
 */
#include "story/configs/ChapterEvent.h"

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
    // Progress 0 gives one key, and 2 gives three if there are as many. A negative progress counts
    // as 0, and no keys give an empty text.
    auto count = std::min(_descriptionKeyes.size(), static_cast<std::size_t>(std::max(progress, 0)) + 1);
    for (std::size_t i = 0; i < count; ++i)
        text += (i ? " " : "") + Localization::Translate(_descriptionKeyes[i]);
    return text;
}

bool ChapterEvent::CanSetUpdateStoryForDescription() const {
    // The first key needs no update, so three keys allow two. The cast comes before the
    // subtraction because an unsigned 0 - 1 would wrap.
    return _actionDescriptionUpdateCount < static_cast<int>(_descriptionKeyes.size()) - 1;
}

void ChapterEvent::UpdateDesctiptionActionList(int actionIndex) {
    // A repeated index isn't added, so the count is that of different actions.
    if (std::ranges::find(_actionDescriptionUpdate, actionIndex) == _actionDescriptionUpdate.end())
        _actionDescriptionUpdate.push_back(actionIndex);
    _actionDescriptionUpdateCount = static_cast<int>(_actionDescriptionUpdate.size());
}

void ChapterEvent::OnDescriptionKeyesChanged() {
    if (!_descriptionKeyes.empty() && _descriptionKeyes.back().empty())
        _descriptionKeyes.back() = _CHAPTER_EVENT_KEY_EXAMPLE;
}

} // namespace Quillmere
