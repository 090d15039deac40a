/*
 * Decides from two flags, the level and the player's currency whether the journal may open. The
 * constructor subscribes to EventsHolder and Clear undoes it; each flag keeps the last value
 * raised, since reading it resets nothing.
 */
#include "story/JournalAutoOpeningConditions.h"

#include "core/data/Data.h"
#include "core/save/DataController.h"
#include "story/EventsHolder.h"
#include "story/MainStory.h"

namespace Quillmere {

JournalAutoOpeningConditions::JournalAutoOpeningConditions() {
    auto& events = EventsHolder::Instance();
    events.BlockAutoOpeningJournal.Add(this, &JournalAutoOpeningConditions::SetBlock);
    events.SetOpeningJournal.Add(this, &JournalAutoOpeningConditions::SetOpening);
}

void JournalAutoOpeningConditions::Clear() {
    auto& events = EventsHolder::Instance();
    events.BlockAutoOpeningJournal.Remove(this, &JournalAutoOpeningConditions::SetBlock);
    events.SetOpeningJournal.Remove(this, &JournalAutoOpeningConditions::SetOpening);
}

bool JournalAutoOpeningConditions::IsCanShowJournal() const {
    // A block wins even over a requested opening.
    if (_blockAutoOpening) return false;
    // A request skips the level and currency tests; without one, level 1 is refused before
    // MainStory is asked.
    return _isOpeningJournal || (DataController::Instance()->GetGameData()->CurrentLevel > 1 &&
                                 MainStory::Instance()->IsEnoughCurrencyToAnyActiveStoryTasks());
}

} // namespace Quillmere
