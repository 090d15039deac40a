/*
 * Fills the panel beside the board and pulses its icon as items arrive. StartModifier reads the
 * active event, the item record and the number needed, and subscribes UpdateView to
 * ButterflyReceived; from then on each item received renews the text until Disable ends the
 * subscription. The number needed is read only in StartModifier, so a change of stage shows after
 * its next call.
 */
#include "events/ButterflyPanel.h"

#include "core/GameManager.h"
#include "core/data/Data.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/CoreRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "engine/data/Log.h"
#include "events/ButterflyModifier.h"

namespace Quillmere {

void ButterflyPanel::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), ButterflyPanel, _toScale, _icon, _iconTransform, _valueText,
           _foundedEffect, _scaleDuration);
}

void ButterflyPanel::StartModifier(const Shared<Sprite>& sprite, Ref<ButterflyModifier> modifier) {
    _activeEventData = RepositoryBase::CoreRepository().CoreEventData->ActiveEvent();
    _received.Dispose();
    _received = modifier->ButterflyReceived.Add(this, &ButterflyPanel::UpdateView);
    _butterflyInfo = DataController::Instance()->ModifierData()->butterflyData->GetButterflyInfo(
        GameManager::Instance()->CurrentGameType);
    _needItems = RepositoryBase::ConfigRepository()
                     .CoreEvents->GetEventById(_activeEventData->Id())
                     ->GetStageRequiredItemsNumber(_activeEventData->Stage());
    _icon->sprite = sprite;
    UpdateView();
    SetActive(true);
    // Set after the first UpdateView, so that filling in the text after a Disable plays no effect.
    _isShowing = true;
}

// Items that still wait to enter the stage are not counted.
void ButterflyPanel::UpdateView() {
    if (!_activeEventData) return;
    PlayFoundedEffect();
    // With 4 items in the stage and 3 collected on top, out of 10, the text reads 7/10.
    _itemsCount = _butterflyInfo->ItemCollectedCount + _activeEventData->StageProgress();
    _valueText->text = fmt::format("{}/{}", _itemsCount, _needItems);
}

Task<> ButterflyPanel::PlayFoundedEffect() {
    if (!_isShowing) co_return;
    Log::Info("PlayFoundedEffect");
    _foundedEffect->SetActive(true);
    _pulse.Kill();
    _pulse = Tween::Scale(_iconTransform, _toScale, _scaleDuration).Ease(Easing::InOutExpo);
    co_await _pulse;
    _foundedEffect->SetActive(false);
    // By default the icon takes 0.5 s to shrink and 0.25 s to come back.
    _pulse = Tween::Scale(_iconTransform, {1, 1}, _scaleDuration / 2).Ease(Easing::Linear);
}

void ButterflyPanel::Disable() {
    _isShowing = false;
    SetActive(false);
    _received.Dispose();
}

} // namespace Quillmere
