/*
 * Enters the story's types in the type registry: managers, configs, dialog and graph nodes, hub
 * panels, journal pages and screens. The work is one chain of calls in which each Add names a type
 * as its template argument and gives back something that takes the next Add. The includes serve
 * that list. Some headers bring several of the types, so an entry such as AnswerButton, CutScene
 * or DialogGraph has no header of its own name here.
 */
#include "core/GameTypes.h"

#include "story/ArtifactManager.h"
#include "story/MainStory.h"
#include "story/MetaSystem.h"
#include "story/TaskController.h"
#include "story/authoring/GameMetaGraph.h"
#include "story/authoring/JsonItemPrice.h"
#include "story/authoring/Quest.h"
#include "story/authoring/StoryLevelCostConfig.h"
#include "story/comics/ComicsPage.h"
#include "story/comics/OldComicsPage.h"
#include "story/configs/ChapterEventsConfig.h"
#include "story/configs/EpisodesConfig.h"
#include "story/configs/LocationItemConfig.h"
#include "story/configs/MessagesConfig.h"
#include "story/configs/TalkerInfo.h"
#include "story/configs/TalkerInfoConfig.h"
#include "story/configs/TaskConfig.h"
#include "story/dialogs/CutsceneNode.h"
#include "story/dialogs/Dialog.h"
#include "story/dialogs/DialogAnswers.h"
#include "story/dialogs/DialogTalkers.h"
#include "story/dialogs/MemoryCloud.h"
#include "story/dialogs/TypedPhrase.h"
#include "story/hub/CrackCodeHelper.h"
#include "story/hub/CrackTaskButton.h"
#include "story/hub/DialogTaskPanel.h"
#include "story/hub/NewTasksViewer.h"
#include "story/hub/OpenStoryTasks.h"
#include "story/hub/SmartStoryTaskContainer.h"
#include "story/hub/StoryContainer.h"
#include "story/hub/TaskConfirm.h"
#include "story/hub/TaskInteractableField.h"
#include "story/journal/JournalScreen.h"
#include "story/journal/JournalTasksPage.h"
#include "story/locations/LocationSpawner.h"
#include "story/locations/MapTransitionAnimBack.h"
#include "story/screens/ComicsScreen.h"
#include "story/screens/DialogScreen.h"
#include "story/screens/FlyCodeScreen.h"
#include "story/screens/NewDiaryNoteScreen.h"
#include "story/screens/ScreenChapterComplete.h"
#include "story/screens/ScreenCodeLetter.h"
#include "story/screens/ScreenEpisodeComplete.h"
#include "story/screens/ScreenGiveOrUseItem.h"
#include "story/screens/ScreenMapTransition.h"
#include "story/screens/ScreenNewArtifact.h"
#include "story/screens/ScreenNewLetter.h"
#include "story/screens/ScreenNewLocation.h"
#include "story/screens/TaskCompleteScreen.h"
#include "story/screens/TasksBoard.h"
#include "story/screens/UnlockChapterScreen.h"

namespace Quillmere {

// The registry belongs to the caller and is filled in place; nothing is returned. A new story type
// needs an entry below and an include above that makes its name known. Nested records are not
// entered by themselves: MessagesConfig is in the list, while its MessageInfo is not, although it
// has a Describe of its own.
void RegisterStoryTypes(TypeRegistry& types) {
    // The entries are in alphabetical order with capitals before small letters, hence
    // CutSceneContainer before CutsceneNode, EpisodeConfig before EpisodesConfig and
    // TaskInteractableField before TasksBoard. Each type appears once, and a new one put in its
    // place by this order makes a double entry easy to notice. The chain is a single statement, so
    // the semicolon must stay behind the last entry when something is added at the end.
    types.Add<AnswerButton>()
        .Add<ArtifactManager>()
        .Add<ChapterEventsConfig>()
        .Add<ComicsPage>()
        .Add<ComicsScreen>()
        .Add<CrackCodeHelper>()
        .Add<CrackCodePanel>()
        .Add<CrackTaskButton>()
        .Add<CutScene>()
        .Add<CutSceneContainer>()
        .Add<CutsceneNode>()
        .Add<Dialog>()
        .Add<DialogAnswers>()
        .Add<DialogGraph>()
        .Add<DialogScreen>()
        .Add<DialogTalkers>()
        .Add<DialogTaskPanel>()
        .Add<EpisodeConfig>()
        .Add<EpisodesConfig>()
        .Add<FlyCodeScreen>()
        .Add<GameMetaGraph>()
        .Add<JournalScreen>()
        .Add<JournalTasksPage>()
        .Add<JsonItemPrice>()
        .Add<LocationInfoConfig>()
        .Add<LocationItemConfig>()
        .Add<LocationSpawner>()
        .Add<MainStory>()
        .Add<MapTransitionAnimBack>()
        .Add<MapTransitionAppearanceEffect>()
        .Add<MemoryCloud>()
        .Add<MessagesConfig>()
        .Add<MetaSystem>()
        .Add<NewDiaryNoteScreen>()
        .Add<NewTaskInfoView>()
        .Add<NewTasksViewer>()
        .Add<OldComicsPage>()
        .Add<OpenStoryTasks>()
        .Add<Quest>()
        .Add<RenovationItemInfoNode>()
        .Add<ScreenChapterComplete>()
        .Add<ScreenCodeLetter>()
        .Add<ScreenEpisodeComplete>()
        .Add<ScreenGiveOrUseItem>()
        .Add<ScreenMapTransition>()
        .Add<ScreenNewArtifact>()
        .Add<ScreenNewLetter>()
        .Add<ScreenNewLocation>()
        .Add<SmartStoryTaskContainer>()
        .Add<StoryContainer>()
        .Add<StoryExceptionNode>()
        .Add<StoryGroupConfig>()
        .Add<StoryGroupNode>()
        .Add<StoryLevel>()
        .Add<StoryLevelCostConfig>()
        .Add<StoryTaskButton>()
        .Add<Talker>()
        .Add<TalkerInfo>()
        .Add<TalkerInfoConfig>()
        .Add<TaskCompleteAnimator>()
        .Add<TaskCompleteScreen>()
        .Add<TaskConfig>()
        .Add<TaskConfirm>()
        .Add<TaskConfirmContainer>()
        .Add<TaskController>()
        .Add<TaskInteractableField>()
        .Add<TasksBoard>()
        .Add<TypedPhrase>()
        .Add<UnlockChapterScreen>();
}

} // namespace Quillmere
