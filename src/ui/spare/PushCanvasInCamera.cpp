/*
 * Takes over the sorting of the object's canvas. Each enabling sets the layer back to "Default"
 * but leaves the order; without a canvas neither method does anything.
 */
#include "ui/spare/PushCanvasInCamera.h"

namespace Quillmere {

void PushCanvasInCamera::OnEnable() {
    _canvas = Get<Canvas>();
    if (!_canvas) return;
    _canvas->overrideSorting = true;
    _canvas->layer = "Default";
    Host().SetAsLastSibling();
}

void PushCanvasInCamera::SetSortingLayer() {
    if (!_canvas) return;
    _canvas->layer = "UI";
    _canvas->order = 5;
}

} // namespace Quillmere
