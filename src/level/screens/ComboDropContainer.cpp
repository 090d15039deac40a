/*
 * Moves two reusable drops, one level along the bar and one between two given points, in tasks
 * that the caller can await.
 */
#include "level/screens/ComboDropContainer.h"

#include "core/sound/SoundManager.h"
#include "engine/animation/Tween.h"

namespace Quillmere {

void ComboDropContainer::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), ComboDropContainer, flyAnim, dropParent, comboRecoverDropParent);
}

Task<> ComboDropContainer::FlyAsync(Ref<Object> from, Ref<Object> to) {
    if (flyAnim) flyAnim->Play("Fly");
    float height = to->WorldPosition().y;
    // Only x is taken from the start: from (100, 300) to (400, 900) the drop begins at (100, 900)
    // and flies level.
    dropParent->SetWorldPosition({from->WorldPosition().x, height});
    co_await Tween::Move(dropParent, {to->WorldPosition().x, height}, flyTime);
    SoundManager::PlayEffect(ClipType::DropToProgressbar, 1);
}

Task<> ComboDropContainer::VerticalFlyAsync(Vector2 start, Vector2 end, float duration) {
    auto drop = comboRecoverDropParent;
    drop->SetActive(true);
    drop->SetWorldPosition(start);
    // Turned over for a flight that rises or stays level.
    drop->SetRotation(start.y > end.y ? 0 : 180);
    drop->SetScale({0, 0});
    // Not awaited, so the drop grows while it already moves.
    Tween::Scale(drop, {1, 1}, 0.1f);
    co_await Tween::Move(drop, end, duration * 0.9f);
    // The task ends before this shrinking does: with a duration of 1 the move takes 0.9 and the
    // last 0.1 runs on alone.
    Tween::Scale(drop, {0, 0}, 0.1f).OnEnd(Action(drop.Find(), [drop] { drop->SetActive(false); }));
}

} // namespace Quillmere
