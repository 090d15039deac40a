/*
 * Splits a board into what is shared, which is showing words, hints, shakes and saved progress,
 * and what a derived class supplies: creating the tiles and finding those of a word. The shared
 * part reaches the tiles through GetWordGridCells, so it doesn't depend on the layout.
 */
#pragma once

#include "engine/animation/Easing.h"
#include "level/ActiveLevel.h"
#include "level/WordBoardCell.h"

namespace Quillmere {

// A board of tiles that shows words as they are found.
class WordBoard : public UIMonoBehaviour {
public:
    using Cells = std::vector<Ref<WordBoardCell>>;

    bool animateInCells = true;
    float animationDuration = 0.5f, delayBetweenCells = 0.01f;
    Curve animationCurve;
    Event<int, int> OnWordBoardCellClicked; // row and column

    static void Describe(TypeBuilder& type);
    virtual void Initialize() = 0;
    virtual void Setup(const Shared<ActiveLevel>& level) = 0;
    virtual void Clear() = 0;
    // Entry i must be the tile of letter i, because hint indices and saved hint flags are looked
    // up by position.
    virtual Cells GetWordGridCells(const WordData& wordData) const = 0; // letter by letter

    virtual Cells ShowWord(const WordData& levelWordData, WordBoardCell::SelectedType selectedType);
    virtual void ShowLetterForHint(const WordData& levelWordData, int index);
    virtual void ShakeWord(const WordData& levelWordData);

protected:
    // Needs the tiles to exist, so it belongs after the building of the board.
    void LoadFoundedWords(const ActiveLevel& level);

private:
    void SetWordBoardState(WordBoardCell& cell, WordBoardCell::State state,
                           WordBoardCell::SelectedType selectedType, float delay);
    void AnimateCell(WordBoardCell& cell, float delay);
    void ShowLoadedLetter(WordBoardCell& cell);
    Routine Shaking(Cells cells, bool isVertical);
};

} // namespace Quillmere
