#pragma once

#include "core/data/GameEnums.h"
#include "core/data/RewardEnums.h"

#include <vector>

namespace Quillmere {

class AnalyticsService;
class BoosterService;

// Several boosters granted together: one notification each, one save, one event.
class BoosterPackage : public Record {
public:
    BoosterPackage(Ref<BoosterService> boosterService, Ref<AnalyticsService> analyticsService,
                   EconomicOperation economicOperation, std::string source, std::string additionalInfo);

    void SetBoughtDetails(std::string orderId, std::string productId, double price, std::string currencyCode);
    BoosterPackage& AddBooster(BoosterType type, int count); // throws for what cannot be granted
    BoosterPackage& WithoutSave();
    BoosterPackage& WithoutNotifications();
    void ApplyChanges();

private:
    struct Change {
        BoosterType type;
        int total;
    };
    void SendEvent();

    std::vector<Change> _boosterChanges; // in the order in which each came first
    Ref<BoosterService> _boosterService;
    Ref<AnalyticsService> _analyticsService;
    EconomicOperation _economicOperation;
    std::string _source, _additionalInfo, _orderId, _productId, _currencyCode;
    double _price = 0;
    bool _withoutSave = false, _withoutNotifications = false;
};

} // namespace Quillmere
