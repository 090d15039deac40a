#pragma once

#include "level/WordBoardGrid.h"

namespace Quillmere {

// The constructor's preview of a level.
class WordsBoardConstructor : public WordBoardGrid {
public:
    static void Describe(TypeBuilder& type) { type.Base<WordBoardGrid>(); }
    void Initialize() override { CreatePools(); }
    void Setup(const Shared<ActiveLevel>& level) override; // stays empty when the words have no places

    void ShowAllWords() { SetCells(WordBoardCell::State::Found); }
    void HideAllWords() { SetCells(WordBoardCell::State::Blank); }

private:
    void SetCells(WordBoardCell::State state);
};

} // namespace Quillmere
