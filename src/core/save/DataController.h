/*
 * Keeps the save as one tree of records behind newData and gives other code handles to its parts.
 * Runtime objects that mirror a record join through AppeandSerializableData; by the contract of
 * ISerializable they write into their records before each write of the save and read them again
 * after a cloud copy came in. The static loaders return a tree of their own, so the caller decides
 * whether it becomes the live one.
 */
#pragma once

#include "core/Singleton.h"
#include "core/data/GameEnums.h"
#include "core/data/ShopEnums.h"
#include "core/save/IConnectBaseData.h"
#include "core/save/ISerializable.h"
#include "engine/data/DateTime.h"

namespace Quillmere {

// Declarations are enough while these types appear only behind handles, references and pointers;
// code that reaches into a record has to include its definition.
class AdsData;
class CalendarData;
class ChestDataHandler;
class Data;
struct DailyBonusData;
class GameData;
struct LockTime;
struct ModifierData;
struct OffersData;
struct ProgressData;
class RenovationData;
struct SaveData;
struct SerializableAdsOfferInfo;
struct SerializableCoreEventData;
struct SerializableGoalData;
struct SerializableOfferInfo;
struct SerializableOfferPlacementInfo;
struct SerializableOneButtonOfferInfo;
struct SerializableRewardVideoInfo;
struct SettingData;
class StoryData;
class TutorialData;
class UserData;

// Owner of the save: makes, loads, repairs and writes it.
class DataController : public Singleton<DataController>, public IConnectBaseData {
public:
    static constexpr const char* _JSON_DATA_NAME = "quillmere_connect_save_data.json";
    static constexpr const char* _TXT_DATA_NAME = "quillmere_connect_data_file.txt";

    DateTime UserFirstEntryDate, LastPurchaseTime, TimeEndWelcomeBackBonus;
    int LastLoginDaysCount = 0;
    bool _isConstructorScene = false;

    // Both are defined outside this header because ChestDataHandler is incomplete here, and
    // unique_ptr needs the full type wherever it may have to delete one.
    DataController();
    ~DataController() override;
    static void Describe(TypeBuilder& type);

    bool IsLoadDefaultData(bool isClearData) const; // no save is there yet
    void Init(bool isClearData, bool isLockSaves, int userAcceptGdpr);
    void ContinueSetupData(bool isLoadDefaultData);

    void Save(bool isAwait = false);
    // Entries go to the end without a check for duplicates, so an object that registers twice is
    // held twice and met twice in a pass over the list.
    void AppeandSerializableData(Ref<ISerializable> serializable) {
        _serializables.push_back(std::move(serializable));
    }

    Shared<UserData> getUserData() const;
    Shared<GameData> GetGameData() const;
    Shared<StoryData> GetStoryData() const;
    Shared<RenovationData> GetRenovationData() const;
    Shared<TutorialData> GetTutorialData() const;
    Shared<SettingData> GetSettingData() const;
    Shared<AdsData> GetAdsData() const;
    Shared<DailyBonusData> GetDailyBonusData() const;
    Shared<ProgressData> GetProgressData() const;
    Shared<OffersData> GetOffersData() const;
    Shared<CalendarData> GetCalendarData() const;
    // From here on some methods bear the name of the type they return. Inside the class that name
    // means the method, so the type needs its namespace in front, as it does for the field
    // _chestDataHandler.
    Shared<Quillmere::SerializableGoalData> SerializableGoalData() const;
    Shared<Quillmere::SerializableCoreEventData> SerializableCoreEventData() const;
    Shared<Quillmere::SerializableRewardVideoInfo> SerializableRewardVideoInfo() const;
    Shared<Quillmere::ModifierData> ModifierData() const;
    Quillmere::ChestDataHandler& ChestDataHandler();

    // Each is made when it is missing.
    Shared<SerializableOfferInfo> GetOfferInfo(OfferProductTypeEnum type);
    Shared<SerializableOneButtonOfferInfo> GetOneButtonOfferInfo(OneButtonOfferType type);
    Shared<SerializableOfferPlacementInfo> GetOfferPlacementInfo(OfferPlacement type);
    Shared<SerializableAdsOfferInfo> GetAdsOfferInfoByKey(const std::string& key);
    Shared<LockTime> GetLockTimeInfo(const std::string& key);
    void AddLockTimeInfo(const std::string& key);

    void SetAdditionalOneReward(int rewardBoxIndex);
    bool TryGetAdditionalReward(int rewardBoxIndex) const; // not granted yet

    void LoadStoryDataAfterStartedApplication();
    void ConnectBaseData(Callback<bool> loadContent, std::string facebookId, std::string firebaseId) override;
    void RemoveOldData();

    const Data& Tree() const;
    bool HasBegun() const; // the player has gone on from the start screen
    // Lays the JSON of a copy over a tree; a damaged one throws DataError.
    static void ReadCopy(const std::string& json, Data& data);
    void Adopt(const std::string& cloudJson);

    // For developers: between the save and the readable form of early versions.
    void TransferDataFromTxtToJson();
    void TransferDataFromJsonToTxt();
    void SetDataToJson();
    void DeserializationData(const SaveData& data);

    void SetupDefaultBalanceData();
    void SetupDefaultBoostersData();

private:
    void StartLoadData();
    static Shared<Data> LoadDataFromTxt();
    static Shared<Data> LoadDataFromJson();
    void ConvertOldSave();
    void SetupDefaultData();
    void SetUserData();
    void NextLoadData();
    void MendValues();
    void FollowClock();
    void PrepareData();
    std::string Written() const;
    void SetDataToFile();
    // Without this the next save would lose what was adopted: the mirroring objects write their
    // state into the records first, and theirs would be the old one.
    void ReadRecords(); // what mirrors them does so anew

    // Fields are destroyed from the last to the first, so the list of mirrors and the chest
    // handler go before this handle to the tree.
    Shared<Data> newData;
    std::unique_ptr<Quillmere::ChestDataHandler> _chestDataHandler;
    std::vector<Ref<ISerializable>> _serializables;
    int _userAcceptGdpr = -1;
    bool _isTestLockSaves = false, _isClearData = false, _isStoryLoaded = false;
    bool _isDefaultData = false; // made in this run, and not filled yet
};

} // namespace Quillmere
