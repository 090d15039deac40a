/*
 * Carries one task from its price tag to its payment. Init stores the task's data and the
 * callbacks, and a tap goes out through the click callback. ShowTaskConfirm packs the stored data
 * for the confirmation callback, and completing that confirmation leads back to TryUse, which
 * hands over item, currency and cost. The tutorial flag runs beside this path and keeps the arrow
 * visible when ordinary hints are stopped.
 */
#include "renovation/room/BuildRoomItemButton.h"

#include "engine/platform/Localization.h"
#include "renovation/Renovation.h"
#include "ui/tutorial/SmartHintArrow.h"

namespace Quillmere {

void BuildRoomItemButton::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), BuildRoomItemButton, _clickAnimation, buildButton, costText,
           _costContainer, _freeCostContainer, anim, starTran, frameTran, _arrowHint, typeImg, currencyImg);
}

void BuildRoomItemButton::OnStart() {
    buildButton->clicked.Add(this, &BuildRoomItemButton::OnClick);
    // Read once at start, so the bubble keeps this opening point even if the frame is moved
    // afterwards.
    _createPosForTaskConfirm = frameTran->WorldPosition();
}

void BuildRoomItemButton::Init(Ref<VisualRoomItem> visualRoomItem, bool isClean, int index,
                               RewardTypeEnum currencyType, int cost, std::string nameKey, bool useInTutorial,
                               Shared<Sprite> typeIcon, Shared<Sprite> currencyIcon,
                               Room::ClickAction clickAction, Room::TryUseAction tryUseAction,
                               Room::ConfirmAction showTaskConfirmAction) {
    _isClean = isClean;
    _clickAction = std::move(clickAction);
    _tryUseAction = std::move(tryUseAction);
    _showTaskConfirmAction = std::move(showTaskConfirmAction);
    _indexInGroup = index;
    _nameKey = std::move(nameKey);
    _visualRoomItem = std::move(visualRoomItem);
    // An item button without an item ends here, with its callbacks stored but its price and icons
    // untouched. The cleaning has no item and goes on with a zero offset.
    if (!_isClean && !_visualRoomItem) return;
    _confirmOffset = _isClean ? Vector2() : _visualRoomItem->ConfirmOffset();
    if (typeImg) typeImg->sprite = std::move(typeIcon);
    if (currencyImg && currencyIcon) currencyImg->sprite = std::move(currencyIcon);
    _cost = cost;
    _currencyType = currencyType;
    ShowPrice();
    if (useInTutorial) InvokeShowTutorial({});
}

void BuildRoomItemButton::ShowPrice() {
    // Exactly one of the two containers is on: a cost of 50 shows the price, a cost of 0 shows the
    // free label.
    _costContainer->SetActive(_cost != 0);
    _freeCostContainer->SetActive(_cost == 0);
    if (costText) costText->text = std::to_string(_cost);
}

void BuildRoomItemButton::OnClick() {
    _clickAction(this);
    if (_arrowHint) _arrowHint->Disappearance();
}

// The back button is withheld in one case, cleaning home 0. An item button passes the first test,
// and cleaning home 1 passes the second because 1 is not 0.
TaskConfirmContainer::TaskConfirmData BuildRoomItemButton::ConfirmData() {
    // The first cleaning must be done.
    bool canGoBack = !_isClean || Renovation::Instance()->SelectHomeIndex != 0;
    return {.targetObject = &Host(),
            .createPos = _createPosForTaskConfirm,
            .offset = _confirmOffset,
            .cost = _cost,
            .currency = _currencyType,
            .iconSprite = typeImg->sprite,
            .nameText = Localization::Translate(_nameKey),
            .completeAction = {this, &BuildRoomItemButton::TryUse},
            .canShowBackButton = canGoBack};
}

void BuildRoomItemButton::ShowTaskConfirm() {
    auto data = ConfirmData();
    if (!_clickAnimation) return _showTaskConfirmAction(data);
    _clickAnimation->Host().SetActive(true);
    _clickAnimation->timeScale = 2;
    // The handler of an earlier showing must go first, or a replay would open the confirmation
    // once for each handler added.
    _clickAnimation->ended.RemoveAll();
    _clickAnimation->ended.Add(this, [this, data] {
        _clickAnimation->Host().SetActive(false);
        _showTaskConfirmAction(data);
    });
    _clickAnimation->Play("frame_light", false);
}

void BuildRoomItemButton::TryUse() {
    _tryUseAction(_visualRoomItem, _currencyType, _cost, starTran, false, true);
}

void BuildRoomItemButton::InvokeShowTutorial(Action endTutorAction) {
    if (_arrowHint) _arrowHint->Appearance();
    _endTutorAction = std::move(endTutorAction);
    _isTutor = true;
}

void BuildRoomItemButton::TryEndTutor() {
    // The flag is cleared before the callback runs, so a second call, even one made from inside
    // the callback, does nothing.
    if (std::exchange(_isTutor, false)) _endTutorAction();
}

void BuildRoomItemButton::Hide() {
    // A button that is already invisible has nothing to hide, so its state is left alone. The
    // flying flag is reset either way, which lets the next StartFly play again.
    if (!anim->IsIn("Invisible")) anim->Play("Hide");
    _flyingActive = false;
}
void BuildRoomItemButton::Show() { anim->Play("Show"); }
void BuildRoomItemButton::MakeInvisible() { anim->Play("Invisible"); }
void BuildRoomItemButton::StartFly() {
    if (!std::exchange(_flyingActive, true)) anim->Play("Fly");
}

Routine BuildRoomItemButton::ShowSmartHint(bool canShowArrow, float period) {
    // The running hint is stopped before a new one starts, so two hints don't drive the same
    // arrow.
    _hint.Stop();
    return _hint = cr_ShowArrow(canShowArrow, period);
}

Routine BuildRoomItemButton::cr_ShowArrow(bool canShowArrow, float period) {
    if (canShowArrow && _arrowHint) co_await _arrowHint->PointFor(period);
}

// The finger at the very first task stays until it is tapped.
void BuildRoomItemButton::StopSmartHint() {
    _hint.Stop();
    if (_arrowHint && !_isTutor) _arrowHint->Disappearance();
}

} // namespace Quillmere
