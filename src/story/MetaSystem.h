#pragma once

#include "story/JournalAutoOpeningConditions.h"

namespace Quillmere {

// Decides where a player lands who comes back from the story or from a level.
class MetaSystem : public Component {
public:
    static void Describe(TypeBuilder& type) { type.Base<Component>(); }
    void OpenHub();        // or the journal, or the calendar for those who came from there
    void LoadingJournal(); // behind the loading overlay

protected:
    void OnCreate() override;
    void OnDestroy() override;

private:
    Task<> ResetConditions();

    Owned<JournalAutoOpeningConditions> _journalAutoOpeningConditions;
};

} // namespace Quillmere
