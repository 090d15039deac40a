#pragma once

#include "core/Singleton.h"

namespace Quillmere {

// The player's place in the story: episode, chapter, group and task.
class MainStory : public Singleton<MainStory> {
public:
    static void Describe(TypeBuilder& type) { type.Base<Component>(); }

    void Initialize() { Host().KeepOnSceneChange(); }
    void LoadData(int episode, int chapter, int group, int completedTasks, bool isLoad);
    int CurrentEpisode() const { return _episode; }
    int CurrentChapter() const { return _chapter; }
    int CurrentGroup() const { return _group; }
    int CurrentTask() const { return _task; }
    bool IsProlog() const; // for players of the old balance
    bool CheckStoryException() const { return false; }
    bool IsEnoughCurrencyToAnyActiveStoryTasks() const { return false; }
    bool IsChapterComplete() const { return false; }
    bool IsActualLocationSub() const { return false; }
    // Tasks done and tasks in all, of the story and of renovation; gives the part that is done.
    float GetProgressInChapter(int& currentProgress, int& maxProgress) const;

private:
    int _episode = 0, _chapter = 0, _group = 0, _task = 0;
};

} // namespace Quillmere
