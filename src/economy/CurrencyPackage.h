#pragma once

#include "core/data/RewardEnums.h"
#include "engine/data/Record.h"
#include "engine/objects/Ref.h"

#include <string>
#include <vector>

namespace Quillmere {

class AnalyticsService;
class CurrencyService;

// Several currencies granted together: one notification each, one save, one event.
class CurrencyPackage : public Record {
public:
    CurrencyPackage(Ref<CurrencyService> currencyService, Ref<AnalyticsService> analyticsService,
                    EconomicOperation economicOperation, std::string source, std::string additionalInfo);

    void SetBoughtDetails(std::string orderId, std::string productId, double price, std::string currencyCode);
    CurrencyPackage& AddCurrency(CurrencyType type, int count);   // throws for a negative count
    CurrencyPackage& AddCurrency(RewardTypeEnum type, int count); // and for what is no currency
    CurrencyPackage& WithoutSave();
    CurrencyPackage& WithoutNotifications();
    void ApplyChanges();

private:
    struct Change {
        CurrencyType type;
        int total;
    };
    void Commit();
    void SendEvent();

    std::vector<Change> _currencyChanges; // in the order in which each came first
    Ref<CurrencyService> _currencyService;
    Ref<AnalyticsService> _analyticsService;
    EconomicOperation _economicOperation;
    std::string _source, _additionalInfo, _orderId, _productId, _currencyCode;
    double _price = 0;
    bool _withoutSave = false, _withoutNotifications = false;
};

} // namespace Quillmere
