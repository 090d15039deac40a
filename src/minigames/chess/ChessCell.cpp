/*
 * Lets a square of the board take a piece and shows the piece flying in. Complete copies size,
 * pivot and place from the piece, then moves the copy home and reports back when it has landed.
 */
#include "minigames/chess/ChessCell.h"

#include "engine/animation/Tween.h"

namespace Quillmere {

void ChessCell::Describe(TypeBuilder& type) {
    FIELDS(type.Base<NumberedPointer>(), ChessCell, _completedFigure, _completedFigureImg, _lightImage);
}

Task<> ChessCell::Complete(Ref<Object> targetRect, Shared<Sprite> sprite, Action endMoveAction) {
    // Set before the flight, so that during the half second it lasts the square already refuses
    // another piece and stays unlit.
    _isComplete = true;
    // As the last sibling the square is drawn over the other squares, so the piece does not pass
    // beneath them.
    Host().SetAsLastSibling();
    _completedFigure->SetSize(targetRect->Size());
    _completedFigure->SetPivot(targetRect->Pivot());
    _completedFigureImg->sprite = std::move(sprite);
    // Size and pivot are set before this, since the position is that of the pivot. The piece then
    // starts exactly where it stood.
    _completedFigure->SetWorldPosition(targetRect->WorldPosition());
    _completedFigure->SetActive(true);
    // The target is the local zero point, so the piece lands at its own origin within its parent,
    // wherever the flight began.
    co_await Tween::MoveLocal(_completedFigure, {}, _COMPLETE_FLY_TIME);
    endMoveAction();
}

} // namespace Quillmere
