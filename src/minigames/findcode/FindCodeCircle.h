#pragma once

#include "core/Quillmere.h"
#include "engine/animation/Animator.h"
#include "engine/ui/PointerEvents.h"

namespace Quillmere {

// A ring that a drag turns freely and a tap turns by one step. Upright it is done.
class FindCodeCircle : public Component, public IPointerDown, public IPointerDrag, public IPointerUp {
public:
    static void Describe(TypeBuilder& type);
    bool IsWin() const { return _isWin; }
    void Init(Action turnAction, Action winAction);

    void OnPointerDown(const PointerEvent& event) override;
    void OnDrag(const PointerEvent& event) override;
    void OnPointerUp(const PointerEvent& event) override;

private:
    void SetRandomRotation();
    float AngleOf(const PointerEvent& event) const; // of the finger around the ring, 0 above it
    float Settled(float rotation) const;            // in one turn, and upright when it nearly is
    Task<> TapMove();
    void Win();

    Ref<Animator> _anim;
    float _step = 30, _time = 0.1f;                           // of a turn by tapping: degrees and seconds
    float _minDistanceForAutoMove = 1, _winDistanceAngle = 5; // degrees

    float _startTapAngle = 0, _startCircleAngle = 0;
    bool _isTapMove = false, _isManualMove = false, _isWin = false;
    Action _turnAction, _winAction;
};

} // namespace Quillmere
