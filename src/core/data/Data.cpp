/*
 * Describes the root of the player's data and its smaller records, and holds the little behaviour
 * they have. SaveData wraps one Data, which in turn names every part, so the description runs from
 * the save down to the single fields. Lock times also need Initialize after loading, to turn the
 * stored number into a date.
 */
#include "core/data/Data.h"

#include "core/data/Dates.h"
#include "engine/data/Fields.h"
#include "engine/platform/Device.h"

namespace Quillmere {

void SettingData::Describe(TypeBuilder& type) {
    FIELDS(type.Name("Quillmere.Data.SettingData"), SettingData, OnMusic, OnSound, IsCanUseNotification,
           useVibrations);
}

// The setting is checked here, so callers can ask for a vibration without testing it themselves.
void SettingData::Vibrate(Haptic kind) const {
    if (useVibrations) Device::Vibrate(kind);
}

void DailyBonusData::Describe(TypeBuilder& type) {
    FIELDS(type.Name("Quillmere.Data.DailyBonusData"), DailyBonusData, DailyBonusIndex, IsFirstDailyBonus,
           IsFirstDailyBonusWeek, NextDailyBonusTime, ProgressbarDayIndex);
}

void ProgressData::Describe(TypeBuilder& type) {
    FIELDS(type.Name("Quillmere.Data.ProgressData"), ProgressData, storyTaskCompletedInChapter,
           renovationTaskCompletedInChapter, actionStep, storyCompletedCount, renovationCompletedCount);
}

void LockTime::Describe(TypeBuilder& type) {
    FIELDS(type.Name("Quillmere.Data.LockTime"), LockTime, key, unlockTimeBinaryFormat, unlockTime);
}

// A stored 0 gives the current time, so a lock that was never set ends at once. SaveToData is the
// way back.
void LockTime::Initialize() { unlockTime = DateOrNow(unlockTimeBinaryFormat); }

// A part added to the class has to be named here too, or the type builder is not told of it.
void Data::Describe(TypeBuilder& type) {
    FIELDS(type.Name("Quillmere.Data.Data"), Data, userData, gameData, storyData, renovationData,
           tutorialData, settingData, adsData, dailyBonusData, progressData, offersData, calendarData,
           playerChestsData, chestData, serializableGoalData, serializableCoreEventData,
           serializableRewardVideoInfo, lockTimes, serializableOfferInfo, serializableAdsOfferInfos,
           serializableOneButtonOfferInfo, serializableOfferPlacementInfo, modifierData);
}

void SaveData::Describe(TypeBuilder& type) {
    FIELDS(type.Name("Quillmere.Data.DataController+SaveData"), SaveData, data);
}

} // namespace Quillmere
