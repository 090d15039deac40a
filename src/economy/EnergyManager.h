#pragma once

#include "core/Quillmere.h"
#include "engine/async/Event.h"

namespace Quillmere {

// Energy, the price of starting levels. It is switched off in this build: prices in energy are not taken.
class EnergyManager : public Entity {
public:
    static EnergyManager& Instance();

    Event<> EnergyChanged;

    void Init() { _isEnergyActive = false; }
    bool IsEnergyActive() const { return _isEnergyActive; }
    bool IsEnergyInfinity() const; // while the saved end time has not come
    void RemoveEnergy(int count);  // nothing when it does not suffice
    void AddEnergyFromCurrencyService(int count);
    void SetIsInfinityEnergy(int seconds); // added to what is left
    void UpdateEnergyInfo() { EnergyChanged.Raise(); }

private:
    bool _isEnergyActive = false;
};

} // namespace Quillmere
