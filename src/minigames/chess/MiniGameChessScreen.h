#pragma once

#include "minigames/MiniGameScreen.h"
#include "minigames/chess/ChessCell.h"
#include "minigames/chess/ChessFigure.h"
#include "minigames/chess/ChessHint.h"

namespace Quillmere {

// The player puts chess pieces back on a board, wherever there is room.
class MiniGameChessScreen : public MiniGameScreen {
public:
    static void Describe(TypeBuilder& type);

protected:
    void OnCreate() override;

private:
    static constexpr int START_DELAY = 1000; // milliseconds

    Task<> InitLater();
    void OnFigureClick(int index);
    void OnCellClick(int index);
    void SetFocus(int figureIndex); // -1 for none

    std::vector<Ref<ChessHint>> _hints; // one for each square
    std::vector<Ref<ChessCell>> _cells;
    std::vector<Ref<ChessFigure>> _figures;
    Ref<Object> _continueText, _tutorObject;
    int _currentFigureIndex = -1, _completedFiguresCount = 0;
};

} // namespace Quillmere
