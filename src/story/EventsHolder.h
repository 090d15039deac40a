#pragma once

#include "core/Quillmere.h"
#include "engine/base/Event.h"

namespace Quillmere {

// Through it screens steer the journal and the way back to the hub without knowing each other.
class EventsHolder {
public:
    Event<bool> SetFastShowJournalScreen; // it opens without its introduction
    Event<bool> BlockAutoOpeningJournal;  // the next way to the hub must not end in the journal
    Event<bool> SetOpeningJournal;        // it must
    Event<> OpenHubScreen, JournalLoading;

    static EventsHolder& Instance() { return Part<EventsHolder>(); }
    static void OnSetFastShowJournalScreen(bool fast) { Instance().SetFastShowJournalScreen.Raise(fast); }
    static void OnBlockAutoOpeningJournal(bool block) { Instance().BlockAutoOpeningJournal.Raise(block); }
    static void OnSetOpeningJournal(bool open) { Instance().SetOpeningJournal.Raise(open); }
    static void OnOpenHubScreen() { Instance().OpenHubScreen.Raise(); }
    static void OnJournalLoading() { Instance().JournalLoading.Raise(); }
};

} // namespace Quillmere
