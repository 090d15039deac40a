#include "economy/CurrencyPackage.h"

#include "core/Numbers.h"
#include "core/save/DataController.h"
#include "economy/CurrencyService.h"
#include "economy/QMEnumConvertor.h"
#include "engine/data/Letters.h"
#include "services/analytics/AnalyticsService.h"

#include <algorithm>
#include <stdexcept>

namespace Quillmere {

CurrencyPackage::CurrencyPackage(Ref<CurrencyService> currencyService, Ref<AnalyticsService> analyticsService,
                                 EconomicOperation economicOperation, std::string source,
                                 std::string additionalInfo)
    : _currencyService(std::move(currencyService)),
      _analyticsService(std::move(analyticsService)),
      _economicOperation(economicOperation),
      _source(std::move(source)),
      _additionalInfo(std::move(additionalInfo)) {}

void CurrencyPackage::SetBoughtDetails(std::string orderId, std::string productId, double price,
                                       std::string currencyCode) {
    _orderId = std::move(orderId);
    _productId = std::move(productId);
    _price = price;
    _currencyCode = std::move(currencyCode);
}

CurrencyPackage& CurrencyPackage::AddCurrency(CurrencyType type, int count) {
    if (count < 0) throw std::invalid_argument("Count is negative");
    auto known = std::ranges::find(_currencyChanges, type, &Change::type);
    if (known == _currencyChanges.end())
        _currencyChanges.push_back({type, count});
    else
        known->total = Saturated(std::int64_t{known->total} + count);
    return *this;
}

CurrencyPackage& CurrencyPackage::AddCurrency(RewardTypeEnum type, int count) {
    if (count < 0) throw std::invalid_argument("Count is negative");
    return AddCurrency(QMEnumConvertor::RewardTypeToCurrencyType(type), count);
}

CurrencyPackage& CurrencyPackage::WithoutSave() {
    _withoutSave = true;
    return *this;
}

CurrencyPackage& CurrencyPackage::WithoutNotifications() {
    _withoutNotifications = true;
    return *this;
}

void CurrencyPackage::ApplyChanges() {
    if (_currencyChanges.empty()) return;
    Commit();
    if (!_withoutNotifications) _currencyService->NotifyCachedChanges();
    if (!_withoutSave) DataController::Instance()->Save();
    SendEvent();
}

void CurrencyPackage::Commit() {
    for (const Change& change : _currencyChanges) {
        auto type = QMEnumConvertor::CurrencyTypeToRewardType(change.type);
        _currencyService->WithoutNotifications().WithoutSave();
        if (_economicOperation == EconomicOperation::Bought)
            _currencyService->BoughtCurrency(_productId, type, change.total, BoughtSource::Package);
        else
            _currencyService->EarnCurrency(type, change.total, EarnedSource::Package, _additionalInfo);
    }
}

void CurrencyPackage::SendEvent() {
    auto event = _analyticsService->CreateEvent(Events::CurrencyChanged);
    for (const Change& change : _currencyChanges)
        event.AddParameter(QMEnumConvertor::CurrencyTypeToParameter(change.type), change.total);
    if (_economicOperation == EconomicOperation::Bought) {
        _additionalInfo = _productId;
        event.AddParameter(Parameters::TransactionId, _orderId, false)
            .AddParameter(Parameters::ProductId, _productId, false)
            .AddParameter(Parameters::Price, _price, false)
            .AddParameter(Parameters::Currency, _currencyCode, false);
    }
    event.AddParameter(Parameters::Source, _source)
        .AddParameter(Parameters::Type, Letters::Lower(NameOf(_economicOperation)))
        .AddParameter(Parameters::AdditionInfo, _additionalInfo)
        .SetGameProgress()
        .SendEvent();
}

} // namespace Quillmere
