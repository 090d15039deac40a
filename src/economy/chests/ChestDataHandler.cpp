/*
 * Keeps the held chests and the active one in the save, and tells listeners when they change. The
 * two are separate: SetActivateChest starts a wait without touching the counts, and
 * RemovePlayerChest lowers a count without touching the active chest. CheckChestTime works out the
 * wait from the stored start, the skipped seconds and the clock, so it runs on while the game is
 * closed. SkipTimeChest and BuyChest end it early, and ResetData clears the active chest
 * afterwards.
 */
#include "economy/chests/ChestDataHandler.h"

#include "core/Numbers.h"
#include "core/StringParser.h"
#include "core/data/ChestRecords.h"
#include "core/data/Data.h"
#include "core/data/Dates.h"
#include "core/data/RewardItemInfo.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "economy/chests/ChestsConfig.h"
#include "engine/async/Scheduler.h"

#include <algorithm>
#include <utility>

namespace Quillmere {

void ChestDataHandler::OnInitialize() {
    // Has to be set before ReplaceUnknownSizes, which looks up the slots in it.
    _chestsConfig = RepositoryBase::ConfigRepository().Chests;
    LastChestOpeningTime = DateTime::FromBinary(_data->chestData->LastChestOpeningTimeBinaryFormat);
    ReplaceUnknownSizes();
}

// A chest without a slot could never be opened, and one that is being opened would keep all others shut.
void ChestDataHandler::ReplaceUnknownSizes() {
    auto hasSlot = [this](ChestType type) { return bool(_chestsConfig->GetChestsUI()->GetChestUI(type)); };
    int replaced = 0;
    // The exchange takes the count and leaves zero, so the next start does not move the same
    // chests again. Two of an unknown size and 3 middle ones become 5 middle.
    for (const auto& chest : _data->playerChestsData)
        if (!hasSlot(chest->chestType)) Increase(replaced, std::exchange(chest->chestCount, 0));
    if (replaced > 0) Increase(FindOrAdd(ChestType::middle)->chestCount, replaced);
    // Only the size changes; start and skipped seconds stay, and the wait is now that of a middle
    // chest.
    if (!hasSlot(_data->chestData->type)) _data->chestData->type = ChestType::middle;
}

Shared<PlayerChestData> ChestDataHandler::Find(ChestType type) const {
    for (const auto& chest : _data->playerChestsData)
        if (chest->chestType == type) return chest;
    return {};
}

// A size that the balance hands out unforeseen is kept until the next start replaces it.
Shared<PlayerChestData> ChestDataHandler::FindOrAdd(ChestType type) {
    if (_data->playerChestsData.empty()) SetupPlayerChests();
    auto chest = Find(type);
    return chest ? chest : _data->playerChestsData.emplace_back(MakeShared<PlayerChestData>(type, 0));
}

void ChestDataHandler::SetupPlayerChests() {
    for (ChestType type : {ChestType::small, ChestType::middle}) {
        // The record goes in before the two calls: SetNextChestTime does nothing for a size it
        // cannot find, and SetNextChestSkipCost uses FindOrAdd, which would call this method again
        // without end while the list is empty.
        _data->playerChestsData.push_back(MakeShared<PlayerChestData>(type, 0));
        SetNextChestTime(type);
        SetNextChestSkipCost(type);
    }
}

bool ChestDataHandler::IsPlayerOpenedFirstChest() const {
    return std::ranges::any_of(_data->playerChestsData, [](auto& chest) { return chest->chestOpened > 0; });
}

int ChestDataHandler::AddPlayerChest(ChestType type, bool isUpdateCountChanged, int count) {
    auto chest = FindOrAdd(type);
    _data->chestData->isPlayerReceivedFirstChest = true;
    // One by one, so that listeners can follow each step: 2 added to 3 raise 4 and then 5. A count
    // of 0 raises nothing, but the record and the flag above are still set.
    for (int i = 0; i < count; ++i) {
        Increase(chest->chestCount);
        Increase(chest->chestsReceivedCount);
        if (isUpdateCountChanged) ChestCountChanged.Raise(type, chest->chestCount);
    }
    setDataDirty();
    return chest->chestCount;
}

int ChestDataHandler::RemovePlayerChest(ChestType type) {
    auto chest = FindOrAdd(type);
    // Stops at zero, and the event is raised even when there was nothing to take.
    chest->chestCount = std::max(chest->chestCount - 1, 0);
    ChestCountChanged.Raise(type, chest->chestCount);
    return chest->chestCount;
}

void ChestDataHandler::OpenedChest(ChestType type) { Increase(FindOrAdd(type)->chestOpened); }
void ChestDataHandler::IncreaseBoughtCount(ChestType type) { Increase(FindOrAdd(type)->chestsBoughtCount); }
void ChestDataHandler::IncreaseOpenedDuringTimeCount(ChestType type) {
    Increase(FindOrAdd(type)->chestsOpenedDuringTimeCount);
}

void ChestDataHandler::RemoveAllChests() {
    if (_data->playerChestsData.empty()) return;
    // The records stay, with their waits, prices and totals; the active chest goes on as well.
    for (const auto& chest : _data->playerChestsData) chest->chestCount = 0;
    UpdatePlayerChests();
    ChangeActiveChest();
}

int ChestDataHandler::GetCountPlayerChest(ChestType type) const {
    auto chest = Find(type);
    return chest ? chest->chestCount : 0;
}

int ChestDataHandler::GetAmountPlayerChest() const {
    int amount = 0;
    for (const auto& chest : _data->playerChestsData) Increase(amount, chest->chestCount);
    return amount;
}

int ChestDataHandler::GetOpenChestCount(ChestType type) const {
    auto chest = Find(type);
    return chest ? chest->chestOpened : 0;
}

Shared<PlayerChestData> ChestDataHandler::GetPlayerChestData(ChestType type) const {
    auto chest = Find(type);
    // A size without a record gives an empty one that is not added to the save.
    return chest ? chest->Clone() : MakeShared<PlayerChestData>(type, 0);
}

void ChestDataHandler::UpdatePlayerChests() {
    for (const auto& chest : _data->playerChestsData)
        ChestCountChanged.Raise(chest->chestType, chest->chestCount);
}

Task<> ChestDataHandler::UpdateOnChestDataChanged(int waitTimeMs) {
    // The fraction survives the division: 1500 ms wait 1.5 seconds.
    co_await Seconds(waitTimeMs / 1000.0);
    ChestDataChanged.Raise();
}

void ChestDataHandler::ChangeActiveChest() {
    ChestDataChanged.Raise();
    setDataDirty();
}

void ChestDataHandler::SetActivateChest(ChestType type) {
    // Set before SetChestDate, whose event makes listeners read the size. Skipped seconds are not
    // touched here; ResetSkipTime clears them.
    _data->chestData->type = type;
    SetChestDate(DateText(DateTime::Now()));
}

void ChestDataHandler::SetChestDate(const std::string& time) {
    _data->chestData->startDate = time;
    _data->chestData->isActive = true;
    ChangeActiveChest();
}

void ChestDataHandler::ResetSkipTime() {
    _data->chestData->skipSeconds = 0;
    ChangeActiveChest();
}

void ChestDataHandler::AddSkipTime(int seconds) {
    Increase(_data->chestData->skipSeconds, seconds);
    ChangeActiveChest();
}

void ChestDataHandler::SkipTimeChest(int currencySpent) {
    _data->chestData->currencySpentToOpen = currencySpent;
    _data->chestData->isBuy = true;
    // Moves the price on for the next chest of this size. BuyChest ends the wait in the same way
    // but leaves the price alone.
    SetNextChestSkipCost(ActiveChestType());
    ChangeActiveChest();
}

void ChestDataHandler::BuyChest() {
    _data->chestData->isBuy = true;
    ChangeActiveChest();
}

// Takes 100 hours off the wait, so CheckChestTime gives 0 for any wait up to that, whatever time
// has passed. Raises no event.
void ChestDataHandler::ClearTimer() { _data->chestData->skipSeconds = _CLEARED_TIMER_SECONDS; }

// The start date and the skipped seconds stay, so afterwards IsActiveChest has to be asked before
// CheckChestTime means anything.
void ChestDataHandler::ResetData() {
    auto& chest = *_data->chestData;
    LastChestOpeningTime = DateTime::Now();
    chest.LastChestOpeningTimeBinaryFormat = LastChestOpeningTime.ToBinary();
    chest.price = chest.currencySpentToOpen = 0;
    chest.isActive = chest.isBuy = false;
    chest.chestRewardItem.clear();
    ChangeActiveChest();
}

// Between moments, not between what clocks showed: the wait does not change with the season.
int ChestDataHandler::CheckChestTime() {
    const auto& chest = *_data->chestData;
    if (chest.startDate.empty() || chest.isBuy) return 0;
    // A clock that was ahead when it began does not make it wait longer.
    double elapsed =
        std::max(SecondsBetween(DateFromText(chest.startDate).ToUtc(), DateTime::Now().ToUtc()), 0.0);
    // With a wait of 3600 seconds, 600 skipped and 1200 passed, 1800 are left. The fraction is
    // dropped below, so the chest is ready within its last second.
    double limit = static_cast<double>(GetOpeningSeconds(chest.type)) - chest.skipSeconds;
    return Saturated(static_cast<std::int64_t>(std::max(limit - elapsed, 0.0)));
}

Shared<RewardItemInfo> ChestDataHandler::GetUnlockPrice(int time) {
    ChestType type = ActiveChestType();
    // Before GetChestTime, which gives an empty text for a size without a record.
    auto chest = FindOrAdd(type);
    int total = StringParser::GetSeconds(GetChestTime(type));
    // Zero means that no price was set yet, as for a size that FindOrAdd has just added. The call
    // fills in this same record, so the new price is used below.
    if (chest->buyOutCost == 0) SetNextChestSkipCost(type);
    auto settings = _chestsConfig->GetChestsSettings()->GetChestSettings(type);
    return MakeShared<RewardItemInfo>(
        settings->UnlockPrice()->rewardType,
        settings->ChestTime().GetDecreaseTimePrice().Reduced(chest->buyOutCost, total, time));
}

std::string ChestDataHandler::GetChestTime(ChestType type) {
    auto chest = Find(type);
    if (!chest) return "";
    // A record added without a wait gets its first one when somebody asks.
    if (chest->openTime.empty()) SetNextChestTime(type);
    return chest->openTime;
}

// Until a chest of any size has been opened, the tutorial's time from the looks counts for all
// sizes that have looks. The result is never negative.
int ChestDataHandler::GetOpeningSeconds(ChestType type) {
    auto looks = _chestsConfig->GetChestsUI()->GetChestUI(type);
    bool isFirst = !IsPlayerOpenedFirstChest() && looks;
    return std::max(StringParser::GetSeconds(isFirst ? looks->TutorialTimerOpen() : GetChestTime(type)), 0);
}

void ChestDataHandler::SetNextChestTime(ChestType type) {
    auto chest = Find(type);
    if (!chest) return;
    auto settings = _chestsConfig->GetChestsSettings()->GetChestSettings(type);
    // The last wait goes in, and the settings answer with the next. Without settings the text is
    // "0s" and not empty, or GetChestTime would ask each time.
    chest->openTime = settings ? settings->ChestTime().GetChestTime(chest->openTime) : "0s";
}

void ChestDataHandler::SetNextChestSkipCost(ChestType type) {
    auto chest = FindOrAdd(type);
    auto settings = _chestsConfig->GetChestsSettings()->GetChestSettings(type);
    if (settings)
        chest->buyOutCost =
            settings->ChestTime().GetNextChestBuyOutCost(_data->gameData->CurrentLevel, chest->buyOutCost);
    // Counts each price that is set, the first one included, so a record from SetupPlayerChests
    // starts at 1.
    Increase(chest->chestsBuyOutCount);
}

} // namespace Quillmere
