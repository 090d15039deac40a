/*
 * Holds the player's data tree and carries it between the disk, the cloud copy and the running
 * game. StartLoadData tries the binary file, then the JSON one, then falls back to default data,
 * and NextLoadData mends the result and takes dates out of it. ContinueSetupData comes as a
 * separate step, because the start values it fills in are taken from the configs. Save gathers
 * what the serializables and this class keep outside the tree, then writes the tree and uploads
 * it. Adopt and RemoveOldData refill the live tree instead of replacing it, so that parts handed
 * out earlier stay valid.
 */
#include "core/save/DataController.h"

#include "core/GameManager.h"
#include "core/SingletonBody.h"
#include "core/Version.h"
#include "core/ZampUnifiedControl.h"
#include "core/configs/BalanceConfig.h"
#include "core/data/Data.h"
#include "core/data/Dates.h"
#include "core/data/GameData.h"
#include "core/data/OfferRecords.h"
#include "core/data/RenovationData.h"
#include "core/data/ShopEnums.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/BinaryReader.h"
#include "core/save/BinaryWriter.h"
#include "core/save/HeldPrice.h"
#include "core/save/MendDates.h"
#include "core/save/MendRecord.h"
#include "core/save/SaveFile.h"
#include "economy/chests/ChestDataHandler.h"
#include "economy/energy/EnergyManager.h"
#include "engine/data/JsonReader.h"
#include "engine/data/JsonWriter.h"
#include "engine/data/Log.h"
#include "engine/platform/Device.h"
#include "engine/platform/Preferences.h"
#include "engine/platform/UserFiles.h"
#include "level/BoostersConfig.h"
#include "renovation/RenovationBalanceConfig.h"
#include "services/cloud/CloudCopy.h"
#include "services/cloud/FacebookManager.h"
#include "services/restore/RestoreService.h"
#include "story/MainStory.h"

#include <nlohmann/json.hpp>

#include <algorithm>
#include <tuple>

namespace Quillmere {

template class Singleton<DataController>;

namespace {

constexpr const char* FirstVersionOfNewBalance = "1.7.0031";
constexpr const char* LatestDay = "latest_day"; // on which the game was saved, by the clock of this machine

// The first record with that key, or a new one at the end.
template <class T, class Key>
Shared<T> FindOrAdd(std::vector<Shared<T>>& list, Key T::* member, const Key& key) {
    for (const auto& one : list)
        if ((*one).*member == key) return one;
    auto added = list.emplace_back(MakeShared<T>());
    (*added).*member = key;
    return added;
}

} // namespace

DataController::DataController()
    : newData(MakeShared<Data>()), _chestDataHandler(std::make_unique<Quillmere::ChestDataHandler>()) {}
DataController::~DataController() = default;

void DataController::Describe(TypeBuilder& type) { type.Base<Component>(); }

// Goes by the presence of the files alone, not by whether they can be read. ContinueSetupData
// therefore looks at _isDefaultData as well.
bool DataController::IsLoadDefaultData(bool) const {
    return !UserFiles::Exists(_TXT_DATA_NAME) && !UserFiles::Exists(_JSON_DATA_NAME);
}

void DataController::Init(bool isClearData, bool isLockSaves, int userAcceptGdpr) {
    Host().KeepOnSceneChange();
    _isClearData = isClearData;
    _isTestLockSaves = isLockSaves;
    // Must be set before StartLoadData, as SetupDefaultData writes it to the preferences.
    _userAcceptGdpr = userAcceptGdpr;
    FacebookManager::Instance()->connectDataBaseListener = Ref<IConnectBaseData>(this);
    StartLoadData();
}

void DataController::StartLoadData() {
    Log::Info("Start Load Data");
    _isClearData = _isTestLockSaves = false;
    // A null from one loader leads on to the next. The binary file comes first, so a JSON file
    // left beside it is not read as long as the binary one loads.
    if (auto data = LoadDataFromTxt()) {
        newData = data;
    } else if ((data = LoadDataFromJson())) {
        newData = data;
        ConvertOldSave();
    } else {
        SetupDefaultData();
    }
    // Runs on all three paths, for default data too, since it also fills the date fields of this
    // class.
    NextLoadData();
}

// Once. The old file goes only when the new one stands; until then the game goes on with what it has read.
void DataController::ConvertOldSave() {
    try {
        // The tree goes out as it was read, before NextLoadData mends it. If Replace throws
        // DataError, Delete is not reached and the JSON file is there for the next start.
        UserFiles::Replace(_TXT_DATA_NAME, Written());
        UserFiles::Delete(_JSON_DATA_NAME);
    } catch (const DataError& error) {
        Log::Error("The old save stays as it is: {}", error.what());
    }
}

Shared<Data> DataController::LoadDataFromTxt() {
    return ReadSave(_TXT_DATA_NAME, [](const std::string& content, SaveData& save) {
        Log::Info("Load Data From Txt");
        BinaryReader(content).Read(TypeOf<SaveData>(), save);
    });
}

// The form of early versions.
Shared<Data> DataController::LoadDataFromJson() {
    return ReadSave(_JSON_DATA_NAME, [](const std::string& content, SaveData& save) {
        Log::Info("Load Data From Json");
        JsonReader reader(_JSON_DATA_NAME);
        reader.isForeign = true;
        reader.Read(TypeOf<SaveData>(), &save, ParseJson(content, _JSON_DATA_NAME));
    });
}

// Wipes the preferences and both save files, then builds a new tree. Balances, homes and boosters
// are not set here: _isDefaultData stays up until ContinueSetupData fills them from the configs.
void DataController::SetupDefaultData() {
    Log::Info("Load Default, {}", UserFiles::PathOf(_JSON_DATA_NAME));
    Preferences::DeleteAll();
    UserFiles::Delete(_JSON_DATA_NAME);
    UserFiles::Delete(_TXT_DATA_NAME);
    RestoreService::DeleteSaveFile();

    newData = MakeShared<Data>();
    _isDefaultData = true;
    auto game = newData->gameData;
    // Set now, because NextLoadData compares this version with FirstVersionOfNewBalance, and a new
    // player's should be that of the running game.
    game->CurrentVersion = Device::Version();
    game->LastLoginDateTime = DateText(DateTime::Now());
    game->CurrentLevel = 1;
    game->IsFirstShowPiggyBank = true;
    auto bonus = newData->dailyBonusData;
    bonus->IsFirstDailyBonus = bonus->IsFirstDailyBonusWeek = true;
    bonus->NextDailyBonusTime = DateText(DateTime::Today());
    // After DeleteAll, which would otherwise take the answer away again.
    Preferences::Set(ZampUnifiedControl::GDPR_PLAYER_PREFS_KEY, _userAcceptGdpr);
    SetUserData();
}

void DataController::SetUserData() {
    // A reference into the tree, so the assignment below lands in the save. An id that is already
    // there is kept.
    auto& userId = newData->userData->userId;
    if (!userId.empty()) return;
    userId = Device::Id();
    Log::Info("UserID: {}", userId);
}

// The order matters: FollowClock and MendValues work on the tree first, and the date fields are
// read from it afterwards. It runs again after Adopt and RemoveOldData, when those fields no
// longer match the tree.
void DataController::NextLoadData() {
    auto user = newData->userData;
    auto game = newData->gameData;
    DateTime now = DateTime::Now();
    if (user->firstEntryDate.empty()) user->firstEntryDate = DateText(now);
    FollowClock();
    MendValues();
    if (game->EnergyStartTimerDataSave.empty())
        game->EnergyStartTimerDataSave = Preferences::Text("EnergyStartTimerDate");

    // From here on these fields are the working copies; PrepareData writes LastPurchaseTime and
    // TimeEndWelcomeBackBonus back as text before a save.
    UserFirstEntryDate = DateFromText(user->firstEntryDate);
    LastPurchaseTime = DateFromText(newData->adsData->LastPurchaseTime);
    const auto& bonusEnd = game->WelcomeBackBonusData->TimeEndWelcomeBackBonus;
    TimeEndWelcomeBackBonus = bonusEnd.empty() ? now : DateFromText(bonusEnd);
    for (auto& lock : newData->lockTimes) lock->Initialize();

    // Must come before the next line, which overwrites the saved version. A save below 1.7.0031
    // marks its player for good, as the flag is not cleared here later.
    if (IsVersionBelow(game->CurrentVersion, FirstVersionOfNewBalance)) user->oldUser = true;
    game->CurrentVersion = Device::Version();
}

// Compares the last login with the clock of this machine. An empty login counts as now, which
// gives zero days away.
void DataController::FollowClock() {
    auto& lastLogin = newData->gameData->LastLoginDateTime;
    DateTime now = DateTime::Now(), last = lastLogin.empty() ? now : DateFromText(lastLogin);
    // With the clock behind, nothing is touched: the dates, LatestDay, the day count and the last
    // login all stay as they were.
    if (IsClockBehind(now, last)) return;
    DateTime latest = std::max(last, DateFromText(Preferences::Text(LatestDay)));
    // LatestDay is missing after SetupDefaultData or Adopt, which remove it. Then the last login
    // is the one hint left, and if it lies no more than two days ahead, the bound is moved out to
    // the year 9999.
    if (latest <= now.AddDays(2) && !Preferences::Has(LatestDay))
        latest = DateTime::Of(9999, 1, 1); // a save from elsewhere may come from any day
    MendDates(*newData, now, latest);
    Preferences::Set(LatestDay, DateText(DateTime::Today()));
    // Whole days, rounded down: 200,000 seconds are 2.3 days and count as 2. A last login slightly
    // ahead of the clock would give a negative number, which becomes 0.
    LastLoginDaysCount = std::max(static_cast<int>(SecondsBetween(last, now) / 86'400), 0);
    // Comes after MendDates, so that this field ends as the present moment whatever was done to
    // the other dates. The count above used last, a copy taken before.
    lastLogin = DateText(now);
}

// What no game can have comes from a damaged or foreign save.
void DataController::MendValues() {
    // Lifts values to their lowest sensible bound and leaves the rest alone: level 0 becomes 1, -3
    // stars become 0, and 12 stars stay 12. A home without rooms gets one, as ContinueSetupData
    // gives a new home.
    auto& game = *newData->gameData;
    game.CurrentLevel = std::max(game.CurrentLevel, 1);
    for (int* balance : {&game.CurrentStar, &game.CurrentEnergy, &game.CurrentDiamond, &game.CurrentTickets,
                         &game.CurrentMoney})
        *balance = std::max(*balance, 0);
    int& packs = newData->offersData->infinityOfferIndex;
    packs = std::max(packs, 0);
    for (const auto& home : newData->renovationData->HomesData)
        if (home->Rooms.empty()) home->Rooms.push_back(MakeShared<RenovationData::RoomData>());
}

// Overwrites the balances instead of adding to them. The config repository must be loaded by now,
// as its parts are used without a check.
void DataController::SetupDefaultBalanceData() {
    auto balance = RepositoryBase::ConfigRepository().Balance;
    auto game = newData->gameData;
    game->CurrentMoney = balance->DefaultMoney;
    game->CurrentDiamond = balance->DefaultDiamond;
    game->CurrentEnergy = balance->energyBalance->startEnergyCount;
    game->CurrentStar = balance->DefaultStars;
    game->CurrentTickets = balance->DefaultTickets;
}

void DataController::SetupDefaultBoostersData() {
    auto& boosters = newData->gameData->BoosterData;
    // Emptied first, because RemoveOldData runs this on a tree that may already have boosters, and
    // they would stand there twice.
    boosters.clear();
    for (const auto& info : RepositoryBase::ConfigRepository().Boosters->boosterInfo) {
        auto booster = boosters.emplace_back(MakeShared<BoosterGameData>());
        booster->BoosterType = info->BoosterType;
        booster->BoosterValue = info->BoosterDefaultValue;
    }
}

void DataController::ContinueSetupData(bool isLoadDefaultData) {
    Log::Info("ContinueLoadingData");
    // A save that could not be read was replaced by default data, which also needs its start values.
    if (std::exchange(_isDefaultData, false) || isLoadDefaultData) {
        SetupDefaultBalanceData();
        auto& homes = newData->renovationData->HomesData;
        homes.clear();
        auto houses = RepositoryBase::ConfigRepository().RenovationBalance;
        // The number of houses is found by asking until none is left: with three, the indexes 0 to
        // 2 each add a home with one room, and 3 ends the loop.
        for (int i = 0; houses->GetHouseBalance(i); ++i)
            homes.emplace_back(MakeShared<RenovationData::HomeData>())
                ->Rooms.push_back(MakeShared<RenovationData::RoomData>());
        SetupDefaultBoostersData();
    }
    newData->adsData->Initialize();
    // The handler is given the current tree, so this has to run again after newData points to
    // another one, as in TransferDataFromJsonToTxt.
    _chestDataHandler->Init(newData, Action(this, [this] { Save(); }));
}

// One try covers all the steps, so a serializable that throws stops the save before the file or
// the cloud is reached. The error is logged and the game goes on.
void DataController::Save(bool) {
    if (_isTestLockSaves) return;
    Log::Info("Save");
    try {
        for (const auto& one : _serializables)
            if (one) one->Serialize();
        // Needs its name: it lives to the end of the try block and so spans the preparing, the
        // writing and the upload. A nameless one would be gone before the next line.
        HeldPrice::Returned whole(Part<HeldPrice>(), *newData->gameData);
        PrepareData();
        SetDataToFile();
        Part<CloudCopy>().Upload(newData);
    } catch (const std::exception& error) {
        Log::Error("The save was not written: {}", error.what());
    }
}

void DataController::PrepareData() {
    // Here the day moves forward only: with day 10 stored and the clock at day 8, it stays at 10.
    // FollowClock, in contrast, sets it to today outright.
    if (DateTime today = DateTime::Today(); DateFromText(Preferences::Text(LatestDay)) < today)
        Preferences::Set(LatestDay, DateText(today));
    newData->adsData->Save();
    for (auto& lock : newData->lockTimes) lock->SaveToData();
    newData->adsData->LastPurchaseTime = DateText(LastPurchaseTime);
    newData->gameData->WelcomeBackBonusData->TimeEndWelcomeBackBonus = DateText(TimeEndWelcomeBackBonus);
}

std::string DataController::Written() const {
    // Just a wrapper around the live tree, as the loaders read a SaveData and not a bare Data.
    SaveData save;
    save.data = newData;
    return BinaryWriter().Write(TypeOf<SaveData>(), save);
}

// Written in memory at once; the disk is waited for elsewhere, so that no frame is held up.
void DataController::SetDataToFile() {
    Log::Info("SetDataToFile");
    UserFiles::ReplaceSoon(_TXT_DATA_NAME, Written());
}

// Has the same SaveData form that LoadDataFromJson reads. StartLoadData turns to this file when
// the binary one gives no data.
void DataController::SetDataToJson() {
    SaveData save;
    save.data = newData;
    UserFiles::ReplaceSoon(_JSON_DATA_NAME, WriteJson(save));
    Part<CloudCopy>().Upload(newData);
}

// Works on a tree of its own and leaves newData alone. If the binary file gives nothing, no JSON
// is written.
void DataController::TransferDataFromTxtToJson() {
    SaveData save;
    save.data = LoadDataFromTxt();
    if (save.data) UserFiles::ReplaceSoon(_JSON_DATA_NAME, WriteJson(save));
}

void DataController::TransferDataFromJsonToTxt() {
    auto data = LoadDataFromJson();
    if (!data) return Log::Error("<color=red>Not found json file </color>");
    newData = data;
    // Before NextLoadData, so the binary file receives what the JSON held, and the mended values
    // follow with the next Save.
    SetDataToFile();
    NextLoadData();
    ContinueSetupData(false);
}

void DataController::LoadStoryDataAfterStartedApplication() {
    // From here on HasBegun answers true, even without a GameManager.
    _isStoryLoaded = true;
    auto story = newData->storyData->StoryCompletedData;
    MainStory::Instance()->LoadData(story->EpisodeNumber, story->ChapterNumber, story->GroupNumber,
                                    static_cast<int>(story->TaskNumbers.size()), true);
}

void DataController::ConnectBaseData(Callback<bool> loadContent, std::string facebookId,
                                     std::string firebaseId) {
    Log::Info("ConnectBaseData: facebookID: {}   firebaseID: {}", facebookId, firebaseId);
    newData->userData->facebookId = std::move(facebookId);
    // Copied, not moved, since Compare below still needs the id.
    newData->userData->firebaseId = firebaseId;
    Part<CloudCopy>().Compare(std::move(loadContent), std::move(firebaseId));
}

const Data& DataController::Tree() const { return *newData; }

bool DataController::HasBegun() const { return _isStoryLoaded || GameManager::Instance(); }

// Unlike the save files, the copy is a bare Data without the SaveData around it.
void DataController::ReadCopy(const std::string& json, Data& data) {
    JsonReader reader("cloud copy");
    reader.isForeign = true;
    Json parts = ParseJson(json, "cloud copy");
    // Done before Read, so a copy with a null part is refused while data is still untouched. A
    // part that is absent altogether passes this check.
    for (const auto& [name, part] : parts.items())
        if (part.is_null()) throw DataError("cloud copy: " + name + " is missing");
    reader.Read(TypeOf<Data>(), &data, parts);
    MendRecord(TypeOf<Data>(), data);
}

// Into the tree that is there, as others hold its parts. What the copy lacks keeps its value.
void DataController::Adopt(const std::string& cloudJson) {
    auto user = newData->userData;
    auto game = newData->gameData;
    // The tuple holds copies, taken before the read overwrites them. They are what belongs to this
    // player and this device, and they are put back right after it, so the cloud's values for them
    // do not last.
    auto own = std::tuple(user->userId, user->facebookId, user->firebaseId, game->CurrentDlcVersion);
    ReadCopy(cloudJson, *newData);
    std::tie(user->userId, user->facebookId, user->firebaseId, game->CurrentDlcVersion) = own;
    ContinueSetupData(false);
    ReadRecords();
    Log::Info("Prev version: {}", newData->gameData->CurrentVersion);
    Preferences::Delete(LatestDay); // it tells nothing of the copy
    // Comes after the log line above, as it replaces the copy's version with that of the running
    // game.
    NextLoadData();
    Log::Info("New version: {}", newData->gameData->CurrentVersion);
    LoadStoryDataAfterStartedApplication();
}

void DataController::ReadRecords() {
    for (const auto& one : _serializables)
        if (one) one->ReadRecord();
}

// The game goes on, so the tree that is there becomes like a new one.
void DataController::RemoveOldData() {
    // SetupDefaultData makes newData point to a new tree, so the live one is kept aside. The new
    // tree is turned into JSON, the live one is put back, and the JSON is read into it, which
    // keeps the parts that others hold.
    auto live = newData;
    SetupDefaultData();
    std::string fresh = WriteJson(*newData);
    // Has to come before ReadJson, which would otherwise read the new tree into itself and leave
    // the live one unchanged.
    newData = live;
    ReadJson(fresh, *newData, "new save");
    NextLoadData();
    ContinueSetupData(true);
    ReadRecords();
    // After ContinueSetupData, which has set the starting energy by then.
    EnergyManager::Instance().Init();
    EnergyManager::Instance().UpdateEnergyInfo();
    // SetupDefaultData deleted the save files, so the new game is written without waiting for the
    // next occasion.
    Save();
}

Shared<SerializableOfferInfo> DataController::GetOfferInfo(OfferProductTypeEnum type) {
    return FindOrAdd(newData->serializableOfferInfo, &SerializableOfferInfo::_offerType, type);
}
Shared<SerializableOneButtonOfferInfo> DataController::GetOneButtonOfferInfo(OneButtonOfferType type) {
    return FindOrAdd(newData->serializableOneButtonOfferInfo, &SerializableOneButtonOfferInfo::_type, type);
}
Shared<SerializableOfferPlacementInfo> DataController::GetOfferPlacementInfo(OfferPlacement type) {
    return FindOrAdd(newData->serializableOfferPlacementInfo, &SerializableOfferPlacementInfo::_placementType,
                     type);
}
Shared<SerializableAdsOfferInfo> DataController::GetAdsOfferInfoByKey(const std::string& key) {
    return FindOrAdd(newData->serializableAdsOfferInfos, &SerializableAdsOfferInfo::Key, key);
}
// Does not use FindOrAdd, because a new lock must also be initialized once it has its key.
// AddLockTimeInfo appends, so the last entry is the new one.
Shared<LockTime> DataController::GetLockTimeInfo(const std::string& key) {
    for (const auto& lock : newData->lockTimes)
        if (lock->key == key) return lock;
    AddLockTimeInfo(key);
    return newData->lockTimes.back();
}
// Appends without looking for the key. A second lock with the same key would not be found, as
// GetLockTimeInfo returns the first.
void DataController::AddLockTimeInfo(const std::string& key) {
    auto lock = newData->lockTimes.emplace_back(MakeShared<LockTime>());
    lock->key = key;
    lock->Initialize();
}

void DataController::SetAdditionalOneReward(int rewardBoxIndex) {
    newData->gameData->AdditionalOneRewardList.push_back(rewardBoxIndex);
}

// Only asks and changes nothing. True means the box is not in the list yet: with 2 and 5 stored, 3
// gives true and 5 gives false. SetAdditionalOneReward is what enters a box.
bool DataController::TryGetAdditionalReward(int rewardBoxIndex) const {
    const auto& granted = newData->gameData->AdditionalOneRewardList;
    return std::ranges::find(granted, rewardBoxIndex) == granted.end();
}

// The getters hand out parts of the present tree. Adopt and RemoveOldData keep those parts in use,
// but after StartLoadData, TransferDataFromJsonToTxt or DeserializationData they must be fetched
// again.
Shared<UserData> DataController::getUserData() const { return newData->userData; }
Shared<GameData> DataController::GetGameData() const { return newData->gameData; }
Shared<StoryData> DataController::GetStoryData() const { return newData->storyData; }
Shared<RenovationData> DataController::GetRenovationData() const { return newData->renovationData; }
Shared<TutorialData> DataController::GetTutorialData() const { return newData->tutorialData; }
Shared<SettingData> DataController::GetSettingData() const { return newData->settingData; }
Shared<AdsData> DataController::GetAdsData() const { return newData->adsData; }
Shared<DailyBonusData> DataController::GetDailyBonusData() const { return newData->dailyBonusData; }
Shared<ProgressData> DataController::GetProgressData() const { return newData->progressData; }
Shared<OffersData> DataController::GetOffersData() const { return newData->offersData; }
Shared<CalendarData> DataController::GetCalendarData() const { return newData->calendarData; }
Shared<SerializableGoalData> DataController::SerializableGoalData() const {
    return newData->serializableGoalData;
}
Shared<SerializableCoreEventData> DataController::SerializableCoreEventData() const {
    return newData->serializableCoreEventData;
}
Shared<SerializableRewardVideoInfo> DataController::SerializableRewardVideoInfo() const {
    return newData->serializableRewardVideoInfo;
}
Shared<ModifierData> DataController::ModifierData() const { return newData->modifierData; }
ChestDataHandler& DataController::ChestDataHandler() { return *_chestDataHandler; }
// Changes the tree and nothing else: neither NextLoadData nor ContinueSetupData runs, so the date
// fields of this class keep their values.
void DataController::DeserializationData(const SaveData& data) { newData = data.data; }

} // namespace Quillmere
