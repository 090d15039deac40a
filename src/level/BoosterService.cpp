/*
 * Changes the player's booster counts in the game data, tells listeners, saves and reports to
 * analytics. Earning, buying and spending all end in Add, which works on a count that Check has
 * already passed and uses up the switches set by WithoutSave and WithoutNotifications. Boosters
 * granted by a package send no analytics event of their own. Initialize must run first, because
 * both the queries and the changes go through the pointers it fetches.
 */
#include "level/BoosterService.h"

#include "core/GameManager.h"
#include "core/Numbers.h"
#include "core/StringParser.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "core/services/GlobalServiceBase.h"
#include "economy/QMEnumConvertor.h"
#include "engine/data/Letters.h"
#include "level/BoosterPackage.h"
#include "level/BoostersConfig.h"
#include "services/analytics/AnalyticsService.h"
#include "services/outside/Store.h"
#include "shop/ShopManager.h"

#include <stdexcept>

namespace Quillmere {

// NotifyCachedChanges walks this list, so a booster type that is not in it would never have its
// held-back changes told.
const std::vector<BoosterType> BoosterService::BoosterTypes{
    BoosterType::Letter,     BoosterType::Fireworks, BoosterType::Shuffle, BoosterType::Hammer,
    BoosterType::Flashlight, BoosterType::Shake,     BoosterType::Rocket};

void BoosterService::Initialize() {
    _held.clear();
    _gameData = DataController::Instance()->GetGameData();
    _calendarData = DataController::Instance()->GetCalendarData();
    _config = RepositoryBase::ConfigRepository().Boosters;
    _analyticsService = Service<AnalyticsService>();
}

// A range test: it holds only while the booster rewards stand together in RewardTypeEnum, with
// BoosterShuffle first and BoosterHammer last.
bool BoosterService::IsBooster(RewardTypeEnum rewardType) {
    return rewardType >= RewardTypeEnum::BoosterShuffle && rewardType <= RewardTypeEnum::BoosterHammer;
}

int BoosterService::GetBoosterCount(BoosterType type) const {
    return _gameData->GetBoosterInfo(type)->BoosterValue;
}

// Turns the config's null for an unknown type into an exception, so callers use the result without
// testing it.
Shared<BoosterInfo> BoosterService::InfoOf(BoosterType type) const {
    auto info = _config->GetBoosterInfo(type);
    if (!info) throw std::invalid_argument("There is no booster " + NameOf(type));
    return info;
}

// Without a GameManager the level counts as an ordinary one.
static bool IsDailyLevel() {
    auto manager = GameManager::Instance();
    return manager && manager->CurrentGameType == GameTypeEnum::DailyLevel;
}

// A daily level is judged by the calendar's level number, not by the player's progress. The limit
// is inclusive: with a TutorialShowLevel of 5, level 4 is closed and level 5 is open.
bool BoosterService::IsBoosterUnlocked(BoosterType type) const {
    int level = IsDailyLevel() ? _calendarData->CurrentDailyLevel : _gameData->CurrentLevel;
    return level >= InfoOf(type)->TutorialShowLevel;
}

bool BoosterService::IsBoosterFree(BoosterType type) const {
    auto info = InfoOf(type);
    return IsDailyLevel() ? info->IsFreeDailyLevel : info->IsFree;
}

// Zero passes, so a change by 0 still goes through Add with its notification and save.
void BoosterService::Check(BoosterType type, int count) {
    if (count < 0) throw std::invalid_argument("Booster service method get negative value");
    if (type == BoosterType::None)
        throw std::invalid_argument("Booster service method get wrong booster type");
}

// Takes a signed count and does not check it, which SpentBooster needs in order to pass a negative
// one. std::exchange reads each switch and resets it in one step, so it covers this change and not
// the one after.
void BoosterService::Add(BoosterType type, int count) {
    auto& owned = _gameData->GetBoosterInfo(type)->BoosterValue;
    Increase(owned, count);
    if (std::exchange(_withoutNotifications, false)) {
        _held[type] = true;
    } else {
        _held.clear(); // what was held back and not told yet is dropped
        BoosterCountChanged.Raise(type, owned);
    }
    if (!std::exchange(_withoutSave, false)) DataController::Instance()->Save();
}

void BoosterService::CheckAndAddCount(BoosterType type, int count) {
    Check(type, count);
    Add(type, count);
}

EventData BoosterService::ChangeEvent(BoosterType type, int count, EconomicOperation operation,
                                      const std::string& source, const std::string& additionInfo) const {
    auto event = _analyticsService->CreateEvent(Events::BoosterChanged);
    event.AddParameter(QMEnumConvertor::BoosterTypeToParameter(type), count)
        .AddParameter(Parameters::Source, StringParser::NameFormation(source))
        .AddParameter(Parameters::Type, Letters::Lower(NameOf(operation)))
        .AddParameter(Parameters::AdditionInfo, additionInfo)
        .SetGameProgress();
    return event;
}

// The test for a package sits in this overload alone; the one that takes the source as text sends
// an event for whatever name it gets.
void BoosterService::EarnBooster(BoosterType type, int count, EarnedSource source,
                                 const std::string& additionInfo) {
    if (source == EarnedSource::Package)
        return CheckAndAddCount(type, count); // the package tells of all at once
    EarnBooster(type, count, NameOf(source), additionInfo);
}

void BoosterService::EarnBooster(BoosterType type, int count, const std::string& source,
                                 const std::string& additionInfo) {
    CheckAndAddCount(type, count);
    ChangeEvent(type, count, EconomicOperation::Earned, source, additionInfo).SendEvent();
}

void BoosterService::BoughtBooster(const std::string& productId, BoosterType type, int count,
                                   const std::string& source) {
    CheckAndAddCount(type, count);
    // The source is compared as text because the overload with a BoughtSource passes on its name.
    if (source == NameOf(BoughtSource::Package)) return;
    auto event = ChangeEvent(type, count, EconomicOperation::Bought, source, productId);
    // Price and transaction are added only if the shop knows the product; the event is sent either
    // way.
    if (auto product = ShopManager::Instance()->GetProduct(productId))
        event.SetPurchase(product->transactionId, productId, product->localizedPrice,
                          product->isoCurrencyCode);
    event.SendEvent();
}

// Returns false without touching the count when too few are owned: with 2 owned, spending 2 works
// and spending 3 is refused. The event carries the positive count, and its operation marks it as
// spent.
bool BoosterService::SpentBooster(BoosterType type, int count, SpentSource source,
                                  const std::string& additionInfo) {
    Check(type, count);
    if (!CanSpent(type, count)) return false;
    Add(type, -count);
    ChangeEvent(type, count, EconomicOperation::Spent, NameOf(source), additionInfo)
        .AddParameter(Parameters::Amount, 1, false)
        .SendEvent();
    return true;
}

// Stays set until the next Add, so a spend that is refused does not use it up.
BoosterService& BoosterService::WithoutSave() {
    _withoutSave = true;
    return *this;
}

BoosterService& BoosterService::WithoutNotifications() {
    _withoutNotifications = true;
    return *this;
}

void BoosterService::NotifyCachedChanges() {
    // Emptied before the events are raised, because a listener that changes a booster makes Add
    // write to _held. Several held-back changes of one type give a single event.
    auto held = std::exchange(_held, {});
    for (BoosterType type : BoosterTypes)
        if (held[type]) BoosterCountChanged.Raise(type, GetBoosterCount(type));
}

Shared<BoosterPackage> BoosterService::EarnPackage(const std::string& source,
                                                   const std::string& additionInfo) {
    return MakeShared<BoosterPackage>(this, _analyticsService, EconomicOperation::Earned, source,
                                      additionInfo);
}

// The product id goes in twice: as the package's additional info and as the product bought.
Shared<BoosterPackage> BoosterService::BoughtPackage(const std::string& productId,
                                                     const std::string& source) {
    auto package =
        MakeShared<BoosterPackage>(this, _analyticsService, EconomicOperation::Bought, source, productId);
    package->SetBoughtProduct(productId);
    return package;
}

} // namespace Quillmere
