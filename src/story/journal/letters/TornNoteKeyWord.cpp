/*
 * Switches a sticker between its readable and its blurred paper, and makes the paper as wide as
 * its word needs.
 */
#include "story/journal/letters/TornNoteKeyWord.h"

#include "engine/data/Letters.h"
#include "story/journal/letters/SmartKeyWordsKit.h"

namespace Quillmere {

void TornNoteKeyWord::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), TornNoteKeyWord, paperImage, paperSprite, bluredSprite, stickerText);
}

void TornNoteKeyWord::Init(Ref<SmartKeyWordsKit> targetKit, int index) {
    _targetKit = std::move(targetKit);
    _index = index;
}

void TornNoteKeyWord::Show() {
    paperImage->sprite = paperSprite;
    stickerText->SetEnabled(true);
    isShow = true;
}

void TornNoteKeyWord::Hide() {
    paperImage->sprite = bluredSprite;
    stickerText->SetEnabled(false);
    isShow = false;
}

void TornNoteKeyWord::SetText(const std::string& text) {
    stickerText->text = text;
    // The width goes by the count of UTF-16 units, not by measured glyphs: a word of five letters
    // gives 5 * 22 + 50 = 160.
    SetSize(static_cast<float>(Letters::ToUtf16(text).size()) * SYMBOL_LENGTH + ADDITIONAL_LENGTH);
}

void TornNoteKeyWord::SetSize(float size) { Host().SetSizeDelta({size, Host().SizeDelta().y}); }

} // namespace Quillmere
