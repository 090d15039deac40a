#include "level/BoosterPackage.h"

#include "core/Numbers.h"
#include "core/save/DataController.h"
#include "economy/QMEnumConvertor.h"
#include "engine/data/Letters.h"
#include "level/BoosterService.h"
#include "services/analytics/AnalyticsService.h"

#include <algorithm>
#include <stdexcept>

namespace Quillmere {

BoosterPackage::BoosterPackage(Ref<BoosterService> boosterService, Ref<AnalyticsService> analyticsService,
                               EconomicOperation economicOperation, std::string source,
                               std::string additionalInfo)
    : _boosterService(std::move(boosterService)),
      _analyticsService(std::move(analyticsService)),
      _economicOperation(economicOperation),
      _source(std::move(source)),
      _additionalInfo(std::move(additionalInfo)) {}

void BoosterPackage::SetBoughtDetails(std::string orderId, std::string productId, double price,
                                      std::string currencyCode) {
    _orderId = std::move(orderId);
    _productId = std::move(productId);
    _price = price;
    _currencyCode = std::move(currencyCode);
}

BoosterPackage& BoosterPackage::AddBooster(BoosterType type, int count) {
    if (count < 0) throw std::invalid_argument("Count is negative");
    if (type == BoosterType::None) throw std::invalid_argument("Booster type is NONE");
    auto known = std::ranges::find(_boosterChanges, type, &Change::type);
    if (known == _boosterChanges.end())
        _boosterChanges.push_back({type, count});
    else
        known->total = Saturated(std::int64_t{known->total} + count);
    return *this;
}

BoosterPackage& BoosterPackage::WithoutSave() {
    _withoutSave = true;
    return *this;
}

BoosterPackage& BoosterPackage::WithoutNotifications() {
    _withoutNotifications = true;
    return *this;
}

void BoosterPackage::ApplyChanges() {
    if (_boosterChanges.empty()) return;
    for (const Change& change : _boosterChanges) {
        _boosterService->WithoutNotifications().WithoutSave();
        if (_economicOperation == EconomicOperation::Bought)
            _boosterService->BoughtBooster(_productId, change.type, change.total, BoughtSource::Package);
        else
            _boosterService->EarnBooster(change.type, change.total, EarnedSource::Package, _additionalInfo);
    }
    if (!_withoutNotifications) _boosterService->NotifyCachedChanges();
    if (!_withoutSave) DataController::Instance()->Save();
    SendEvent();
}

void BoosterPackage::SendEvent() {
    auto event = _analyticsService->CreateEvent(Events::BoosterChanged);
    for (const Change& change : _boosterChanges)
        event.AddParameter(QMEnumConvertor::BoosterTypeToParameter(change.type), change.total);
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
