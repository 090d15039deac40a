#pragma once

#include "core/Quillmere.h"
#include "engine/data/ValueType.h"

namespace Quillmere {

struct StoryLevel;

// Completes parts of the story for the cheat tool, without what they show. Whoever asks for it saves.
class CheatService : public Entity {
public:
    Event<> DLCLoading; // an episode is about to be downloaded

    // False when nothing was left to complete.
    bool CompleteCurrentStoryTask();
    bool CompleteChapter();
    void CompleteEpisode();

    bool IsDLCDownloaded(int episodeId) const;
    void DownloadDLC(int episodeId);
    // Dialogs without a task count as done on the way to the next one.
    void CompleteStoryTask(Shared<StoryLevel> tasksGroup, int groupIndex, int taskIndex);
};

} // namespace Quillmere
