#pragma once

#include "daily/grid/LetterTile.h"

namespace Quillmere {

// A slot for one letter in the list of words to find.
class WordLetterTile : public LetterTile {
public:
    Ref<Object> particle; // played when the letter comes

    static void Describe(TypeBuilder& type);
    using LetterTile::Setup;
    void Setup(char16_t letter, bool isNeedHideLetter) override;
    void SetBlank() override;
    void SetShown() override;

    bool IsShown() const { return letterTileObj->IsSwitchedOn(); }
    void Show(int letterIndex); // the later in the word, the later it shows
    void ShowAsHint(bool animate);
    void FadeIn(Ref<Object> target, float duration, float delay, Callback<Ref<Object>> onFinished);

private:
    Routine ShowText(float delay);
    Routine AnimateHint();

    Ref<Object> blankTileObj;
    float startDelay = 0, hintAnimDuration = 0.4f, hintPulseScale = 1;
    bool shownAsHint = false;
};

} // namespace Quillmere
