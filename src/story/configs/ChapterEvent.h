#pragma once

#include "core/Guid.h"
#include "core/Quillmere.h"
#include "engine/data/ValueType.h"
#include "engine/render/Sprite.h"

namespace Quillmere {

// A goal of a chapter. Its text grows as the story advances.
struct ChapterEvent : Record {
    static constexpr const char* _CHAPTER_EVENT_KEY_EXAMPLE = "chapter_event_x_y_001";
    static constexpr const char* _CHAPTER_EVENT_NAME_KEY_EXAMPLE = "chapter_event_name_x_y_001";

    Shared<Sprite> _eventImage;
    std::string _eventNameKey = _CHAPTER_EVENT_NAME_KEY_EXAMPLE;
    std::vector<std::string> _descriptionKeyes; // in the order in which they are revealed
    int _id = -1;
    std::string _guid = NewGuid(); // what tells goals apart
    bool _used = false;            // a task achieves it
    int _actionDescriptionUpdateCount = 0;
    std::vector<int> _actionDescriptionUpdate; // the tasks that carry its text on

    static void Describe(TypeBuilder& type);
    std::string EventName() const;
    std::string GetDescription(int progress) const; // one text more than `progress`

    // For editors.
    bool CanSetUpdateStoryForDescription() const;
    void UpdateDesctiptionActionList(int actionIndex);
    void OnDescriptionKeyesChanged();
};

} // namespace Quillmere
