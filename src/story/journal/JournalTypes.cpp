/*
 * Enters the journal's types, from whole pages down to single cells and notes, in the type
 * registry through one chained expression.
 */
#include "core/GameTypes.h"

#include "story/journal/JournalArtifactCollectionsPage.h"
#include "story/journal/JournalCollectionsPage.h"
#include "story/journal/JournalEpisodeTask.h"
#include "story/journal/JournalLettersPage.h"
#include "story/journal/JournalScreen.h"
#include "story/journal/JournalTasksPage.h"
#include "story/journal/StoryPage.h"
#include "story/journal/letters/KeyWordsKit.h"

namespace Quillmere {

// Each Add is called on the result of the one before, so a new type goes in ahead of the final
// semicolon and its header must be reachable from the includes above. JournalChapterPage is not in
// the list; JournalTasksPage and StoryPage name it as their base in Describe.
void RegisterJournalTypes(TypeRegistry& types) {
    types.Add<ChapterGoalsView>()
        .Add<CollectionCard>()
        .Add<CollectionCardConfig>()
        .Add<EpisodeProgressbar>()
        .Add<EventButton>()
        .Add<FathersNote>()
        .Add<GameTaskButton>()
        .Add<InfoArtifactPanel>()
        .Add<InfoCardPanel>()
        .Add<JournalArtifactCollectionsPage>()
        .Add<JournalBook>()
        .Add<JournalCollectionItem>()
        .Add<JournalCollectionsPage>()
        .Add<JournalLettersPage>()
        .Add<JournalEpisodeSubtask>()
        .Add<JournalEpisodeTask>()
        .Add<JournalList>()
        .Add<JournalNewBadj>()
        .Add<JournalScreen>()
        .Add<JournalTasksPage>()
        .Add<KeyWordsKit>()
        .Add<KeyWordsLanguage>()
        .Add<PageButton>()
        .Add<PageNavigation>()
        .Add<SmartKeyWordsKit>()
        .Add<StoryPage>()
        .Add<TaskCell>()
        .Add<TornNote>()
        .Add<TornNoteKeyWord>();
}

} // namespace Quillmere
