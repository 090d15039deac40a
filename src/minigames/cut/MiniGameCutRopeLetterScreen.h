/*
 * Divides the world around its origin into quarters: a swipe whose ends lie in two neighbouring
 * quarters cuts the rope between them, and the fourth cut ends the game.
 */
#pragma once

#include "minigames/cut/LetterRopeLine.h"
#include "minigames/cut/MiniGameCutRopeScreen.h"
#include "minigames/cut/SwipeZone.h"

namespace Quillmere {

// A cross of ropes around a letter; each swipe cuts one arm.
class MiniGameCutRopeLetterScreen : public MiniGameCutRopeScreen {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<MiniGameCutRopeScreen>(), MiniGameCutRopeLetterScreen, _swipeZone, _upLine,
               _leftLine, _rightLine, _downLine);
    }

protected:
    void OnCreate() override;
    void PlaceTutorial() override;

private:
    void OnEndCut(Vector2 startCutPos, Vector2 endCutPos);
    // Empty for a swipe that stays in its quarter or ends in the opposite one.
    Ref<LetterRopeLine> ArmBetween(Vector2 start, Vector2 end) const;

    Ref<SwipeZone> _swipeZone;
    Ref<LetterRopeLine> _upLine, _leftLine, _rightLine, _downLine;
    int _completedLinesCount = 0;
};

} // namespace Quillmere
