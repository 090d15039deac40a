/*
 * Runs a keypad on which a code is entered symbol by symbol. Init deals out the code and the keys,
 * the keys report to EnterSymbol, and _cellIndex says both which symbol is due and which cell
 * shows it. Subclasses hear of right, wrong and cleared entries through hooks.
 */
#include "minigames/code/CodeKeypadScreen.h"

#include <algorithm>

namespace Quillmere {

void CodeKeypadScreen::Describe(TypeBuilder& type) {
    FIELDS(type.Base<MiniGameTutorialScreen>(), CodeKeypadScreen, _displayCells, _enterButtons, _lights,
           clearAfterError);
}

void CodeKeypadScreen::Init(std::vector<std::string> code, const std::vector<std::string>& keys) {
    _code = std::move(code);
    _isWin = false;
    _cellIndex = 0;
    for (std::size_t i = 0; i < _displayCells.size(); ++i) {
        _displayCells[i]->Host().SetActive(i < _code.size());
        _displayCells[i]->SetSymbol(" ");
        _displayCells[i]->SetLight(_lights.At(i, _code.size()));
    }
    // There must be a key string for each button: at() throws when keys is shorter.
    for (std::size_t i = 0; i < _enterButtons.size(); ++i)
        _enterButtons[i]->Init(keys.at(i), {this, &CodeKeypadScreen::EnterSymbol});
}

void CodeKeypadScreen::PlaceTutorial() {
    auto next = std::ranges::find(_enterButtons, _code[_cellIndex], &ButtonEnterCodeTap::Symbol);
    _tutorialObject->SetWorldPosition((*next)->Host().WorldPosition());
}

void CodeKeypadScreen::EnterSymbol(std::string symbol) {
    if (_isWin) return;
    RestartTutorial();
    auto& cell = *_displayCells[_cellIndex];
    if (symbol != _code[_cellIndex]) return clearAfterError ? ClearCells() : OnWrongSymbol(cell);
    cell.SetSymbol(symbol);
    ++_cellIndex;
    // The index has already moved on, so a hook that reads CellIndex counts this symbol too.
    OnRightSymbol(cell);
    if (_cellIndex < _code.size()) return;
    SetWon();
    StopTutorial();
    PlayAfter(WinDelay(), "Hide");
}

void CodeKeypadScreen::ClearCells() {
    for (const auto& cell : _displayCells) {
        cell->SetSymbol(" ");
        cell->AnimateWrond();
    }
    _cellIndex = 0;
    OnCleared();
}

} // namespace Quillmere
