#pragma once

#include "core/Quillmere.h"
#include "engine/data/ValueType.h"
#include "engine/render/Sprite.h"

namespace Quillmere {

// A goal of a chapter. Its text grows as the story advances.
struct ChapterEvent : Record {
    Shared<Sprite> _eventImage;
    std::string _eventNameKey = "chapter_event_name_x_y_001";
    std::vector<std::string> _descriptionKeyes; // in the order in which they are revealed
    int _id = -1;
    std::string _guid;  // what tells goals apart
    bool _used = false; // by a task
    int _actionDescriptionUpdateCount = 0;
    std::vector<int> _actionDescriptionUpdate;

    static void Describe(TypeBuilder& type);
    std::string EventName() const;
    std::string GetDescription(int progress) const; // one text more than `progress`
};

} // namespace Quillmere
