/*
 * Starts the keypad with a fixed word and keys numbered from 1 in button order, each a single
 * character.
 */
#include "minigames/code/MiniGameEnterCodeTap2Screen.h"

#include "engine/data/Letters.h"

namespace Quillmere {

void MiniGameEnterCodeTap2Screen::OnShow() {
    CodeKeypadScreen::OnShow();
    std::vector<std::string> keys;
    for (std::size_t i = 1; i <= KeyCount(); ++i) keys.push_back(std::to_string(i).substr(0, 1));
    Init(Letters::Split(_neededWord), keys);
}

} // namespace Quillmere
