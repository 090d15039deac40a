/*
 * Gives a card its letter and shows or hides its fingerprint, which starts transparent so that it
 * can be faded in.
 */
#include "minigames/findcode/FingerPrintButton.h"

namespace Quillmere {

void FingerPrintButton::Init(const std::string& symbol, bool containsFinger) {
    _letterText->text = symbol;
    _fingerImage->Host().SetActive(containsFinger);
    _fingerImage->color = Color{1, 1, 1, 0};
}

} // namespace Quillmere
