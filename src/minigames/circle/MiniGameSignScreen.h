#pragma once

#include "minigames/MiniGameStrokeScreen.h"
#include "minigames/circle/SignMaskPointer.h"

namespace Quillmere {

// The player draws a full circle around something.
class MiniGameSignScreen : public MiniGameStrokeScreen {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<MiniGameStrokeScreen>(), MiniGameSignScreen, _maskPointer);
    }

protected:
    void OnCreate() override;
    // Points count from the middle of the circle.
    virtual void OnZoneDown(Vector2 tapPos);
    virtual void OnZoneDrag(Vector2 tapPos);
    virtual void OnZoneUp();

    Ref<SignMaskPointer> _maskPointer;

private:
    static constexpr float MIN_PROGRESS = 0.025f, NEEDED_PROGRESS = 0.95f, MAX_PROGRES_CHANGE_STEP = 0.1f;

    bool IsClockwise(Vector2 tapPos) const;
    float CalculateProgress(Vector2 tapPos) const;

    Vector2 _startTapPos;
    float _currentProgress = 0; // the way round is open while it is at its least
};

} // namespace Quillmere
