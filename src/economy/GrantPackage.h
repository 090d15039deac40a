/*
 * Collects amounts by type and grants them in one go through a service. A concrete package derives
 * from this template with itself as Package and supplies Grant, ParameterOf and ChangedEvent,
 * which are reached without virtual calls. The order of use is Add, then for purchases the bought
 * details, then ApplyChanges, which grants, notifies, saves and sends the event.
 */
#pragma once

#include "core/Numbers.h"
#include "core/data/RewardEnums.h"
#include "core/save/DataController.h"
#include "engine/data/Letters.h"
#include "services/analytics/AnalyticsService.h"
#include "shop/ShopManager.h"

#include <algorithm>
#include <stdexcept>

namespace Quillmere {

// Several things of one kind granted together: one notification each, one save, one event. The package says
// how one of them is granted (Grant) and what it is called in the event (ParameterOf).
template <class Package, class Service, class Type> class GrantPackage : public Record {
public:
    GrantPackage(Ref<Service> service, Ref<AnalyticsService> analyticsService,
                 EconomicOperation economicOperation, std::string source, std::string additionalInfo)
        : _service(std::move(service)),
          _economicOperation(economicOperation),
          _additionalInfo(std::move(additionalInfo)),
          _analyticsService(std::move(analyticsService)),
          _source(std::move(source)) {}

    void SetBoughtDetails(std::string orderId, std::string productId, double price,
                          std::string currencyCode) {
        _orderId = std::move(orderId);
        _productId = std::move(productId);
        _price = price;
        _currencyCode = std::move(currencyCode);
    }
    // Without a known product the id is still kept, with price 0 and no currency code. The order
    // id becomes the text "null", as it does when the transaction id is empty.
    void SetBoughtProduct(const std::string& productId) {
        auto product = ShopManager::Instance()->GetProduct(productId);
        bool hasId = product && !product->transactionId.empty();
        SetBoughtDetails(hasId ? product->transactionId : "null", productId,
                         product ? product->localizedPrice : 0, product ? product->isoCurrencyCode : "");
    }

    // Returns the derived type, so that a chain can go on with the package's own methods. Unlike
    // the switches of CurrencyService, this one stays set.
    Package& WithoutSave() {
        _withoutSave = true;
        return static_cast<Package&>(*this);
    }
    Package& WithoutNotifications() {
        _withoutNotifications = true;
        return static_cast<Package&>(*this);
    }

    // Meant to be called once: the collected changes are not cleared, so a second call would grant
    // them again.
    void ApplyChanges() {
        // An empty package leaves no trace: no notification, no save and no event.
        if (_changes.empty()) return;
        for (const Change& change : _changes) {
            // Set again for every change, because the service's switches hold for one change
            // alone. Set once before the loop, they would leave the second change to save and
            // notify by itself.
            _service->WithoutNotifications().WithoutSave();
            static_cast<Package*>(this)->Grant(change.type, change.total);
        }
        // Comes after the loop, so that listeners hear of the first change when the whole package
        // is already in the balances.
        if (!_withoutNotifications) _service->NotifyCachedChanges();
        if (!_withoutSave) DataController::Instance()->Save();
        SendEvent();
    }

protected:
    // Zero passes; only negative counts throw.
    static void CheckCount(int count) {
        if (count < 0) throw std::invalid_argument("Count is negative");
    }
    // Keeps one entry for each type, so 3 and later 2 of the same type are granted and reported as
    // a single 5.
    Package& Add(Type type, int count) {
        auto known = std::ranges::find(_changes, type, &Change::type);
        if (known == _changes.end())
            _changes.push_back({type, count});
        else
            Increase(known->total, count);
        return static_cast<Package&>(*this);
    }

    Ref<Service> _service;
    EconomicOperation _economicOperation;
    std::string _productId, _additionalInfo;

private:
    struct Change {
        Type type;
        int total;
    };

    void SendEvent() {
        auto event = _analyticsService->CreateEvent(Package::ChangedEvent);
        for (const Change& change : _changes)
            event.AddParameter(Package::ParameterOf(change.type), change.total);
        // For purchases the product id replaces the additional info given to the constructor, and
        // the event also carries order, price and currency.
        if (_economicOperation == EconomicOperation::Bought) {
            _additionalInfo = _productId;
            event.SetPurchase(_orderId, _productId, _price, _currencyCode);
        }
        event.AddParameter(Parameters::Source, _source)
            .AddParameter(Parameters::Type, Letters::Lower(NameOf(_economicOperation)))
            .AddParameter(Parameters::AdditionInfo, _additionalInfo)
            .SetGameProgress()
            .SendEvent();
    }

    std::vector<Change> _changes; // in the order in which each came first
    Ref<AnalyticsService> _analyticsService;
    std::string _source, _orderId, _currencyCode;
    double _price = 0;
    bool _withoutSave = false, _withoutNotifications = false;
};

} // namespace Quillmere
