/*
 * Puts one letter on a tile, or blanks it when there is none; SetBlank and SetShown are virtual,
 * so a derived tile adds its own look to the same path.
 */
#include "daily/grid/LetterTile.h"

#include "engine/data/Letters.h"
#include "engine/data/Log.h"

namespace Quillmere {

void LetterTile::Describe(TypeBuilder& type) {
    FIELDS(type.Base<BoardCell>(), LetterTile, letterTileObj, letterText, bkgImage, hideLetter);
}

void LetterTile::SetLetter(char16_t letter) {
    letterText->text = letter ? Letters::ToUtf8({&letter, 1}) : "";
    if (letter)
        SetShown();
    else
        SetBlank();
}

void LetterTile::Setup(char16_t letter) {
    SetLetter(letter);
    Log::Info("Setup Tile: {}", letterText->text);
}

void LetterTile::Setup(char16_t letter, bool isNeedHideLetter) {
    SetLetter(letter);
    // Names the base version, so an override of SetHideLetter does not run during setup.
    LetterTile::SetHideLetter(isNeedHideLetter);
}

void LetterTile::SetHideLetter(bool isHide) {
    if (hideLetter) hideLetter->SetActive(isHide);
}

} // namespace Quillmere
