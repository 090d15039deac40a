#include "core/GameTypes.h"

#include "story/EpisodesConfig.h"
#include "story/LocationSpawner.h"
#include "story/MainStory.h"
#include "story/MessagesConfig.h"
#include "story/TalkerInfoConfig.h"
#include "story/TaskConfig.h"
#include "story/TaskController.h"

namespace Quillmere {

void RegisterStoryTypes(TypeRegistry& types) {
    types.Add<EpisodesConfig>()
        .Add<LocationSpawner>()
        .Add<MainStory>()
        .Add<MessagesConfig>()
        .Add<TalkerInfoConfig>()
        .Add<TaskConfig>()
        .Add<TaskController>();
}

} // namespace Quillmere
