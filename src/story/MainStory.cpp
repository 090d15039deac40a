#include "story/MainStory.h"

namespace Quillmere {

void MainStory::LoadData(int episode, int chapter, int group, int completedTasks, bool) {
    _episode = episode;
    _chapter = chapter;
    _group = group;
    _task = completedTasks;
}

} // namespace Quillmere
