/*
 * Translates between reward and currency types for a package and books its totals with the
 * currency service.
 */
#include "economy/CurrencyPackage.h"

#include "economy/CurrencyService.h"
#include "economy/QMEnumConvertor.h"

namespace Quillmere {

CurrencyPackage& CurrencyPackage::AddCurrency(RewardTypeEnum type, int count) {
    CheckCount(count);
    return Add(QMEnumConvertor::RewardTypeToCurrencyType(type), count);
}

void CurrencyPackage::Grant(CurrencyType currency, int total) {
    auto type = QMEnumConvertor::CurrencyTypeToRewardType(currency);
    // Both branches name Package as the source, which makes the service add the amount without
    // sending an event for each currency.
    if (_economicOperation == EconomicOperation::Bought)
        _service->BoughtCurrency(_productId, type, total, BoughtSource::Package);
    else
        _service->EarnCurrency(type, total, EarnedSource::Package, _additionalInfo);
}

Parameters CurrencyPackage::ParameterOf(CurrencyType type) {
    return QMEnumConvertor::CurrencyTypeToParameter(type);
}

} // namespace Quillmere
