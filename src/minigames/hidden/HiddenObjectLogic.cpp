/*
 * Runs a search for hidden items from the first tap to the closing animation. A tapped item
 * arrives in FindItem, which gives it to the next unused carrier and sends it flying to its row in
 * the panel; OnItemLanded then marks the row and, once the count is full, calls Win. The index an
 * item gets in Init ties it to its row, so both follow the order of _visualHiddenItems. Beside
 * this, a booster click sends a flight to an item still to be found and lets it glimmer, and a
 * timed arrow draws the eye to the booster.
 */
#include "minigames/hidden/HiddenObjectLogic.h"

#include "core/sound/SoundManager.h"
#include "engine/data/Log.h"
#include "engine/platform/Localization.h"
#include "ui/FlyCurrencyAfterCollect.h"
#include "ui/RewardMaterialController.h"

#include <algorithm>

namespace Quillmere {

void HiddenObjectLogic::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), HiddenObjectLogic, _hiddenObjectsPanel, _visualHiddenItems, _flyContainers,
           _dustEffect, _dustPointer, _additionalDustPointers, _booster, _boosterHintArrow, _hintEffect,
           _useTutorial, _tutorialObject)
        .Method("OnCompleteShowAnim", &HiddenObjectLogic::OnCompleteShowAnim)
        .Method("EndWin", &HiddenObjectLogic::EndWin)
        .Awaits("Show", "OnCompleteShowAnim")
        .Awaits("Hide", "EndWin");
}

void HiddenObjectLogic::Init(Ref<MiniGameScreen> screen) {
    _targetMiniGame = std::move(screen);
    std::vector<std::string> names;
    for (std::size_t i = 0; i < _visualHiddenItems.size(); ++i) {
        const auto& item = _visualHiddenItems[i];
        item->Init(static_cast<int>(i), {this, [this] { ClickItem(); }}, this);
        std::string name = Localization::Translate(item->NameKey());
        // A missing translation still takes a place in the list; skipping it would shift the later
        // names away from the rows their items fly to.
        names.push_back(name.empty() ? "Item" : name);
    }
    _hiddenObjectsPanel->Init(names);
    InitDust();
    if (_booster) _booster->Init({this, &HiddenObjectLogic::BoosterClick});
}

void HiddenObjectLogic::InitDust() {
    PointerAction dust(this, &HiddenObjectLogic::ShowDust);
    if (_dustPointer) _dustPointer->InitPointer(dust, {}, {});
    for (const auto& pointer : _additionalDustPointers) pointer->InitPointer(dust, {}, {});
}

void HiddenObjectLogic::ShowDust(PointerEvent event) {
    SoundManager::PlayEffect(ClipType::Click);
    _dustEffect->Host().SetWorldPosition(event.world);
    _dustEffect->Play();
    // A tap beside the items ends a running hint, whichever item it is on.
    for (const auto& item : _visualHiddenItems) item->StopHint();
}

void HiddenObjectLogic::OnCompleteShowAnim() {
    if (_useTutorial && _tutorialObject) _tutorialObject->SetActive(true);
    _isCanTapItem = true;
}

// One thing a second.
Task<> HiddenObjectLogic::ClickItem() {
    _isCanTapItem = false;
    co_await Seconds(1);
    _isCanTapItem = true;
}

void HiddenObjectLogic::FindItem(const Ref<VisualHiddenItem>& item) {
    Log::Info("FindItem");
    // Each find uses up one carrier, so there must be at least as many carriers as items.
    if (_flyItemIndex >= static_cast<int>(_flyContainers.size())) return;
    auto carrier = _flyContainers[static_cast<std::size_t>(_flyItemIndex++)];
    int itemIndex = item->Index();
    // The index has already moved on: the first find takes carrier 0 and passes 1, the number of
    // items found so far.
    carrier->Init(_flyItemIndex, item, _hiddenObjectsPanel->GetFinalPos(itemIndex),
                  {this, [this, itemIndex](int count) { OnItemLanded(itemIndex, count); }});
    SoundManager::PlayEffect(ClipType::ShowTutorial);
    item->Host().SetParent(carrier->ItemParent());
    carrier->StartFly();
    StartWaitForHints();
    if (!_tutorialObject || !_useTutorial || !_tutorialObject->IsSwitchedOn()) return;
    _tutorialObject->SetActive(false);
    // Cleared so that the tutorial object is not switched on again by a later OnCompleteShowAnim.
    _useTutorial = false;
}

void HiddenObjectLogic::OnItemLanded(int itemIndex, int count) {
    _hiddenObjectsPanel->OnItemFound(itemIndex);
    if (count >= static_cast<int>(_visualHiddenItems.size())) Win();
}

Task<> HiddenObjectLogic::Win() {
    // From here on BoosterClick does nothing, though the screen stays for another second.
    _completed = true;
    if (_booster) _booster->Stop();
    co_await Seconds(1);
    // The player may have skipped during the pause, so this is asked after it and not before.
    // Describe ties "Hide" to EndWin, which leaves the mini game.
    if (!_targetMiniGame->IsSkip() && _targetMiniGame->Anim()) _targetMiniGame->Anim()->Play("Hide");
}

void HiddenObjectLogic::OnSkip() {
    FlyCurrencyAfterCollect::Instance()->TryCancelCurrentFlyLeanTween();
    if (_booster) _booster->Stop();
}

void HiddenObjectLogic::BoosterClick() {
    if (_completed) return;
    // The first item in list order that is not found yet; with items 0 and 2 found, the flight
    // goes to 1.
    auto target =
        std::ranges::find_if(_visualHiddenItems, [](const auto& item) { return item && !item->IsFound(); });
    if (target == _visualHiddenItems.end()) return;
    FlyCurrencyAfterCollect::Flight flight;
    flight.flyingEndAction = Action(this, [this, item = *target] { PointAt(item); });
    flight.startPos = &_booster->Host();
    flight.endPos = &(*target)->Host();
    flight.parent = &RewardMaterialController::Instance()->Host();
    flight.material = TypeMaterialReward::EMPTY;
    flight.useTailParticle = true;
    FlyCurrencyAfterCollect::Instance()->OnRewardTweenCustom(std::move(flight));
    _booster->LockForTime(LOCK_BOOSTER_TIME);
    StartWaitForHints();
}

void HiddenObjectLogic::PointAt(const Ref<VisualHiddenItem>& item) {
    // The item can be found while the booster's flight is still on its way to it, so it is checked
    // again on arrival.
    if (!item || item->IsFound()) return;
    _hintEffect->Host().SetWorldPosition(item->Host().WorldPosition());
    _hintEffect->Play();
    item->PlayHint();
}

void HiddenObjectLogic::StartWaitForHints() {
    // The old wait has to end first, or its arrow could appear too early after a new find.
    StopWaitForHints();
    _hintWait = WaitForHints();
}

void HiddenObjectLogic::StopWaitForHints() {
    _hintWait.Stop();
    if (_boosterHintArrow) _boosterHintArrow->Disappearance();
}

Routine HiddenObjectLogic::WaitForHints() {
    co_await Seconds(BOOSTER_HINT_WAIT);
    // While the tutorial object is on, the arrow is left out and this wait ends; the next find,
    // booster click or enabling starts another.
    if (_boosterHintArrow && (!_tutorialObject || !_tutorialObject->IsSwitchedOn()))
        _boosterHintArrow->Appearance();
}

} // namespace Quillmere
