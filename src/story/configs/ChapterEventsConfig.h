#pragma once

#include "story/configs/ChapterEvent.h"

namespace Quillmere {

using ChapterGoals = std::vector<Shared<ChapterEvent>>;

// The goals of a chapter.
struct ChapterEventsConfig : Record {
    ChapterGoals _events;

    static void Describe(TypeBuilder& type) { FIELDS(type, ChapterEventsConfig, _events); }
    ChapterGoals ChapterEvents() const; // those that a task leads to
};

} // namespace Quillmere
