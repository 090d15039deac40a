#include "core/save/DataController.h"

#include "core/SingletonBody.h"
#include "core/configs/BalanceConfig.h"
#include "core/data/Dates.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/BinaryReader.h"
#include "core/save/BinaryWriter.h"
#include "core/save/MendRecord.h"
#include "economy/energy/EnergyManager.h"
#include "engine/async/Scheduler.h"
#include "engine/data/JsonReader.h"
#include "engine/data/JsonWriter.h"
#include "engine/data/Log.h"
#include "engine/platform/Device.h"
#include "engine/platform/Preferences.h"
#include "engine/platform/UserFiles.h"
#include "level/BoostersConfig.h"
#include "renovation/RenovationBalanceConfig.h"
#include "services/cloud/FacebookManager.h"
#include "services/restore/RestoreService.h"
#include "story/MainStory.h"

#include <nlohmann/json.hpp>

#include <algorithm>
#include <charconv>
#include <tuple>

namespace Quillmere {

template class Singleton<DataController>;

namespace {

constexpr const char* ConsentKey = "Quillmere_UserAcceptGDPR";
// Set until the cloud has told whether it holds a copy: nothing may be written over it, also after a restart.
constexpr const char* CloudCopyUnknownKey = "cloud_copy_unknown";
constexpr const char* FirstVersionOfNewBalance = "1.7.0031";

// The first record with that key, or a new one at the end.
template <class T, class Key>
Shared<T> FindOrAdd(std::vector<Shared<T>>& list, Key T::* member, const Key& key) {
    for (const auto& one : list)
        if ((*one).*member == key) return one;
    auto added = list.emplace_back(MakeShared<T>());
    (*added).*member = key;
    return added;
}

void ReadCopy(const std::string& json, Data& data) {
    JsonReader reader("cloud copy");
    reader.ignoreUnknownFields = true; // of a newer version
    Json parts = ParseJson(json, "cloud copy");
    for (const auto& [name, part] : parts.items())
        if (part.is_null()) throw DataError("cloud copy: " + name + " is missing");
    reader.Read(TypeOf<Data>(), &data, parts);
    MendRecord(TypeOf<Data>(), data);
}

} // namespace

void DataController::Describe(TypeBuilder& type) { type.Base<Component>(); }

bool DataController::IsLoadDefaultData(bool) const {
    return !UserFiles::Exists(_TXT_DATA_NAME) && !UserFiles::Exists(_JSON_DATA_NAME);
}

void DataController::Init(bool isClearData, bool isLockSaves, int userAcceptGdpr) {
    Host().KeepOnSceneChange();
    _isClearData = isClearData;
    _isTestLockSaves = isLockSaves;
    _userAcceptGdpr = userAcceptGdpr;
    FacebookManager::Instance()->connectDataBaseListener = Ref<IConnectBaseData>(this);
    StartLoadData();
    _canTransferDataToServer = true;
}

void DataController::StartLoadData() {
    Log::Info("Start Load Data");
    _isClearData = _isTestLockSaves = false;
    if (auto data = LoadDataFromTxt()) {
        newData = data;
    } else if ((data = LoadDataFromJson())) {
        newData = data;
        SetDataToFile(); // converted once, and deleted only when the new file stands
        UserFiles::Delete(_JSON_DATA_NAME);
    } else {
        SetupDefaultData();
    }
    NextLoadData();
}

Shared<Data> DataController::LoadDataFromTxt() {
    auto content = UserFiles::Read(_TXT_DATA_NAME);
    if (!content) return {};
    Log::Info("Load Data From Txt");
    auto save = MakeShared<SaveData>();
    try {
        BinaryReader(*content).Read(TypeOf<SaveData>(), *save);
        if (!save->data) throw DataError("it is empty");
        MendRecord(TypeOf<SaveData>(), *save);
    } catch (const DataError& error) {
        Log::Error("The save cannot be read ({}); it is kept as {}, and the game begins anew", error.what(),
                   UserFiles::SetAside(_TXT_DATA_NAME));
        return {};
    }
    return save->data;
}

// The form of early versions.
Shared<Data> DataController::LoadDataFromJson() {
    auto content = UserFiles::Read(_JSON_DATA_NAME);
    if (!content) return {};
    Log::Info("Load Data From Json");
    auto save = MakeShared<SaveData>();
    try {
        JsonReader reader(_JSON_DATA_NAME);
        reader.ignoreUnknownFields = true;
        reader.Read(TypeOf<SaveData>(), save.Get(), ParseJson(*content, _JSON_DATA_NAME));
        if (!save->data) throw DataError("it is empty");
        MendRecord(TypeOf<SaveData>(), *save);
    } catch (const DataError& error) {
        Log::Error("The old save cannot be read ({}); it is kept as {}, and the game begins anew",
                   error.what(), UserFiles::SetAside(_JSON_DATA_NAME));
        return {};
    }
    return save->data;
}

void DataController::SetupDefaultData() {
    Log::Info("Load Default, {}", UserFiles::PathOf(_JSON_DATA_NAME));
    Preferences::DeleteAll();
    UserFiles::Delete(_JSON_DATA_NAME);
    UserFiles::Delete(_TXT_DATA_NAME);
    RestoreService::DeleteSaveFile();

    newData = MakeShared<Data>();
    _isDefaultData = true;
    auto game = newData->gameData;
    game->CurrentVersion = Part<Device>().applicationVersion;
    game->LastLoginDateTime = DateText(DateTime::Now());
    game->CurrentLevel = 1;
    game->IsFirstShowPiggyBank = true;
    auto bonus = newData->dailyBonusData;
    bonus->IsFirstDailyBonus = bonus->IsFirstDailyBonusWeek = true;
    bonus->NextDailyBonusTime = DateText(DateTime::Today());
    Preferences::Set(ConsentKey, _userAcceptGdpr);
    SetUserData();
}

void DataController::SetUserData() {
    auto& userId = newData->userData->userId;
    if (!userId.empty()) return;
    userId = Device::Id();
    Log::Info("UserID: {}", userId);
}

void DataController::NextLoadData() {
    auto user = newData->userData;
    auto game = newData->gameData;
    DateTime now = DateTime::Now();
    if (user->firstEntryDate.empty()) user->firstEntryDate = DateText(now);
    if (game->LastLoginDateTime.empty()) game->LastLoginDateTime = DateText(now);
    LastLoginDaysCount =
        static_cast<int>(SecondsBetween(DateFromText(game->LastLoginDateTime), now) / 86'400);
    game->LastLoginDateTime = DateText(now);
    if (game->EnergyStartTimerDataSave.empty())
        game->EnergyStartTimerDataSave = Preferences::Text("EnergyStartTimerDate");

    UserFirstEntryDate = DateFromText(user->firstEntryDate);
    LastPurchaseTime = DateFromText(newData->adsData->LastPurchaseTime);
    const auto& bonusEnd = game->WelcomeBackBonusData->TimeEndWelcomeBackBonus;
    TimeEndWelcomeBackBonus = bonusEnd.empty() ? now : DateFromText(bonusEnd);
    for (auto& lock : newData->lockTimes) lock->Initialize();

    if (IsVersionBelow(game->CurrentVersion, FirstVersionOfNewBalance)) user->oldUser = true;
    game->CurrentVersion = Part<Device>().applicationVersion;
}

bool DataController::IsVersionBelow(std::string_view previous, std::string_view target) {
    // Two numbers, and the digits of the rest.
    auto split = [](std::string_view version) {
        int parts[2] = {0, 0};
        for (int& part : parts) {
            auto dot = version.find('.');
            std::from_chars(version.data(), version.data() + std::min(dot, version.size()), part);
            version = dot == version.npos ? "" : version.substr(dot + 1);
        }
        std::string rest;
        std::ranges::copy_if(version, std::back_inserter(rest), [](char c) { return c >= '0' && c <= '9'; });
        return std::tuple(parts[0], parts[1], rest);
    };
    auto [major, minor, rest] = split(previous);
    auto [targetMajor, targetMinor, targetRest] = split(target);
    if (std::pair(major, minor) != std::pair(targetMajor, targetMinor))
        return std::pair(major, minor) < std::pair(targetMajor, targetMinor);
    auto length = std::max(rest.size(), targetRest.size());
    rest.resize(length, '0');
    targetRest.resize(length, '0');
    return rest < targetRest;
}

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
        for (int i = 0; houses->GetHouseBalance(i); ++i)
            homes.emplace_back(MakeShared<RenovationData::HomeData>())
                ->Rooms.push_back(MakeShared<RenovationData::RoomData>());
        SetupDefaultBoostersData();
    }
    newData->adsData->Initialize();
    _chestDataHandler.Init(newData, Action(this, [this] { Save(); }));
}

void DataController::Save(bool) {
    if (_isTestLockSaves) return;
    Log::Info("Save");
    try {
        for (const auto& one : _serializables)
            if (auto* serializable = dynamic_cast<ISerializable*>(one.Find())) serializable->Serialize();
        PrepareData();
        SetDataToFile();
        TransferDataToServer();
    } catch (const std::exception& error) {
        Log::Error("The save was not written: {}", error.what());
    }
}

void DataController::PrepareData() {
    newData->adsData->Save();
    for (auto& lock : newData->lockTimes) lock->SaveToData();
    newData->adsData->LastPurchaseTime = DateText(LastPurchaseTime);
    newData->gameData->WelcomeBackBonusData->TimeEndWelcomeBackBonus = DateText(TimeEndWelcomeBackBonus);
}

// Written in memory at once; the disk is waited for elsewhere, so that no frame is held up.
void DataController::SetDataToFile() {
    Log::Info("SetDataToFile");
    SaveData save;
    save.data = newData;
    UserFiles::ReplaceSoon(_TXT_DATA_NAME, BinaryWriter().Write(TypeOf<SaveData>(), save));
}

void DataController::SetDataToJson() {
    SaveData save;
    save.data = newData;
    UserFiles::ReplaceSoon(_JSON_DATA_NAME, WriteJson(save));
    TransferDataToServer();
}

void DataController::TransferDataFromTxtToJson() {
    SaveData save;
    save.data = LoadDataFromTxt();
    if (save.data) UserFiles::ReplaceSoon(_JSON_DATA_NAME, WriteJson(save));
}

void DataController::TransferDataFromJsonToTxt() {
    auto data = LoadDataFromJson();
    if (!data) return Log::Error("<color=red>Not found json file </color>");
    newData = data;
    SetDataToFile();
    NextLoadData();
    ContinueSetupData(false);
}

Task<> DataController::TransferDataToServer() {
    if (!_canTransferDataToServer || Preferences::Has(CloudCopyUnknownKey) || !World::HasFocus()) co_return;
    _canTransferDataToServer = false;
    FacebookManager::Instance()->saveDataToServerAction(*newData);
    co_await RealSeconds(_TRANSFER_DATA_SERVER_COOLDOWN);
    _canTransferDataToServer = true;
}

void DataController::LoadStoryDataAfterStartedApplication() {
    auto story = newData->storyData->StoryCompletedData;
    MainStory::Instance()->LoadData(story->EpisodeNumber, story->ChapterNumber, story->GroupNumber,
                                    static_cast<int>(story->TaskNumbers.size()), true);
}

void DataController::ConnectBaseData(Callback<bool> loadContent, std::string facebookId,
                                     std::string firebaseId) {
    Log::Info("ConnectBaseData: facebookID: {}   firebaseID: {}", facebookId, firebaseId);
    newData->userData->facebookId = std::move(facebookId);
    newData->userData->firebaseId = firebaseId;
    Preferences::Set(CloudCopyUnknownKey, 1);
    _cloudLoad.Stop();
    _cloudLoad = LoadFromServer(std::move(loadContent), std::move(firebaseId));
}

Routine DataController::LoadFromServer(Callback<bool> loadContent, std::string firebaseId) {
    std::string json;
    auto cloud = MakeShared<Data>(); // read apart first, as the copy may be damaged
    try {
        json = co_await FetchFromServer(firebaseId);
        if (!json.empty()) ReadCopy(json, *cloud);
        Preferences::Delete(CloudCopyUnknownKey);
    } catch (const std::exception& error) {
        Log::Error("The cloud copy cannot be read: {}", error.what());
        co_return loadContent(false);
    }
    const std::string& userId = cloud->userData->userId;
    if (!userId.empty()) newData->userData->userId = userId;
    bool adopted = !json.empty() && IsCloudAhead(*cloud);
    if (adopted) Adopt(json);
    loadContent(adopted);
    if (adopted) Save();
}

// Nothing when the cloud has no copy; what cannot be read throws.
Task<std::string> DataController::FetchFromServer(std::string firebaseId) {
    Log::Info("Start Check Data From Server");
    auto cloud = FacebookManager::Instance();
    if (!co_await cloud->SaveExists(firebaseId)) {
        Log::Info("Don't found save data in server. User Id: {}", firebaseId);
        co_return std::string();
    }
    std::string json = co_await cloud->LoadDataFromServer(firebaseId);
    if (json.empty()) throw DataError("Load data canceled. Result null");
    co_return json;
}

bool DataController::IsCloudAhead(const Data& cloud) const {
    auto position = [](const Data& data) {
        const auto& story = *data.storyData->StoryCompletedData;
        return std::tuple(story.EpisodeNumber, story.ChapterNumber, story.GroupNumber,
                          story.TaskNumbers.size());
    };
    return cloud.gameData->CurrentLevel >= newData->gameData->CurrentLevel &&
           position(cloud) >= position(*newData);
}

// Into the tree that is there, as others hold its parts. What the copy lacks keeps its value.
void DataController::Adopt(const std::string& cloudJson) {
    std::string userId = newData->userData->userId, dlcVersion = newData->gameData->CurrentDlcVersion;
    ReadCopy(cloudJson, *newData);
    newData->userData->userId = userId;
    newData->gameData->CurrentDlcVersion = dlcVersion;
    ContinueSetupData(false);
    ReadRecords();
    Log::Info("Prev version: {}", newData->gameData->CurrentVersion);
    NextLoadData();
    Log::Info("New version: {}", newData->gameData->CurrentVersion);
    LoadStoryDataAfterStartedApplication();
}

void DataController::ReadRecords() {
    for (const auto& one : _serializables)
        if (auto* serializable = dynamic_cast<ISerializable*>(one.Find())) serializable->ReadRecord();
}

// The game goes on, so the tree that is there becomes like a new one.
void DataController::RemoveOldData() {
    auto live = newData;
    SetupDefaultData();
    ReadCopy(WriteJson(*std::exchange(newData, live)), *newData);
    NextLoadData();
    ContinueSetupData(true);
    ReadRecords();
    EnergyManager::Instance().Init();
    EnergyManager::Instance().UpdateEnergyInfo();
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
Shared<LockTime> DataController::GetLockTimeInfo(const std::string& key) {
    for (const auto& lock : newData->lockTimes)
        if (lock->key == key) return lock;
    AddLockTimeInfo(key);
    return newData->lockTimes.back();
}
void DataController::AddLockTimeInfo(const std::string& key) {
    auto lock = newData->lockTimes.emplace_back(MakeShared<LockTime>());
    lock->key = key;
    lock->Initialize();
}

void DataController::SetAdditionalOneReward(int rewardBoxIndex) {
    newData->gameData->AdditionalOneRewardList.push_back(rewardBoxIndex);
}

bool DataController::TryGetAdditionalReward(int rewardBoxIndex) const {
    const auto& granted = newData->gameData->AdditionalOneRewardList;
    return std::ranges::find(granted, rewardBoxIndex) == granted.end();
}

} // namespace Quillmere
