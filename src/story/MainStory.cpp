#include "story/MainStory.h"

#include "core/save/DataController.h"

namespace Quillmere {

void MainStory::LoadData(int episode, int chapter, int group, int completedTasks, bool) {
    _episode = episode;
    _chapter = chapter;
    _group = group;
    _task = completedTasks;
}

float MainStory::GetProgressInChapter(int& currentProgress, int& maxProgress) const {
    auto progress = DataController::Instance()->GetProgressData();
    currentProgress = progress->storyTaskCompletedInChapter + progress->renovationTaskCompletedInChapter;
    maxProgress = 0; // no chapter has tasks yet
    return 0;
}

bool MainStory::IsProlog() const {
    return _episode == 0 && DataController::Instance()->getUserData()->oldUser;
}

} // namespace Quillmere
