/*
 * Lets the player drag a copy of the chest's icon while the icon itself is hidden. OnDragBegin
 * makes the copy, a short tween brings it to the finger, and from then on OnDrag moves it, larger
 * the nearer it comes to the target. OnDrop passes the event to Assign; OnDragEnd gives the copy
 * to EndDrag and fades the icon in. The start action and the target have to be set before the
 * first drag.
 */
#include "economy/chests/ChestDragAndDrop.h"

#include "core/save/DataController.h"
#include "core/sound/SoundManager.h"
#include "economy/chests/ChestDataHandler.h"
#include "engine/data/Log.h"

namespace Quillmere {

void ChestDragAndDrop::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), ChestDragAndDrop, correctPivot, iconImage, _endPos, _dragAndDropContaner);
}

void ChestDragAndDrop::Init(Action additionalStartDragAction, Ref<Object> endPos) {
    _additionalStartDragAction = std::move(additionalStartDragAction);
    _endPos = std::move(endPos);
}

bool ChestDragAndDrop::IsCanDrag() const {
    return !DataController::Instance()->ChestDataHandler().IsActiveChest();
}

void ChestDragAndDrop::OnDragBegin(const PointerEvent& event) {
    if (_lockDrag || !IsCanDrag() || !IsEnabled() || !isDrag) return;
    SoundManager::PlayEffect(ClipType::Click);
    _dragHasBegan = true;
    // Copied before the icon is switched off below, or the copy would be hidden too.
    CreateTempIcon(event);
    _chestIconFadeTween.Kill();
    iconImage->SetEnabled(false);
}

void ChestDragAndDrop::CreateTempIcon(const PointerEvent& event) {
    auto& icon = iconImage->Host();
    Log::Info("By create temp icon local scale = {}", icon.Scale().x);
    currentDraggedObject = Object::Copy(Ref<Object>(&icon), _dragAndDropContaner);
    currentDraggedObject->SetPivot(correctPivot);
    currentDraggedObject->SetWorldPosition(icon.WorldPosition());
    _startDistance = Distance(icon.WorldPosition(), _endPos->WorldPosition());
    _finger = event.world;
    // Reads the finger anew at each step, so the copy meets it even when it moves on: at part 0.5
    // it is halfway between icon and finger.
    _beginDragPhaseTween =
        Tween::Value(this, 0, 1, _BEGIN_DRAG_PHASE_TIME, [this, start = icon.WorldPosition()](float part) {
            currentDraggedObject->SetWorldPosition(start + (_finger - start) * part);
            currentDraggedObject->SetScale(GrownScale(_finger, part));
        });
    _additionalStartDragAction();
}

// From its own size at the start to the final one at the target.
float ChestDragAndDrop::GrownScale(Vector2 from, float part) const {
    float distance = Distance(from, _endPos->WorldPosition());
    // Starting 400 away and now 100 away gives 0.75, three quarters of the way to the final scale.
    // Farther off than at the start counts as 0.
    float way = distance > _startDistance ? 0 : 1 - distance / _startDistance;
    return 1 + (_FINAL_SCALE - 1) * way * part;
}

void ChestDragAndDrop::OnDrag(const PointerEvent& event) {
    // Stored before the checks, because the opening tween needs it while this method still holds
    // back.
    _finger = event.world;
    if (_lockDrag || !_dragHasBegan || !currentDraggedObject || _beginDragPhaseTween.IsActive()) return;
    currentDraggedObject->SetWorldPosition(_finger);
    currentDraggedObject->SetScale(GrownScale(_finger));
}

void ChestDragAndDrop::OnDrop(const PointerEvent& event) {
    if (_lockDrag || !intractable || !IsEnabled() || !isDrag) return;
    Log::Info("Drop");
    Assign(event);
}

void ChestDragAndDrop::OnDragEnd(const PointerEvent&) {
    _dragHasBegan = false;
    // Without a copy the drag had been refused, and only the icon is looked after. The tween has
    // to stop, since it would go on moving a copy that the member no longer holds.
    if (auto icon = std::exchange(currentDraggedObject, {})) {
        _beginDragPhaseTween.Kill();
        EndDrag(icon);
    }
    ShowIcon();
}

void ChestDragAndDrop::ShowIcon() {
    _chestIconFadeTween.Kill();
    // An icon in full view stays as it is, so a refused drag does not make it blink.
    if (iconImage->IsEnabled() && iconImage->color.a >= 1) return;
    iconImage->SetEnabled(true);
    iconImage->color.a = 0;
    _chestIconFadeTween = Tween::Fade(iconImage, 1, 0.15f);
}

} // namespace Quillmere
