#include "core/GameTypes.h"

#include "story/ChapterEventsConfig.h"
#include "story/EpisodesConfig.h"
#include "story/LocationSpawner.h"
#include "story/MainStory.h"
#include "story/MessagesConfig.h"
#include "story/MetaSystem.h"
#include "story/StoryLevel.h"
#include "story/TalkerInfoConfig.h"
#include "story/TaskConfig.h"
#include "story/TaskController.h"
#include "story/screens/DialogScreen.h"
#include "story/screens/ScreenChapterComplete.h"
#include "story/screens/TaskCompleteScreen.h"

namespace Quillmere {

void RegisterStoryTypes(TypeRegistry& types) {
    types.Add<DialogScreen>()
        .Add<ChapterEventsConfig>()
        .Add<EpisodesConfig>()
        .Add<LocationSpawner>()
        .Add<MainStory>()
        .Add<MessagesConfig>()
        .Add<MetaSystem>()
        .Add<ScreenChapterComplete>()
        .Add<StoryLevel>()
        .Add<TalkerInfoConfig>()
        .Add<TaskConfig>()
        .Add<TaskCompleteScreen>()
        .Add<TaskController>();
}

} // namespace Quillmere
