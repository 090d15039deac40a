/*
 * Changes the energy count and the end of infinite energy directly in the saved game data. Each
 * change then raises EnergyChanged, and changes of the count also register the push notifications
 * anew. Nothing here saves the data; that is left to the caller.
 */
#include "economy/EnergyManager.h"

#include "core/Numbers.h"
#include "core/data/Dates.h"
#include "core/save/DataController.h"
#include "services/notifications/NotificationController.h"

namespace Quillmere {

EnergyManager& EnergyManager::Instance() { return Part<EnergyManager>(); }

bool EnergyManager::IsEnergyInfinity() const {
    return DateFromText(DataController::Instance()->GetGameData()->TimeEndInfinityEnergy) > DateTime::Now();
}

void EnergyManager::RemoveEnergy(int count) {
    auto data = DataController::Instance()->GetGameData();
    if (data->CurrentEnergy >= count) data->CurrentEnergy -= count;
    UpdateEnergyInfo();
    NotificationController::RegisterPushNotifications();
}

void EnergyManager::AddEnergyFromCurrencyService(int count) {
    auto data = DataController::Instance()->GetGameData();
    Increase(data->CurrentEnergy, count);
    UpdateEnergyInfo();
    NotificationController::RegisterPushNotifications();
}

void EnergyManager::SetIsInfinityEnergy(int seconds) {
    auto data = DataController::Instance()->GetGameData();
    // Counts from the later of the saved end and now: with 600 seconds left, 300 more end in 900,
    // while an end already past adds nothing.
    DateTime end = std::max(DateFromText(data->TimeEndInfinityEnergy), DateTime::Now());
    data->TimeEndInfinityEnergy = DateText(end.AddSeconds(seconds));
    UpdateEnergyInfo();
}

} // namespace Quillmere
