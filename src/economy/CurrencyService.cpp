/*
 * Keeps the player's currencies: it changes balances, saves, informs the display and reports to
 * analytics. Payments pass through Spent and income through Add; both end in Notify and Save, and
 * the public methods around them send the analytics event. WithoutSave and WithoutNotifications
 * are switches for the next change, which turns them on again as it uses them. Muted changes are
 * summed by type, so the display can lag behind the true balance until they are told or arrive.
 */
#include "economy/CurrencyService.h"

#include "core/Numbers.h"
#include "core/StringParser.h"
#include "core/data/Data.h"
#include "core/data/GameData.h"
#include "core/save/DataController.h"
#include "core/services/GlobalServiceBase.h"
#include "economy/CurrencyPackage.h"
#include "economy/QMEnumConvertor.h"
#include "economy/energy/EnergyManager.h"
#include "engine/data/Letters.h"
#include "services/analytics/AnalyticsService.h"
#include "services/outside/Store.h"
#include "shop/ShopManager.h"

#include <algorithm>
#include <limits>
#include <stdexcept>

namespace Quillmere {

const std::vector<CurrencyType> CurrencyService::CurrencyTypes = {CurrencyType::Money, CurrencyType::Diamond,
                                                                  CurrencyType::Ticket, CurrencyType::Energy,
                                                                  CurrencyType::EnergyInfinite};

void CurrencyService::Initialize() {
    _gameData = DataController::Instance()->GetGameData();
    _analyticsService = Service<AnalyticsService>();
    // Emptied first, so that a second call does not double the keys.
    _keys.clear();
    _cachedChangedWithoutCall.clear();
    for (CurrencyType type : CurrencyTypes) _keys.push_back(QMEnumConvertor::CurrencyTypeToRewardType(type));
    _autoSaveChange = _notificationsCall = true;
}

// Each known currency is converted for the comparison, not the argument, so a reward that is no
// currency is simply not found.
bool CurrencyService::IsCurrency(RewardTypeEnum type) {
    return std::ranges::find(CurrencyTypes, type, QMEnumConvertor::CurrencyTypeToRewardType) !=
           CurrencyTypes.end();
}

int CurrencyService::GetCurrencyCount(RewardTypeEnum type) const {
    // Endless energy has no balance; the largest int makes it pass a comparison with any price.
    if (type == RewardTypeEnum::EnergyInfinity) return std::numeric_limits<int>::max();
    if (int* balance = _gameData->BalanceOf(type)) return *balance;
    throw std::invalid_argument("Wrong currency type: " + NameOf(type));
}

int CurrencyService::GetCurrencyCount(CurrencyType type) const {
    // Checked before the conversion, so a value outside the list is reported under its own name.
    if (std::ranges::find(CurrencyTypes, type) == CurrencyTypes.end())
        throw std::invalid_argument("Wrong currency type: " + NameOf(type));
    return GetCurrencyCount(QMEnumConvertor::CurrencyTypeToRewardType(type));
}

// The balance counts only while energy is active and not endless; otherwise even a value above it
// is granted.
bool CurrencyService::CanSpentEnergy(int value) const {
    auto& energy = EnergyManager::Instance();
    return energy.IsEnergyInfinity() || !energy.IsEnergyActive() || _gameData->CurrentEnergy >= value;
}

bool CurrencyService::CanSpentCurrency(RewardTypeEnum type, int value) const {
    return type == RewardTypeEnum::Energy ? CanSpentEnergy(value) : GetCurrencyCount(type) >= value;
}

bool CurrencyService::CanPayLevel() const { return CanSpentEnergy(EnergyManager::LevelCost()); }
// Also true when energy is switched off, since SpentCurrency then lets the payment pass without a
// charge.
bool CurrencyService::PayLevel() {
    return SpentCurrency(RewardTypeEnum::Energy, EnergyManager::LevelCost(), SpentSource::Level);
}

// Meant to be chained directly before one change. Save turns the switch on again when it skips, so
// a later change is saved as usual.
CurrencyService& CurrencyService::WithoutSave() {
    _autoSaveChange = false;
    return *this;
}

CurrencyService& CurrencyService::WithoutNotifications() {
    _notificationsCall = false;
    return *this;
}

void CurrencyService::Notify(RewardTypeEnum type, int change) {
    // Reads the switch and turns it on again in one step. Muted changes add up: +5 and then +3
    // leave 8 held back.
    if (!std::exchange(_notificationsCall, true)) {
        Increase(_cachedChangedWithoutCall[type], change);
        return;
    }
    _cachedChangedWithoutCall.clear(); // what was held back before is dropped
    // Listeners get the full balance, not the difference.
    if (CurrencyChanged.HasHandlers()) CurrencyChanged.Raise(type, GetCurrencyCount(type));
}

// Balance less what is held back: 108 with 8 held back shows as 100. A muted payment is held as a
// negative number, so the old, higher sum stays visible.
int CurrencyService::GetShownCount(RewardTypeEnum type) const {
    auto held = _cachedChangedWithoutCall.find(type);
    return GetCurrencyCount(type) - (held == _cachedChangedWithoutCall.end() ? 0 : held->second);
}

void CurrencyService::NotifyCachedChanges() {
    // The map is emptied before the first event, so a handler that changes currencies does not
    // disturb this loop.
    auto held = std::exchange(_cachedChangedWithoutCall, {});
    // Going through _keys gives a fixed order, that of CurrencyTypes.
    for (RewardTypeEnum type : _keys)
        if (held.contains(type)) CurrencyChanged.Raise(type, GetCurrencyCount(type));
}

// Also when another change has dropped what was held back: the display has not heard of it yet.
void CurrencyService::NotifyArrived(RewardTypeEnum type, int count) {
    auto held = _cachedChangedWithoutCall.find(type);
    // The subtraction happens only if an entry exists. With a balance of 108 and 8 held back, an
    // arrival of 5 leaves 3 and shows 105; the next 3 remove the entry and show 108.
    if (held != _cachedChangedWithoutCall.end() && (held->second -= count) <= 0)
        _cachedChangedWithoutCall.erase(held);
    CurrencyChanged.Raise(type, GetShownCount(type));
}

void CurrencyService::Save() {
    if (std::exchange(_autoSaveChange, true)) DataController::Instance()->Save();
}

// The means are tested before anything is changed, so a refusal leaves the balance as it was, with
// no event and no save.
bool CurrencyService::Spent(RewardTypeEnum type, int count) {
    if (type == RewardTypeEnum::Energy) {
        auto& energy = EnergyManager::Instance();
        bool infinite = energy.IsEnergyInfinity();
        if (!infinite && !CanSpentEnergy(count)) return false;
        if (!infinite) energy.RemoveEnergy(count);
        // With endless energy nothing is removed, and the change is reported under the endless
        // type instead.
        Notify(infinite ? RewardTypeEnum::EnergyInfinity : type, -count);
    } else {
        if (GetCurrencyCount(type) < count) return false;
        // Widened to 64 bits before the sign is turned, because the lowest int has no positive
        // counterpart in 32 bits.
        if (int* balance = _gameData->BalanceOf(type)) Increase(*balance, -std::int64_t{count});
        Notify(type, -count);
    }
    Save();
    return true;
}

void CurrencyService::Add(RewardTypeEnum type, int count) {
    // Both kinds of energy go through the manager; other types are added straight to their
    // balance.
    if (type == RewardTypeEnum::Energy)
        EnergyManager::Instance().Earn(count);
    else if (type == RewardTypeEnum::EnergyInfinity)
        EnergyManager::Instance().SetIsInfinityEnergy(count);
    else if (int* balance = _gameData->BalanceOf(type))
        Increase(*balance, count);
    Notify(type, count);
    Save();
}

// Only builds the event. The callers add what is special to them, such as the purchase data, and
// send it.
EventData CurrencyService::ChangeEvent(RewardTypeEnum type, int count, EconomicOperation operation,
                                       const std::string& source, const std::string& additionInfo) const {
    auto event = _analyticsService->CreateEvent(Events::CurrencyChanged);
    event.AddParameter(QMEnumConvertor::RewardTypeToParameter(type), count)
        .AddParameter(Parameters::Source, StringParser::NameFormation(source))
        .AddParameter(Parameters::Type, Letters::Lower(NameOf(operation)))
        .AddParameter(Parameters::AdditionInfo, additionInfo)
        .SetGameProgress();
    return event;
}

bool CurrencyService::SpentCurrency(RewardTypeEnum type, int count, SpentSource source, int amount,
                                    const std::string& additionInfo) {
    // With energy switched off the payment counts as made: no charge, no save and no event.
    if (type == RewardTypeEnum::Energy && !EnergyManager::Instance().IsEnergyActive()) return true;
    return SpentCurrency(type, count, NameOf(source), amount, additionInfo);
}

bool CurrencyService::SpentCurrency(RewardTypeEnum type, int count, const std::string& source, int amount,
                                    const std::string& additionInfo) {
    if (!Spent(type, count)) {
        _autoSaveChange = _notificationsCall = true; // the switches were for this payment
        return false;
    }
    // Reached only after a successful payment, so refused ones do not appear in analytics.
    ChangeEvent(type, count, EconomicOperation::Spent, source, additionInfo)
        .AddParameter(Parameters::Amount, amount, false)
        .SendEvent();
    return true;
}

void CurrencyService::EarnCurrency(RewardTypeEnum type, int count, EarnedSource source,
                                   const std::string& additionInfo) {
    if (source == EarnedSource::Package) return Add(type, count); // the package tells of all at once
    EarnCurrency(type, count, NameOf(source), additionInfo);
}

void CurrencyService::EarnCurrency(RewardTypeEnum type, int count, const std::string& source,
                                   const std::string& additionInfo) {
    Add(type, count);
    ChangeEvent(type, count, EconomicOperation::Earned, source, additionInfo).SendEvent();
}

void CurrencyService::BoughtCurrency(const std::string& productId, RewardTypeEnum type, int count,
                                     BoughtSource source) {
    BoughtCurrency(productId, type, count, NameOf(source));
}

void CurrencyService::BoughtCurrency(const std::string& productId, RewardTypeEnum type, int count,
                                     const std::string& source) {
    Add(type, count);
    // Compared as text because the overload with the enum also ends up here. The amount is already
    // added; only the separate event is left out.
    if (source == "Package") return;
    auto event = ChangeEvent(type, count, EconomicOperation::Bought, source, productId);
    // For a product the shop does not know, the event is still sent, but without purchase data.
    if (auto product = ShopManager::Instance()->GetProduct(productId))
        event.SetPurchase(product->transactionId, productId, product->localizedPrice,
                          product->isoCurrencyCode);
    event.SendEvent();
}

// Credits nothing yet. The package comes back through its Grant, which calls EarnCurrency with
// Package as the source.
Shared<CurrencyPackage> CurrencyService::EarnPackage(const std::string& source,
                                                     const std::string& additionalInfo) {
    return MakeShared<CurrencyPackage>(this, _analyticsService, EconomicOperation::Earned, source,
                                       additionalInfo);
}

// The product id is used twice: as the additional information and, through SetBoughtProduct, as
// the product being bought.
Shared<CurrencyPackage> CurrencyService::BoughtPackage(const std::string& productId,
                                                       const std::string& source) {
    auto package =
        MakeShared<CurrencyPackage>(this, _analyticsService, EconomicOperation::Bought, source, productId);
    package->SetBoughtProduct(productId);
    return package;
}

} // namespace Quillmere
