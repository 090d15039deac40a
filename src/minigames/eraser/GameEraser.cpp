/*
 * Rubs a cover away along the path of a dragger's handle. The dragger's isDown starts and ends a
 * stroke, its currentDragPos extends it, and its additional actions carry the dust along.
 * Completion is checked on release only, so a stroke is never broken off midway by success.
 */
#include "minigames/eraser/GameEraser.h"

#include "core/sound/SoundManager.h"

namespace Quillmere {

void GameEraser::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), GameEraser, targetTexture, paint, dragger, _dustContainer);
}

void GameEraser::Init(Action firstClickAction, Action gameComplete) {
    _firstClickAction = std::move(firstClickAction);
    _gameComplete = std::move(gameComplete);
    paint->startTexture2D = targetTexture;
    paint->Host().SetActive(true);
    paint->Init();
    // Input stays off after Init until other code sets isCanClick.
    dragger->isCanClick = false;
    dragger->isDown.Add(this, &GameEraser::OnDown);
    dragger->currentDragPos.Add(this, &GameEraser::OnDrag);
    PointerAction dust(this, &GameEraser::UpdatePositionForDustContainer);
    dragger->Init(dust, dust);
}

void GameEraser::OnDown(bool isDown) {
    if (!isDown) return OnRelease();
    // The action is taken out of the field before it is called, so it runs on the first press
    // alone.
    std::exchange(_firstClickAction, {})();
    lastPaintPoint = dragger->Handle()->LocalPosition();
    paint->Draw(lastPaintPoint, true);
    if (_dustContainer) _dustContainer->Play();
    SoundManager::SetLoop(ClipType::CleanInMiniGame, true);
}

void GameEraser::OnRelease() {
    SoundManager::SetLoop(ClipType::CleanInMiniGame, false);
    if (_dustContainer) _dustContainer->Stop();
    if (!paint->IsComplete()) return;
    paint->Host().SetActive(false);
    dragger->isCanClick = false;
    _gameComplete();
}

// Another finger may leave the game while this one rubs.
void GameEraser::OnDisable() { SoundManager::SetLoop(ClipType::CleanInMiniGame, false); }

void GameEraser::OnDrag(Vector2) {
    if (!dragger->isDown.Get()) return;
    // The handle is read again in local space, because the published place may be in world space.
    Vector2 point = dragger->Handle()->LocalPosition();
    // Each piece begins where the last one ended: handle places A, B and C paint A to B, then B to
    // C, with no gaps on a fast drag.
    paint->DrawBetweenPoint(std::exchange(lastPaintPoint, point), point);
}

void GameEraser::UpdatePositionForDustContainer(PointerEvent event) {
    if (_dustContainer) _dustContainer->Host().SetWorldPosition(event.world);
}

} // namespace Quillmere
