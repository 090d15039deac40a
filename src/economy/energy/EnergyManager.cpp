/*
 * Changes the saved energy count and the saved end of infinite energy, and tells listeners through
 * events. Both values live in the game data and are read anew on each call. Infinite energy is a
 * point in time, not a flag: it is on while at least one whole second is left, and a countdown
 * task reports the rest each second.
 */
#include "economy/energy/EnergyManager.h"

#include "core/Numbers.h"
#include "core/configs/BalanceConfig.h"
#include "core/data/Data.h"
#include "core/data/Dates.h"
#include "core/data/GameData.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "engine/async/Scheduler.h"
#include "services/notifications/NotificationController.h"

namespace Quillmere {

static GameData& Saved() { return *DataController::Instance()->GetGameData(); }

EnergyManager& EnergyManager::Instance() { return Part<EnergyManager>(); }

int EnergyManager::GetCurrentEnergy() const { return Saved().CurrentEnergy; }

int EnergyManager::GetCurrentInfinityTimer() const {
    // Clamped as a double before the cast, which would be undefined for a value outside the range
    // of int. 0.4 seconds left become 0 and already count as ended.
    double left = SecondsBetween(DateTime::Now(), DateFromText(Saved().TimeEndInfinityEnergy));
    return static_cast<int>(std::clamp(left, 0.0, 2e9));
}

int EnergyManager::LevelCost() { return RepositoryBase::ConfigRepository().Balance->_startingGameCost; }

void EnergyManager::UpdateEnergyInfo() {
    UpdateCurrentEnergyAction.Raise(GetCurrentEnergy(), _maxEnergy);
    if (!IsEnergyInfinity()) return UpdateEnergyTimerAction.Raise(_currentTimer);
    // SetIsInfinityEnergy comes here at each extension, so the old countdown is dropped first; two
    // of them would both raise the timer.
    _countdown.Drop();
    _countdown = CountInfinityDown();
}

Task<> EnergyManager::CountInfinityDown() {
    for (; IsEnergyInfinity(); co_await RealSeconds(1))
        UpdateInfinityEnergyTimerAction.Raise(static_cast<float>(GetCurrentInfinityTimer()));
    UpdateInfinityAction.Raise(false);
}

void EnergyManager::RestartTimer() {
    _currentTimer =
        static_cast<float>(RepositoryBase::ConfigRepository().Balance->energyBalance->recoveryTimer);
    Saved().EnergyStartTimerDataSave = DateText(DateTime::Now());
}

void EnergyManager::AddEnergyFromCurrencyService(int count, bool isBuy, bool isRealBuy) {
    int& energy = Saved().CurrentEnergy;
    // A count already above the maximum isn't cut back: with 12 of 10, energy that returns with
    // time leaves 12, while 3 bought make 15.
    int most = isBuy || isRealBuy ? std::numeric_limits<int>::max() : std::max(energy, _maxEnergy);
    Increase(energy, count);
    energy = std::min(energy, most);
    NotificationController::RegisterPushNotifications();
    if (!isBuy) RestartTimer();
}

void EnergyManager::RemoveEnergy(int value, const Action& completeRemoveAction,
                                 const Action& buyEnergyAction) {
    if (IsEnergyInfinity()) return completeRemoveAction();
    int& energy = Saved().CurrentEnergy;
    if (energy < value) return buyEnergyAction();
    // Tested before the subtraction, because the recovery time starts when the count leaves the
    // full state.
    if (energy >= _maxEnergy) RestartTimer();
    energy -= value;
    UpdateCurrentEnergyAction.Raise(energy, _maxEnergy);
    completeRemoveAction();
    NotificationController::RegisterPushNotifications();
    DataController::Instance()->Save();
}

void EnergyManager::SetIsInfinityEnergy(int timeSeconds) {
    // Adds to what is left or starts from now: 100 seconds left plus 300 give 400, while an end in
    // the past gives 300.
    DateTime end = std::max(DateFromText(Saved().TimeEndInfinityEnergy), DateTime::Now());
    Saved().TimeEndInfinityEnergy = DateText(end.AddSeconds(timeSeconds));
    UpdateInfinityAction.Raise(true);
    UpdateEnergyInfo();
}

void EnergyManager::ResetIsInfinityEnergy() {
    Saved().TimeEndInfinityEnergy = DateText(DateTime::Now());
    UpdateInfinityAction.Raise(false);
}

} // namespace Quillmere
