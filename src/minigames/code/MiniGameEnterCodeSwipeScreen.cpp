/*
 * Runs a row of letter wheels that together spell a word. OnShow translates the word and passes it
 * to Init, which splits it into letters, gives each one a wheel and sizes the panel to fit. A
 * finished wheel reports to OnCellComplete, which marks it in _completed; the hint text, the
 * tutorial and the end of the game all depend on that list.
 */
#include "minigames/code/MiniGameEnterCodeSwipeScreen.h"

#include "engine/platform/Localization.h"
#include "engine/platform/Random.h"

#include <algorithm>

namespace Quillmere {

void MiniGameEnterCodeSwipeScreen::Describe(TypeBuilder& type) {
    FIELDS(type.Base<MiniGameTutorialScreen>(), MiniGameEnterCodeSwipeScreen, _cells, _hintText, _testWord,
           randomSymbolsCount, _minDistanceToNeededSymbol, _upDot, _downDot, _mainPanelTransform, _cellsImage,
           _panels, _doneLights);
}

void MiniGameEnterCodeSwipeScreen::OnShow() {
    MiniGameTutorialScreen::OnShow();
    TestInit();
}

void MiniGameEnterCodeSwipeScreen::TestInit() { Init(Localization::Translate(_testWord)); }

void MiniGameEnterCodeSwipeScreen::PlaceTutorial() {
    // Wheels may be finished in any order; the tutorial goes to the first in the row that is still
    // open.
    auto next = std::ranges::find(_completed, false) - _completed.begin();
    _tutorialObject->SetWorldPosition(_cells[static_cast<std::size_t>(next)]->Host().WorldPosition());
}

void MiniGameEnterCodeSwipeScreen::Init(const std::string& word) {
    neededLetters = CodeLetters::Of(word);
    _completed.assign(neededLetters.size(), false);
    _hintText->text = CodeLetters::Hint(neededLetters, _completed, HIDE_COLOR_START);
    for (std::size_t i = 0; i < _cells.size(); ++i) {
        _cells[i]->Host().SetActive(i < neededLetters.size());
        if (i < neededLetters.size()) InitCell(i);
    }
    FitPanel();
}

// The wheel begins away from its letter, whichever way it is turned.
void MiniGameEnterCodeSwipeScreen::InitCell(std::size_t index) {
    // The needed letter has index 0 and the decoys follow. Decoys may repeat one another, since
    // only the needed letter is excluded.
    std::vector<std::string> pool{neededLetters[index]};
    for (int i = 0; i < randomSymbolsCount; ++i) pool.push_back(CodeLetters::AnyBut({neededLetters[index]}));
    // With 4 decoys the pool has 5 letters, and a distance of 2 makes the bounds 2 and 3; both lie
    // two turns from index 0, as the wheel is closed.
    int start =
        Random::Int(_minDistanceToNeededSymbol, static_cast<int>(pool.size()) - _minDistanceToNeededSymbol);
    _cells[index]->Init({static_cast<int>(index),
                         neededLetters[index],
                         std::move(pool),
                         start,
                         _upDot,
                         _downDot,
                         {this, &MiniGameEnterCodeSwipeScreen::RestartTutorial},
                         {this, &MiniGameEnterCodeSwipeScreen::OnCellComplete},
                         _doneLights.At(index, neededLetters.size())});
}

void MiniGameEnterCodeSwipeScreen::FitPanel() {
    auto panel = std::ranges::find(_panels, static_cast<int>(neededLetters.size()), &Panel::letters);
    // Stepping back from the end lands on the last panel, so _panels needs at least one entry.
    if (panel == _panels.end()) --panel;
    _cellsImage->sprite = panel->sprite;
    _mainPanelTransform->SetSize({panel->width, _mainPanelTransform->Size().y});
}

void MiniGameEnterCodeSwipeScreen::OnCellComplete(int cellIndex) {
    _completed[static_cast<std::size_t>(cellIndex)] = true;
    _hintText->text = CodeLetters::Hint(neededLetters, _completed, HIDE_COLOR_START);
    if (std::ranges::find(_completed, false) != _completed.end()) return;
    StopTutorial(); // no wheel is left to point at
    PlayAfter(0.5, "Hide");
}

} // namespace Quillmere
