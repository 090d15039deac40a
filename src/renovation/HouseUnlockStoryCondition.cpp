/*
 * Compares the story's current position with the one set for a house.
 */
#include "renovation/HouseUnlockStoryCondition.h"

#include "story/MainStory.h"

namespace Quillmere {

void HouseUnlockStoryCondition::Describe(TypeBuilder& type) {
    FIELDS(type, HouseUnlockStoryCondition, _isUseCondition, _isUseGroups, _episodeNumber, _chapterNumber,
           _gropNumber);
}

bool HouseUnlockStoryCondition::IsHouseUnlocked() const {
    if (!_isUseCondition) return true;
    auto story = MainStory::Instance();
    // The episode outranks the chapter: for episode 2, chapter 3, a story at episode 3, chapter 1
    // is past it, one at episode 2, chapter 2 is not.
    if (_episodeNumber != story->currentEpisode) return _episodeNumber < story->currentEpisode;
    if (_chapterNumber != story->currentChapter) return _chapterNumber < story->currentChapter;
    // In the same chapter the group must be passed: with 4 set, group 5 opens the house and group
    // 4 does not.
    return _isUseGroups && _gropNumber < story->currentLevelGroup;
}

} // namespace Quillmere
