#pragma once

#include "story/journal/letters/TornNote.h"
#include "story/screens/StoryElementScreen.h"

namespace Quillmere {

// A letter has come. The journal keeps it.
class ScreenNewLetter : public StoryElementScreen {
public:
    static void Describe(TypeBuilder& type);
    void ExitScreen(); // for clips

protected:
    void OnShow() override;
    void OnHide() override { RaiseMusic(); }
    void OnContinue() override;

private:
    Ref<TornNote> note;
    bool canAddToJournal = false; // once for each showing
};

} // namespace Quillmere
