/*
 * Passes the cells of a found word on to the shared letter flight; SetSelectedLetters must have
 * run before, as its reference is dereferenced.
 */
#include "minigames/wordconnect/MiniLevelConnectAnimations.h"

#include "level/WordConnectGameBoardAnimations.h"

namespace Quillmere {

Task<> MiniLevelConnectAnimations::StartAnimateLetters(std::vector<Ref<WordBoardCell>> cells) {
    return WordConnectGameBoardAnimations::FlyLetters(std::move(cells), boardContainer, *_selectedLetters);
}

} // namespace Quillmere
