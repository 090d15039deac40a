/*
 * Declares the letters page, whose current position lives in shared storage rather than in the
 * object, while _navigationChanging belongs to the instance and marks a leaf it has begun.
 */
#pragma once

#include "story/journal/JournalChapterPage.h"
#include "story/journal/JournalList.h"
#include "story/journal/letters/TornNote.h"

namespace Quillmere {

// The letters found, one at a time. It opens on the newest.
class JournalLettersPage : public JournalChapterPage {
public:
    static void Describe(TypeBuilder& type);
    // JournalScreen calls this after it has initialized the pages.
    void Init() { note->Init(); }
    void UpdateUI() override;
    std::string GetTextForSticker(int stickerId) const;

protected:
    void OnEnable() override;
    void OnDisable() override;

private:
    static int& IndexLetter() { return Part<Shown>().letter; } // -1 when none was found
    struct Shown {
        int letter = 0;
    };
    int FoundCount() const;
    void LoadTornNote(int letterIndex);
    void UpdateBottomNavigationText();
    void Leaf(int way);
    void OnLeft() { Leaf(-1); }
    void OnRight() { Leaf(1); }
    void OnPageTurning(Ref<JournalPage> copy, Direction direction);
    void OnPageTurned(Direction direction);

    Ref<Text> indexLetterText;
    Ref<TornNote> note;
    Ref<Object> emptyContainer, bottomField;
    Ref<Button> moveLeftBtn, moveRightBtn;
    // Set by Leaf and cleared at the end of the turn or when the page is disabled.
    bool _navigationChanging = false;
};

} // namespace Quillmere
