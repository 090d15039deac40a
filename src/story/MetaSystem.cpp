/*
 * Listens to the story events that ask for the hub or the journal and picks the screen to show.
 * OpenHub tries the journal first, then the calendar, and falls back on the main screen.
 */
#include "story/MetaSystem.h"

#include "core/GameManager.h"
#include "core/sound/SoundManager.h"
#include "daily/screens/CalendarScreen.h"
#include "story/EventsHolder.h"
#include "story/journal/JournalScreen.h"
#include "ui/GUIController.h"
#include "ui/screens/MainScreen.h"

namespace Quillmere {

void MetaSystem::OnCreate() {
    _journalAutoOpeningConditions = MakeOwned<JournalAutoOpeningConditions>();
    auto& events = EventsHolder::Instance();
    events.OpenHubScreen.Add(this, &MetaSystem::OpenHub);
    events.JournalLoading.Add(this, &MetaSystem::LoadingJournal);
}

// Mirrors OnCreate: each handler added there is removed here, before the conditions are cleared.
void MetaSystem::OnDestroy() {
    auto& events = EventsHolder::Instance();
    events.OpenHubScreen.Remove(this, &MetaSystem::OpenHub);
    events.JournalLoading.Remove(this, &MetaSystem::LoadingJournal);
    _journalAutoOpeningConditions->Clear();
}

void MetaSystem::OpenHub() {
    auto screens = GUIController::Instance();
    // A player who leaves the journal is not sent straight back into it.
    bool isJournal = !!screens->CurrentScreen().As<JournalScreen>();
    bool isJournalDue = !isJournal && _journalAutoOpeningConditions->IsCanShowJournal();
    // A journal that is due but not found leads on to the branches below. One that is switched on
    // already stays, and nothing else is shown.
    if (auto journal = isJournalDue ? screens->FoundScreen<JournalScreen>() : Ref<JournalScreen>()) {
        if (!journal->Host().IsSwitchedOn()) screens->ShowScreen<JournalScreen>(true);
    } else if (screens->IsScreenInHistory<CalendarScreen>()) {
        screens->ExitToPreviousScreen();
    } else {
        screens->ShowScreen<MainScreen>(true);
        ResetConditions();
    }
}

// Control returns to OpenHub at the wait; the two calls follow 0.2 seconds later.
Task<> MetaSystem::ResetConditions() {
    co_await Seconds(0.2);
    EventsHolder::OnBlockAutoOpeningJournal(true);
    EventsHolder::OnSetOpeningJournal(false);
}

void MetaSystem::LoadingJournal() {
    GUIController::Instance()->FoundScreen<JournalScreen>()->SetOpenedAnimate();
    Action shown = [] {
        // This runs after the loading, when the sound manager may not exist.
        if (!SoundManager::Exists()) return;
        SoundManager::Instance()->musicUiVol = 1;
        SoundManager::Instance()->PlaySoundTrack(false, false);
    };
    GameManager::Instance()->ShowScreenAfterFakeLoading<JournalScreen>(true, shown, GameTypeEnum::None);
}

} // namespace Quillmere
