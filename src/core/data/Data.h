/*
 * Gathers the player's whole state under one root: SaveData owns a Data, and Data owns the
 * separate parts through shared pointers. The single parts are created together with Data, so a
 * new player starts from the defaults of each record, while the lists start empty. Settings,
 * bonus, progress and lock-time records are defined here as well, as they are small.
 */
#pragma once

#include "core/data/AdsData.h"
#include "core/data/CalendarData.h"
#include "core/data/ChestRecords.h"
#include "core/data/EventRecords.h"
#include "core/data/GameData.h"
#include "core/data/OfferRecords.h"
#include "core/data/RenovationData.h"
#include "core/data/StoryData.h"
#include "core/data/TutorialData.h"
#include "core/data/UserData.h"

namespace Engine {
// Declared with its underlying type, so it can be passed by value without the platform header. The
// full definition must use int as well.
enum class Haptic : int;
}

namespace Quillmere {

struct SettingData : Record {
    // These are the settings of a new player: everything is on except notifications.
    bool OnMusic = true, OnSound = true, IsCanUseNotification = false, useVibrations = true;
    static void Describe(TypeBuilder& type);
    void Vibrate(Haptic kind) const; // unless the player has switched that off
};

struct DailyBonusData : Record {
    int DailyBonusIndex = 0;
    bool IsFirstDailyBonus = false, IsFirstDailyBonusWeek = false;
    std::string NextDailyBonusTime;
    int ProgressbarDayIndex = 0;
    static void Describe(TypeBuilder& type);
};

struct ProgressData : Record {
    int storyTaskCompletedInChapter = 0, renovationTaskCompletedInChapter = 0, actionStep = 0;
    int storyCompletedCount = 0, renovationCompletedCount = 0;
    static void Describe(TypeBuilder& type);
    // Resets the counters of the chapter only; actionStep and the two overall counts go on.
    void Clear() { storyTaskCompletedInChapter = renovationTaskCompletedInChapter = 0; }
};

// A named unlock time; the date mirrors the stored number.
struct LockTime : Record {
    std::string key;
    std::int64_t unlockTimeBinaryFormat = 0;
    DateTime unlockTime;
    static void Describe(TypeBuilder& type);
    void Initialize();
    // Must run before the record is written, as changes to unlockTime do not reach the number by
    // themselves.
    void SaveToData() { unlockTimeBinaryFormat = unlockTime.ToBinary(); }
};

// All that the player keeps between runs. Others hold parts of it while it grows, so every part is shared.
class Data : public Record {
public:
    // Whoever holds one of these pointers keeps seeing changes as long as the part is modified in
    // place. Putting a new object into the field leaves such holders with the old one.
    Shared<UserData> userData = MakeShared<UserData>();
    Shared<GameData> gameData = MakeShared<GameData>();
    Shared<StoryData> storyData = MakeShared<StoryData>();
    Shared<RenovationData> renovationData = MakeShared<RenovationData>();
    Shared<TutorialData> tutorialData = MakeShared<TutorialData>();
    Shared<SettingData> settingData = MakeShared<SettingData>();
    Shared<AdsData> adsData = MakeShared<AdsData>();
    Shared<DailyBonusData> dailyBonusData = MakeShared<DailyBonusData>();
    Shared<ProgressData> progressData = MakeShared<ProgressData>();
    Shared<OffersData> offersData = MakeShared<OffersData>();
    Shared<CalendarData> calendarData = MakeShared<CalendarData>();
    // Starts empty, unlike the single parts around it: there is no entry for a chest type until
    // one is added.
    Array<Shared<PlayerChestData>> playerChestsData;
    Shared<ChestData> chestData = MakeShared<ChestData>();
    Shared<SerializableGoalData> serializableGoalData = MakeShared<SerializableGoalData>();
    Shared<SerializableCoreEventData> serializableCoreEventData = MakeShared<SerializableCoreEventData>();
    Shared<SerializableRewardVideoInfo> serializableRewardVideoInfo =
        MakeShared<SerializableRewardVideoInfo>();
    std::vector<Shared<LockTime>> lockTimes;
    std::vector<Shared<SerializableOfferInfo>> serializableOfferInfo;
    std::vector<Shared<SerializableAdsOfferInfo>> serializableAdsOfferInfos;
    std::vector<Shared<SerializableOneButtonOfferInfo>> serializableOneButtonOfferInfo;
    std::vector<Shared<SerializableOfferPlacementInfo>> serializableOfferPlacementInfo;
    Shared<ModifierData> modifierData = MakeShared<ModifierData>();

    static void Describe(TypeBuilder& type);
};

// What a save file holds.
struct SaveData : Record {
    // Made at once, so a fresh SaveData already contains a complete set of default parts.
    Shared<Data> data = MakeShared<Data>();
    static void Describe(TypeBuilder& type);
};

} // namespace Quillmere
