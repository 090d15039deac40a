#pragma once

#include "minigames/cut/LetterRopeLine.h"
#include "minigames/cut/MiniGameCutRopeScreen.h"
#include "minigames/cut/SwipeZone.h"

namespace Quillmere {

// Several ropes around a box; one swipe may cut more than one.
class MiniGameCutRopeBoxScreen : public MiniGameCutRopeScreen {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<MiniGameCutRopeScreen>(), MiniGameCutRopeBoxScreen, _swipeZone, _lines);
    }

protected:
    void OnCreate() override;
    void PlaceTutorial() override;

private:
    void OnEndCut(Vector2 startCutPos, Vector2 endCutPos);

    Ref<SwipeZone> _swipeZone; // in the middle of the world
    std::vector<Ref<LetterRopeLine>> _lines;
    int _completedLinesCount = 0;
};

} // namespace Quillmere
