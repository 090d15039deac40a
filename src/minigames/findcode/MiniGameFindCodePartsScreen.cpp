/*
 * Writes the same upper-case text on all labels of the slip; on creation it is the translation of
 * _testWord, and a later Init replaces it.
 */
#include "minigames/findcode/MiniGameFindCodePartsScreen.h"

#include "engine/data/Letters.h"
#include "engine/platform/Localization.h"

namespace Quillmere {

void MiniGameFindCodePartsScreen::OnCreate() {
    MiniGamePuzzleLetterScreen::OnCreate();
    Init(Localization::Translate(_testWord));
}

void MiniGameFindCodePartsScreen::Init(const std::string& symbol) {
    for (const auto& letter : _letters) letter->text = Letters::Upper(symbol);
}

} // namespace Quillmere
