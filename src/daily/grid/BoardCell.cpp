/*
 * Glides a piece to an anchored position and calls back with its host on arrival. A piece hidden
 * in the scene is placed directly, and its callback runs before Move returns.
 */
#include "daily/grid/BoardCell.h"

#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "daily/GameSettings.h"

namespace Quillmere {

float BoardCell::MoveDuration() {
    return RepositoryBase::ConfigRepository().GameSettings->GetWordAnimation().GetLetterMoveDuration();
}

void BoardCell::Move(Vector2 toPos, Callback<Ref<Object>> animFinished, float) {
    StopEffects();
    _position = toPos;
    if (!Host().IsActiveInScene()) {
        Host().SetAnchoredPosition(toPos);
        return animFinished(&Host());
    }
    // A lower y in the same column counts as a fall: (40, 300) to (40, 100) speeds up and lands,
    // while (40, 300) to (90, 100) eases at both ends.
    bool isFalling = toPos.y < Host().AnchoredPosition().y && toPos.x == Host().AnchoredPosition().x;
    Tween::Anchor(&Host(), toPos, MoveDuration())
        .Ease(isFalling ? Easing::InQuad : Easing::InOutSine)
        .OnEnd(Action(this, [this, animFinished, isFalling] {
            if (isFalling) Land();
            animFinished(&Host());
        }));
}

// It gives way a little, and springs back.
void BoardCell::Land() {
    // The squash is relative to the present scale: 0.5 goes to 0.525 by 0.46 and back.
    Vector2 rest = Host().Scale();
    Tween::Scale(&Host(), rest * Vector2{1.05f, 0.92f}, 0.05f)
        .Ease(Easing::OutSine)
        .OnEnd(Action(this, [this, rest] { Tween::Scale(&Host(), rest, 0.12f).Ease(Easing::OutBack); }));
}

} // namespace Quillmere
