/*
 * Base of the grid's letter tiles: Setup writes the letter and picks the shown or blank state,
 * while the cover is switched separately.
 */
#pragma once

#include "daily/grid/BoardCell.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"

namespace Quillmere {

// A piece with one letter, which a cover can hide.
class LetterTile : public BoardCell {
public:
    static void Describe(TypeBuilder& type);
    Ref<Text> LetterText() const { return letterText; }

    void Setup(char16_t letter);
    // A zero letter leaves the tile blank, with empty text.
    virtual void Setup(char16_t letter, bool isNeedHideLetter);
    virtual void SetBlank() { letterTileObj->SetActive(false); }
    virtual void SetShown() { letterTileObj->SetActive(true); }
    virtual void SetHideLetter(bool isHide);

protected:
    Ref<Object> letterTileObj;
    Ref<Text> letterText;
    Ref<Image> bkgImage;
    // May be unset; SetHideLetter then does nothing.
    Ref<Object> hideLetter;

private:
    void SetLetter(char16_t letter);
};

} // namespace Quillmere
