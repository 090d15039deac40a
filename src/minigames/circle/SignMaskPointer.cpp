/*
 * Passes press, drag and release on to the callbacks given in Init, and lets the caller turn, fill
 * and mirror the ring that shows the progress.
 */
#include "minigames/circle/SignMaskPointer.h"

namespace Quillmere {

void SignMaskPointer::Init(Callback<Vector2> downAction, Callback<Vector2> dragAction, Action upAction) {
    InitPointer({this, [downAction](PointerEvent event) { downAction(event.world); }},
                {this,
                 [dragAction](PointerEvent event) {
                     // Events marked still are dropped here, so dragAction never hears of them.
                     if (!event.still) dragAction(event.world);
                 }},
                {this, [upAction](PointerEvent) { upAction(); }});
}

void SignMaskPointer::SetRotation(float rotation) {
    _img->Host().SetRotation(rotation + 180); // it fills from above
    _lineTran->SetRotation(0);
}

void SignMaskPointer::SetProgress(float progress) {
    // At 0 the line is hidden, so an empty ring carries no mark.
    _lineTran->SetActive(progress > 0);
    _img->amount = progress;
}

void SignMaskPointer::SetDirection(bool isClockwise) {
    _isClockwiseDirection = isClockwise;
    // A negative x scale mirrors the ring, so one image fills either way round.
    Vector2 scale{isClockwise ? 1.0f : -1.0f, 1};
    _img->Host().SetScale(scale);
    _lineTran->SetScale(scale);
    _lineTran->SetRotation(0);
}

} // namespace Quillmere
