#pragma once

#include "core/Quillmere.h"
#include "engine/async/Task.h"
#include "engine/base/Callback.h"
#include "engine/base/Event.h"

namespace Quillmere {

// Energy, the price of starting levels. It is switched off in this build: prices in energy are not taken, and
// none comes back with time. What is earned or bought is kept all the same.
class EnergyManager : public Entity {
public:
    static EnergyManager& Instance();

    Event<float> UpdateEnergyTimerAction, UpdateInfinityEnergyTimerAction; // seconds
    Event<bool> UpdateInfinityAction;                                      // infinite energy begins or ends
    Event<int, int> UpdateCurrentEnergyAction;                             // the count, and its maximum

    void Init() { _isEnergyActive = false; }
    int GetCurrentEnergy() const;
    int GetMaxEnergy() const { return _maxEnergy; }
    bool IsFullEnergy() const { return GetCurrentEnergy() >= _maxEnergy; }
    bool IsEnergyActive() const { return _isEnergyActive; }
    bool IsEnergyInfinity() const { return GetCurrentInfinityTimer() > 0; }
    int GetCurrentInfinityTimer() const; // whole seconds to the saved end
    static int LevelCost();              // of starting a level

    void UpdateEnergyInfo(); // tells the state of now, and then how infinite energy runs out
    // Only what comes back with time stops at the maximum.
    void AddEnergyFromCurrencyService(int count, bool isBuy, bool isRealBuy);
    void Earn(int count) { AddEnergyFromCurrencyService(count, true, false); }
    void Bought(int count) { AddEnergyFromCurrencyService(count, true, true); }
    // Takes nothing when it does not suffice, and asks for more instead.
    void RemoveEnergy(int value, const Action& completeRemoveAction = {}, const Action& buyEnergyAction = {});
    void SetIsInfinityEnergy(int timeSeconds); // added to what is left
    void ResetIsInfinityEnergy();

private:
    void RestartTimer();
    Task<> CountInfinityDown();

    bool _isEnergyActive = false;
    int _maxEnergy = 0; // there is nothing to fill up while it is off
    float _currentTimer = 0;
    Task<> _countdown;
};

} // namespace Quillmere
