/*
 * Builds a letter keypad for a translated word: OnShow makes the code, mixes its letters with
 * decoys for the keys, and the hint is recoloured as entry goes on.
 */
#include "minigames/code/MiniGameEnterCodeTapScreen.h"

#include "engine/platform/Localization.h"
#include "engine/platform/Random.h"

namespace Quillmere {

void MiniGameEnterCodeTapScreen::OnShow() {
    CodeKeypadScreen::OnShow();
    auto word = CodeLetters::Of(Localization::Translate(testWord));
    Init(word, KeysFor(word));
    // Comes after Init, since the hint reads the code and index that Init sets.
    UpdateHint();
}

// The letters of the word among others, each of which stands there once.
std::vector<std::string> MiniGameEnterCodeTapScreen::KeysFor(const std::vector<std::string>& word) const {
    auto keys = word;
    while (keys.size() < KeyCount()) keys.push_back(CodeLetters::AnyBut(keys));
    Random::Shuffle(keys);
    return keys;
}

void MiniGameEnterCodeTapScreen::OnRightSymbol(DisplayCellEnterCodeTap& cell) {
    cell.AnimateComplete();
    UpdateHint();
}

void MiniGameEnterCodeTapScreen::UpdateHint() {
    // After 2 entered letters the list is {true, true}, and Hint leaves the rest uncoloured.
    _hintText->text = CodeLetters::Hint(Code(), std::vector<bool>(CellIndex(), true), HIDE_COLOR_START);
}

} // namespace Quillmere
