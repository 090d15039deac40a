#pragma once

#include "engine/animation/Tween.h"
#include "minigames/cut/MiniGameCutRopeScreen.h"
#include "minigames/cut/RopeLineTape.h"
#include "minigames/cut/SwipeZone.h"

namespace Quillmere {

// A tape across something, to be cut at both ends.
class MiniGameCutTapeScreen : public MiniGameCutRopeScreen {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<MiniGameCutRopeScreen>(), MiniGameCutTapeScreen, _leftCutLine, _rightCutLine,
               _lineRectTransform, _swipeZone);
    }

protected:
    void OnCreate() override;
    void PlaceTutorial() override;

private:
    static constexpr float MAX_DISTANCE_X = 1;     // world units
    static constexpr float CHANGE_WIDTH_STEP = 40; // that the tape loses with each cut
    static constexpr float HANGING_ANGLE = 24;

    void OnEndCut(Vector2 startCutPos, Vector2 endCutPos);
    static bool Meets(const RopeLineTape& end, Vector2 startCutPos, Vector2 endCutPos);
    void HangFrom(float pivot);
    void OnCut();

    Ref<RopeLineTape> _leftCutLine, _rightCutLine;
    Ref<Object> _lineRectTransform;
    Ref<SwipeZone> _swipeZone; // in the middle of the world
    int _cuttingLinesCount = 0;
    Tween _swing;
};

} // namespace Quillmere
