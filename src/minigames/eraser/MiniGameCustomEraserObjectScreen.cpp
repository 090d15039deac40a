/*
 * Sends each pointer event on the held thing two ways: the thing follows the finger, and the
 * eraser's dragger does the rubbing. The handlers are bound on creation and rely on the order
 * press, drag, release, because the press records the offset that the drags subtract.
 */
#include "minigames/eraser/MiniGameCustomEraserObjectScreen.h"

namespace Quillmere {

void MiniGameCustomEraserObjectScreen::Describe(TypeBuilder& type) {
    FIELDS(type.Base<MiniGameEraserScreen>(), MiniGameCustomEraserObjectScreen, _customEraser);
}

void MiniGameCustomEraserObjectScreen::OnCreate() {
    MiniGameEraserScreen::OnCreate();
    using Self = MiniGameCustomEraserObjectScreen;
    _customEraser->Init({this, &Self::Take}, {this, &Self::Carry}, {this, &Self::LetGo});
}

void MiniGameCustomEraserObjectScreen::Take(PointerEvent event) {
    // Keeps the grip: with the thing at (3, 2) and a press at (4, 2) the offset is (1, 0), so the
    // first drag does not pull its centre under the finger.
    _startTapOffset = event.world - _customEraser->Host().WorldPosition();
    _gameEraser->Dragger()->PointerDown(event);
}

void MiniGameCustomEraserObjectScreen::Carry(PointerEvent event) {
    _customEraser->Host().SetWorldPosition(event.world - _startTapOffset);
    _gameEraser->Dragger()->PointerDrag(event);
}

void MiniGameCustomEraserObjectScreen::LetGo(PointerEvent event) {
    // Zero is local, so the parent's origin is the resting place.
    _customEraser->Host().SetLocalPosition({});
    _gameEraser->Dragger()->PointerUp(event);
}

} // namespace Quillmere
