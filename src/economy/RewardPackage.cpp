/*
 * Grants mixed rewards by splitting them between a booster package and a currency package. Items
 * are sorted in with Add, and Apply then grants both parts silently under a common save. The
 * display is told afterwards, either of everything through NotifyCachedChanges or item by item
 * through NotifyArrived. EarnReward is the short way for a single reward and needs no package.
 */
#include "economy/RewardPackage.h"

#include "core/data/Data.h"
#include "core/data/RewardItemInfo.h"
#include "core/save/DataController.h"
#include "core/services/GlobalServiceBase.h"
#include "economy/CurrencyService.h"
#include "economy/QMEnumConvertor.h"
#include "engine/async/Guard.h"
#include "level/BoosterService.h"
#include "services/outside/Store.h"

namespace Quillmere {

RewardPackage RewardPackage::Earned(const std::string& source, const std::string& additionalInfo) {
    return {Service<BoosterService>()->EarnPackage(source, additionalInfo),
            Service<CurrencyService>()->EarnPackage(source, additionalInfo)};
}

RewardPackage RewardPackage::Bought(const std::string& productId, const std::string& source) {
    return {Service<BoosterService>()->BoughtPackage(productId, source),
            Service<CurrencyService>()->BoughtPackage(productId, source)};
}

// True only if the item went into one of the two packages; nothing is granted before Apply.
bool RewardPackage::Add(const RewardItemInfo& item) {
    bool isAdded = false;
    Guarded("reward " + NameOf(item.rewardType), [&] {
        auto booster = QMEnumConvertor::RewardTypeToBoosterType(item.rewardType);
        if (booster == BoosterType::None)
            _currencies->AddCurrency(item.rewardType, item.rewardValue);
        else
            _boosters->AddBooster(booster, item.rewardValue);
        // Set last, so that it stays false if the lines above throw.
        isAdded = true;
    });
    return isAdded;
}

// One save holds all of it, and what the caller has changed with it.
void RewardPackage::Apply() {
    // Both parts are kept from saving, so that no save can hold the boosters without the
    // currencies.
    _boosters->WithoutSave().WithoutNotifications().ApplyChanges();
    _currencies->WithoutSave().WithoutNotifications().ApplyChanges();
    if (!_withoutSave) DataController::Instance()->Save();
}

void RewardPackage::NotifyCachedChanges() {
    Service<BoosterService>()->NotifyCachedChanges();
    Service<CurrencyService>()->NotifyCachedChanges();
}

// A currency is announced by its own amount, so others still on their way stay held back. For a
// booster, all held booster changes are announced at once.
void RewardPackage::NotifyArrived(const RewardItemInfo& item) {
    if (CurrencyService::IsCurrency(item.rewardType))
        Service<CurrencyService>()->NotifyArrived(item.rewardType, item.rewardValue);
    else
        Service<BoosterService>()->NotifyCachedChanges();
}

void EarnReward(RewardTypeEnum type, int count, const std::string& source, const std::string& additionInfo) {
    auto booster = QMEnumConvertor::RewardTypeToBoosterType(type);
    if (booster != BoosterType::None)
        return Service<BoosterService>()->EarnBooster(booster, count, source, additionInfo);
    auto currencies = Service<CurrencyService>();
    // Held back and then announced by exactly this count, so that rewards still flying to the
    // display are not shown early.
    currencies->WithoutNotifications().EarnCurrency(type, count, source, additionInfo);
    currencies->NotifyArrived(type, count);
}

} // namespace Quillmere
