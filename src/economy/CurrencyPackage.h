/*
 * Fits the general package to currencies by naming the service, the key type, the change event and
 * the way a total is granted.
 */
#pragma once

#include "economy/GrantPackage.h"

namespace Quillmere {

class CurrencyService;

class CurrencyPackage : public GrantPackage<CurrencyPackage, CurrencyService, CurrencyType> {
public:
    static constexpr Events ChangedEvent = Events::CurrencyChanged;

    using GrantPackage::GrantPackage;
    // Needs no conversion, unlike the overload for reward types.
    CurrencyPackage& AddCurrency(CurrencyType type, int count) { return Add(type, count); }
    CurrencyPackage& AddCurrency(RewardTypeEnum type, int count); // throws for what is no currency
    void Grant(CurrencyType type, int total);
    static Parameters ParameterOf(CurrencyType type);
};

} // namespace Quillmere
