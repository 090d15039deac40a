/*
 * Makes a coin appear and vanish through the scale of its icon, while the object itself stays
 * switched on.
 */
#include "daily/grid/GridCoinCell.h"

namespace Quillmere {

void GridCoinCell::Describe(TypeBuilder& type) {
    FIELDS(type.Base<BoardCell>(), GridCoinCell, iconTran, iconImg, _giveCoinEffect, cost);
}

void GridCoinCell::Setup(int newCost) {
    cost = newCost;
    iconTran->SetScale(1);
}

void GridCoinCell::AnimateDisappearance(Action onEnd) {
    // Without an icon active in the scene no tween starts and onEnd does not run.
    if (!iconTran || !iconTran->IsActiveInScene()) return;
    Tween::Scale(iconTran, {0, 0}, DISAPPEARANCE_TIME).OnEnd(std::move(onEnd));
}

void GridCoinCell::AnimateInvisible() { iconTran->SetScale(0); }

void GridCoinCell::AnimateAppearance(float) { iconTran->SetScale(1); }

void GridCoinCell::ViewCoinEffect(bool isActive, Ref<Object> parent) {
    // A parent is needed for switching the effect off as well.
    if (!_giveCoinEffect || !parent) return;
    _giveCoinEffect->SetParent(std::move(parent));
    _giveCoinEffect->SetActive(isActive);
}

void GridCoinCell::MoveForSpawn(Vector2 toPos, float) {
    if (!Host().IsActiveInScene()) return;
    _position = toPos;
    // Only the height is animated, so the coin must already stand in the right column.
    Tween::AnchorY(&Host(), toPos.y, 0.2f);
}

} // namespace Quillmere
