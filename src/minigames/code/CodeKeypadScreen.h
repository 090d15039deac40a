/*
 * Base for lock screens: a subclass calls Init with a code and its key symbols, then overrides the
 * hooks to react to each entry. The code and the position in it stay private and are read through
 * Code and CellIndex.
 */
#pragma once

#include "minigames/MiniGameTutorialScreen.h"
#include "minigames/code/ButtonEnterCodeTap.h"
#include "minigames/code/CodeLetters.h"
#include "minigames/code/DisplayCellEnterCodeTap.h"

namespace Quillmere {

// A lock whose keys are to be tapped in the right order.
class CodeKeypadScreen : public MiniGameTutorialScreen {
public:
    static void Describe(TypeBuilder& type);

protected:
    void Init(std::vector<std::string> code, const std::vector<std::string>& keys);
    void PlaceTutorial() override; // at the next key
    virtual void OnRightSymbol(DisplayCellEnterCodeTap&) {}
    virtual void OnWrongSymbol(DisplayCellEnterCodeTap& cell) = 0; // where one mistake clears nothing
    virtual void OnCleared() {}
    virtual double WinDelay() const { return 0; }

    const std::vector<std::string>& Code() const { return _code; }
    std::size_t KeyCount() const { return _enterButtons.size(); }
    std::size_t CellIndex() const { return _cellIndex; }

private:
    void EnterSymbol(std::string symbol);
    void ClearCells();

    std::vector<Ref<DisplayCellEnterCodeTap>> _displayCells;
    std::vector<Ref<ButtonEnterCodeTap>> _enterButtons;
    CodeLetters::Lights _lights;
    // If true, a wrong key sends the player back to the first cell through ClearCells.
    bool clearAfterError = false;

    std::vector<std::string> _code;
    // Runs from 0 to the length of the code, which it reaches on the win.
    std::size_t _cellIndex = 0;
};

} // namespace Quillmere
