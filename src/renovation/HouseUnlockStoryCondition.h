#pragma once

#include "core/Quillmere.h"

namespace Quillmere {

// From where in the story on a house can be worked on.
class HouseUnlockStoryCondition : public Record {
public:
    static void Describe(TypeBuilder& type);
    int EpisodeNumber() const { return _episodeNumber; }
    int ChapterNumber() const { return _chapterNumber; }
    bool IsHouseUnlocked() const;

private:
    bool _isUseCondition = false;
    bool _isUseGroups = false; // else the house waits for the next chapter
    int _episodeNumber = 0, _chapterNumber = 0;
    int _gropNumber = -1; // the last group of tasks before it
};

} // namespace Quillmere
