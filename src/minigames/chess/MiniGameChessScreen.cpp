/*
 * Runs a game in which the player taps a piece and then a square for it. Taps on pieces set
 * _currentFigureIndex, and a tap on a square uses that piece up and clears the choice. Any free
 * square takes any piece, so there is no wrong move. When the last piece is placed, the closing
 * clip follows after a second.
 */
#include "minigames/chess/MiniGameChessScreen.h"

#include "core/sound/SoundManager.h"

namespace Quillmere {

void MiniGameChessScreen::Describe(TypeBuilder& type) {
    FIELDS(type.Base<MiniGameScreen>(), MiniGameChessScreen, _hints, _cells, _figures, _continueText,
           _tutorObject);
}

void MiniGameChessScreen::OnCreate() {
    MiniGameScreen::OnCreate();
    InitLater();
}

Task<> MiniGameChessScreen::InitLater() {
    // 1000 / 1000.0 makes one second. Until it has passed, pieces and squares have no action from
    // this screen, so early taps choose nothing.
    co_await Seconds(START_DELAY / 1000.0);
    ChessCell::InitAll(_cells, {this, &MiniGameChessScreen::OnCellClick});
    ChessFigure::InitAll(_figures, {this, &MiniGameChessScreen::OnFigureClick});
}

void MiniGameChessScreen::SetFocus(int figureIndex) {
    _currentFigureIndex = figureIndex;
    for (std::size_t i = 0; i < _figures.size(); ++i)
        _figures[i]->SetIsFocus(static_cast<int>(i) == figureIndex);
    // With a piece chosen, the squares that are still free light up; with -1 they all go dark.
    for (const auto& cell : _cells) cell->SetActiveForLight(figureIndex >= 0);
}

void MiniGameChessScreen::OnFigureClick(int index) {
    // A second tap on the chosen piece keeps it chosen and makes no sound.
    if (_currentFigureIndex == index) return;
    SoundManager::PlayEffect(ClipType::ShowTutorial);
    SetFocus(index);
    if (_tutorObject) _tutorObject->SetActive(false);
}

void MiniGameChessScreen::OnCellClick(int index) {
    auto cell = _cells[static_cast<std::size_t>(index)];
    // Nothing happens without a chosen piece, or on a square that is taken. This also keeps -1
    // from being used as an index below.
    if (_currentFigureIndex < 0 || cell->IsComplete()) return;
    SoundManager::PlayEffect(ClipType::Click);
    SoundManager::PlayEffect(ClipType::Whoosh);
    auto figure = _figures[static_cast<std::size_t>(_currentFigureIndex)];
    figure->Complete();
    // The hint has the same index as the square, not that of the piece, and lights up when the
    // flight is over.
    cell->Complete(figure->RectForFly(), figure->NormalSprite(),
                   {this, [this, index] { _hints[static_cast<std::size_t>(index)]->SetIsComplete(true); }});
    SetFocus(-1);
    // Counts against the pieces, not the squares. With 3 pieces and 5 squares, the third one
    // placed ends the game and two squares stay free.
    if (++_completedFiguresCount != static_cast<int>(_figures.size())) return;
    if (_continueText) _continueText->SetActive(false);
    PlayAfter(1, "Hide");
}

} // namespace Quillmere
