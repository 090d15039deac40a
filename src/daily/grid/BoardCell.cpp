#include "daily/grid/BoardCell.h"

#include "core/repositories/RepositoryBase.h"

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
    Tween::Anchor(&Host(), toPos, MoveDuration())
        .Ease(Easing::InOutSine)
        .OnEnd(Action(this, [this, animFinished] { animFinished(&Host()); }));
}

} // namespace Quillmere
