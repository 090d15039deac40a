#pragma once

#include "level/SelectedLetters.h"
#include "level/WordBoardCell.h"

namespace Quillmere {

// Lets the letters of a found word fly to the board.
class MiniLevelConnectAnimations : public Component {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<Component>(), MiniLevelConnectAnimations, boardContainer);
    }
    void SetSelectedLetters(Ref<SelectedLetters> letters) { _selectedLetters = std::move(letters); }
    virtual Task<> StartAnimateLetters(std::vector<Ref<WordBoardCell>> cells);

private:
    Ref<Object> boardContainer; // in front of board and wheel
    Ref<SelectedLetters> _selectedLetters;
};

} // namespace Quillmere
