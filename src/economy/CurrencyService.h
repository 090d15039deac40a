#pragma once

#include "core/data/RewardEnums.h"
#include "core/services/ServiceInterfaces.h"
#include "engine/base/Event.h"

#include <map>
#include <memory>

namespace Quillmere {

class AnalyticsService;
class CurrencyPackage;
class EventData;
class GameData;

// The only writer of the player's balances. Each change runs in this order: balance, notification, save,
// analytics. Two switches hold for the next change alone and return the service, so that calls chain:
//     currency->WithoutNotifications().EarnCurrency(RewardTypeEnum::Money, 50, EarnedSource::Level);
class CurrencyService : public Entity, public IService {
public:
    static const std::vector<CurrencyType> CurrencyTypes;

    Event<RewardTypeEnum, int> CurrencyChanged; // with the new balance

    void Initialize() override;

    static bool IsCurrency(RewardTypeEnum type);
    int GetCurrencyCount(RewardTypeEnum type) const; // throws for what is no currency
    int GetCurrencyCount(CurrencyType type) const;
    // Without what was granted already but is still on its way to the display.
    int GetShownCount(RewardTypeEnum type) const;
    bool CanSpentCurrency(RewardTypeEnum type, int value) const;

    // False, and nothing changed, when the balance is short. `amount` is how many things were paid for.
    bool SpentCurrency(RewardTypeEnum type, int count, SpentSource source, int amount = 1,
                       const std::string& additionInfo = {});
    bool SpentCurrency(RewardTypeEnum type, int count, const std::string& source, int amount = 1,
                       const std::string& additionInfo = {});
    // The same while rewards may be on their way to the display, which hears of this payment alone.
    template <class Source>
    bool SpentApart(RewardTypeEnum type, int count, const Source& source, int amount = 1,
                    const std::string& additionInfo = {}) {
        bool isPaid = WithoutNotifications().SpentCurrency(type, count, source, amount, additionInfo);
        if (isPaid) NotifyArrived(type, -count);
        return isPaid;
    }
    bool CanPayLevel() const; // the energy that starting one costs
    bool PayLevel();
    void EarnCurrency(RewardTypeEnum type, int count, EarnedSource source,
                      const std::string& additionInfo = {});
    void EarnCurrency(RewardTypeEnum type, int count, const std::string& source,
                      const std::string& additionInfo = {});
    void BoughtCurrency(const std::string& productId, RewardTypeEnum type, int count, BoughtSource source);
    void BoughtCurrency(const std::string& productId, RewardTypeEnum type, int count,
                        const std::string& source);

    Shared<CurrencyPackage> EarnPackage(const std::string& source, const std::string& additionalInfo = {});
    Shared<CurrencyPackage> BoughtPackage(const std::string& productId, const std::string& source);

    CurrencyService& WithoutSave();
    CurrencyService& WithoutNotifications();
    void NotifyCachedChanges(); // tells what was held back, with the balances of now
    // Tells that so much of it has reached the display, or left it when below 0; other rewards may still be
    // on their way.
    void NotifyArrived(RewardTypeEnum type, int count);

private:
    bool CanSpentEnergy(int value) const;
    bool Spent(RewardTypeEnum type, int count);
    void Add(RewardTypeEnum type, int count);
    void Notify(RewardTypeEnum type, int change);
    void Save();
    EventData ChangeEvent(RewardTypeEnum type, int count, EconomicOperation operation,
                          const std::string& source, const std::string& additionInfo) const;

    Shared<GameData> _gameData;
    Ref<AnalyticsService> _analyticsService;
    std::vector<RewardTypeEnum> _keys;
    std::map<RewardTypeEnum, int> _cachedChangedWithoutCall; // what was held back, and how much it is
    bool _autoSaveChange = true, _notificationsCall = true;
};

} // namespace Quillmere
