#pragma once

#include "story/journal/JournalTasksPage.h"
#include "ui/GUIScreen.h"

namespace Quillmere {

// The journal: a book of tasks, letters, things that were found and what has happened.
class JournalScreen : public GUIScreen {
public:
    static void Describe(TypeBuilder& type) { type.Base<GUIScreen>(); }
    Ref<JournalTasksPage> TaskPage() const { return {}; }
    void SubscribeFastOpeningScreen() {}
    void SetOpenedAnimate() {} // it opens without being taken out
};

} // namespace Quillmere
