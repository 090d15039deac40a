#pragma once

#include "story/journal/letters/Note.h"
#include "story/journal/letters/SmartKeyWordsKit.h"

namespace Quillmere {

class KeyWordsKit;

// A letter with gaps, over which the stickers of its missing words lie. A gap is held open by underscores
// that cannot be seen.
class TornNote : public Note {
public:
    static constexpr char SYMBOL_FOR_EMPTY = '_';
    static constexpr const char *START_INVISIBLE_TEXT = "<color=#00000000>",
                                *START_RED_TEXT = "<color=#FF0000>", *END_COLOR_TEXT = "</color>";

    static void Describe(TypeBuilder& type);
    void Init() { _smartKeyWordsKit->Init(this); }
    using Note::UpdateUI;
    void UpdateUI(int index, const std::string& letterText, bool isTest);
    std::string FormatText(const std::string& basedText, int index) const;
    Vector2 PlaceOfGap(int index) const; // in the note, which may just be turning
    void LoadStickers(int nextLetterIndex, bool isTest);
    void ShowNextSticker(); // finds the next word of the letter

    const std::string& Text() const { return noteText->text; }
    std::string TextWithoutColor() const;
    void SetText(const std::string& text) { noteText->text = text; }
    void RemoveColor() { noteText->text = TextWithoutColor(); }
    void SetStickersVisibilityForTest(bool visible) {
        _smartKeyWordsKit->SetStickersVisibilityForTest(visible);
    }

private:
    Ref<Engine::Text> noteText;
    Ref<SmartKeyWordsKit> _smartKeyWordsKit;
    Ref<KeyWordsKit> actualStickerKit; // of a letter that was laid out by hand
};

} // namespace Quillmere
