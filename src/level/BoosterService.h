/*
 * Declares the service through which boosters are counted, earned, bought and spent. A switch is
 * chained in front of a change, as in WithoutNotifications().EarnBooster(...), and
 * NotifyCachedChanges later lets the listeners catch up. The two package methods create a
 * BoosterPackage, whose Grant comes back to this service with the totals.
 */
#pragma once

#include "core/data/CalendarData.h"
#include "core/data/GameData.h"
#include "core/data/RewardEnums.h"
#include "core/services/ServiceInterfaces.h"
#include "services/analytics/EventData.h"

#include <map>

namespace Quillmere {

struct BoosterInfo;
struct BoostersConfig;
class BoosterPackage;

// The only writer of the player's boosters. As with currencies, two switches hold for the next change alone.
class BoosterService : public Entity, public IService {
public:
    static const std::vector<BoosterType> BoosterTypes;

    Event<BoosterType, int> BoosterCountChanged; // with the new count

    void Initialize() override;
    static bool IsBooster(RewardTypeEnum rewardType);
    int GetBoosterCount(BoosterType type) const;
    // Compares counts alone; whether the booster is unlocked or free is a separate question for
    // the caller.
    bool CanSpent(BoosterType type, int count) const { return GetBoosterCount(type) >= count; }
    bool IsBoosterUnlocked(BoosterType type) const;
    bool IsBoosterFree(BoosterType type) const;

    void EarnBooster(BoosterType type, int count, EarnedSource source, const std::string& additionInfo = {});
    void EarnBooster(BoosterType type, int count, const std::string& source,
                     const std::string& additionInfo = {});
    void BoughtBooster(const std::string& productId, BoosterType type, int count, const std::string& source);
    void BoughtBooster(const std::string& productId, BoosterType type, int count, BoughtSource source) {
        BoughtBooster(productId, type, count, NameOf(source));
    }
    bool SpentBooster(BoosterType type, int count, SpentSource source, const std::string& additionInfo = {});
    // Sends no analytics event, which leaves the reporting to the caller.
    void CheckAndAddCount(BoosterType type, int count);

    BoosterService& WithoutSave();
    BoosterService& WithoutNotifications();
    void NotifyCachedChanges(); // tells what was held back, with the counts of now
    Shared<BoosterPackage> EarnPackage(const std::string& source, const std::string& additionInfo = {});
    Shared<BoosterPackage> BoughtPackage(const std::string& productId, const std::string& source);

private:
    static void Check(BoosterType type, int count);
    void Add(BoosterType type, int count);
    EventData ChangeEvent(BoosterType type, int count, EconomicOperation operation, const std::string& source,
                          const std::string& additionInfo) const;
    // Throws instead of returning null.
    Shared<BoosterInfo> InfoOf(BoosterType type) const;

    Shared<GameData> _gameData;
    Shared<CalendarData> _calendarData;
    Shared<BoostersConfig> _config;
    Ref<AnalyticsService> _analyticsService;
    // Types changed silently since listeners were last told. It keeps no amounts, as the count is
    // read when the event is raised.
    std::map<BoosterType, bool> _held;
    // Both are reset by the Add that reads them.
    bool _withoutSave = false, _withoutNotifications = false;
};

} // namespace Quillmere
