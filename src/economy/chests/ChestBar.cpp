/*
 * Shows the picture of the active chest and counts its wait down. The data handler is asked afresh
 * when the chest's data change, the bar is enabled or the focus returns; in between, OnFrame
 * lowers a timer of its own and FillTime draws it. When that runs out, EndTimer asks the handler
 * again.
 */
#include "economy/chests/ChestBar.h"

#include "core/TimeConverter.h"
#include "core/data/Data.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "economy/chests/ChestDataHandler.h"
#include "economy/chests/ChestsConfig.h"

namespace Quillmere {

void ChestBar::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), ChestBar, chestImage, timerText, _badgeChest, _timerLableObject,
           _progressBar);
}

void ChestBar::OnCreate() {
    DataController::Instance()->ChestDataHandler().ChestDataChanged.Add(this, &ChestBar::OnChestDataChanged);
}

void ChestBar::OnEnable() {
    _badgeChest->Init();
    OnChestDataChanged();
}

void ChestBar::OnFocus(bool isFocused) {
    // The handler measures by the clock, while the timer here only adds up frames, so coming back
    // corrects it.
    if (isFocused) OnChestDataChanged();
}

void ChestBar::UpdateBadge() {
    _badgeChest->Host().SetActive(true);
    _badgeChest->Init();
}

void ChestBar::OnChestDataChanged() {
    auto& chests = DataController::Instance()->ChestDataHandler();
    bool isActive = chests.IsActiveChest();
    // With no active chest the middle one lends its picture, and the zero time keeps timer and
    // label off.
    ChestType type = isActive ? chests.ActiveChestType() : ChestType::middle;
    int time = isActive ? chests.CheckChestTime() : 0;
    chestImage->sprite = RepositoryBase::ConfigRepository().Chests->GetChestsUI()->GetChestUI(type)->Icon();
    // The whole wait and not what is left, because FillTime divides by it: 900 of 3600 seconds
    // left put the bar at 0.25.
    _activeChestTime = static_cast<float>(chests.GetOpeningSeconds(type));
    simpleTimer.SetTime(static_cast<float>(time));
    simpleTimer.SetTimerActive(time >= 1);
    if (_timerLableObject) _timerLableObject->SetActive(time >= 1);
}

void ChestBar::OnFrame() {
    if (!simpleTimer.IsTimerOn()) return;
    simpleTimer.RemoveTime(Clock::Delta());
    FillTime(simpleTimer.Timer());
}

void ChestBar::FillTime(float time) {
    timerText->text = TimeConverter::GetTimeString(static_cast<double>(time), true);
    if (_progressBar) _progressBar->value = time / _activeChestTime;
    if (time <= 0) EndTimer();
}

void ChestBar::EndTimer() {
    simpleTimer.SetTimerActive(false);
    // Should the handler still count a second or more, this starts the timer again.
    OnChestDataChanged();
}

} // namespace Quillmere
