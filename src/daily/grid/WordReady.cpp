/*
 * Prepares the finished word unseen over its slots, then fades it in and switches the slots off.
 * Init comes first, then the placements are added, and Active ends the sequence.
 */
#include "daily/grid/WordReady.h"

#include "engine/animation/Tween.h"

namespace Quillmere {

void WordReady::Describe(TypeBuilder& type) {
    FIELDS(type.Base<UIMonoBehaviour>(), WordReady, _container, _wordPanel, _canvasGroup, _wordText,
           _timeChangeAlpha);
}

void WordReady::Init(const std::string& word, float width, float height) {
    _wordPanel->SetSize({width, height});
    _canvasGroup->alpha = 0;
    _wordText->text = word;
    _wordText->size = height * LetterPart;
    // Last, because the layout depends on the text and size set above.
    SpreadLetters(width);
}

// Each where it stood in its slot, so that the slots seem to grow together.
void WordReady::SpreadLetters(float width) {
    const auto& layout = _wordText->Layout();
    std::size_t count = layout.Letters().size();
    // Each letter gets an equal share: 3 letters in 300 are centred at -100, 0 and 100.
    float slot = width / static_cast<float>(count);
    _wordText->letters.resize(count);
    for (std::size_t i = 0; i < count; ++i)
        _wordText->letters[i].offset.x =
            slot * (static_cast<float>(i) + 0.5f) - width / 2 - layout.MiddleOf(i);
}

void WordReady::Active() {
    // The placements stay until the fade ends, or the word would blink.
    Tween::Fade(_canvasGroup, 1, _timeChangeAlpha).OnEnd(Action(this, &WordReady::HidePlacements));
}

void WordReady::HidePlacements() {
    for (const auto& placement : _placements) placement->SetActive(false);
}

} // namespace Quillmere
