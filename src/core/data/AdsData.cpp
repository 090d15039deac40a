/*
 * Keeps the pacing state of ads: per-key unlock and reset times, and a count of rewarded videos
 * that starts over each day. Initialize turns the stored binary numbers into DateTime values, the
 * game then works with those, and Save writes them back into the numbers. A change made to a
 * DateTime therefore reaches the stored number only after Save has run.
 */
#include "core/data/AdsData.h"

#include "core/Numbers.h"
#include "core/data/Dates.h"
#include "engine/data/Fields.h"

namespace Quillmere {

void AdsEntityInfo::Describe(TypeBuilder& type) {
    FIELDS(type.Name("Quillmere.Ads.AdsEntityInfo"), AdsEntityInfo, Key, UnlockTimeBinaryFormat,
           ResetTimeBinaryFormat, ShowCount, UnlockTime, ResetTime);
}

void AdsEntityInfo::Initialize() {
    UnlockTime = DateOrNow(UnlockTimeBinaryFormat);
    ResetTime = DateOrNow(ResetTimeBinaryFormat);
}

// Reverse of Initialize. A number that was 0 on loading, read as now, is written back as a real
// date and no longer means now.
void AdsEntityInfo::FixData() {
    UnlockTimeBinaryFormat = UnlockTime.ToBinary();
    ResetTimeBinaryFormat = ResetTime.ToBinary();
}

void AdsRewardedInfo::Describe(TypeBuilder& type) {
    FIELDS(type.Name("Quillmere.Ads.AdsRewardedInfo"), AdsRewardedInfo, adsShowedCount, startedAdsDate);
}

void AdsRewardedInfo::TryUpdateDay() {
    DateTime now = DateTime::Now();
    // 0 means that no day has been started, so the count begins its day here.
    if (startedAdsDate == 0) startedAdsDate = now.ToBinary();
    DateTime started = DateTime::FromBinary(startedAdsDate);
    // The day number alone would miss a gap of a month: from 5 March to 5 April both are 5, but
    // the seconds exceed 86'400. The seconds alone would miss 23:50 to 00:10, where the day number
    // differs.
    if (started.Day() != now.Day() || SecondsBetween(started, now) >= 86'400) Reset();
}

void AdsRewardedInfo::IncrementAdsShowed() {
    // The day is checked first, so the first video of a new day gives a count of 1 instead of
    // being added to yesterday's.
    TryUpdateDay();
    Increase(adsShowedCount);
}

void AdsRewardedInfo::Reset() {
    adsShowedCount = 0;
    startedAdsDate = DateTime::Now().ToBinary();
}

void AdsData::Describe(TypeBuilder& type) {
    FIELDS(type.Name("Quillmere.Data.AdsData"), AdsData, EntityInfo, adsRewardedInfo, LastPurchaseTime,
           NoAdsBuyed);
}

void AdsData::Initialize() {
    adsRewardedInfo = MakeShared<AdsRewardedInfo>();
    adsRewardedInfo->Initialize();
    for (auto& entity : EntityInfo) entity->Initialize();
}

void AdsData::Save() {
    for (auto& entity : EntityInfo) entity->FixData();
}

void AdsData::AddEntityInfo(const std::string& key) {
    EntityInfo.push_back(MakeShared<AdsEntityInfo>());
    EntityInfo.back()->Key = key;
}

Shared<AdsEntityInfo> AdsData::GetEntityInfo(const std::string& key) {
    for (auto& entity : EntityInfo)
        if (entity->Key == key) return entity;
    // AddEntityInfo appends, so the new entry is the last one.
    AddEntityInfo(key);
    return EntityInfo.back();
}

void SerializableRewardVideoPointInfo::Describe(TypeBuilder& type) {
    FIELDS(type.Name("Quillmere.Services.Ads.SerializableRewardVideoPointInfo"),
           SerializableRewardVideoPointInfo, _entryPoint, _lastShowTimeBinaryFormat, _showCount);
}

void SerializableRewardVideoInfo::Describe(TypeBuilder& type) {
    FIELDS(type.Name("Quillmere.Services.Ads.SerializableRewardVideoInfo"), SerializableRewardVideoInfo,
           _points, _lastShowTimeBinaryFormat, _firstShowTimeBinaryFormat, _showCount);
}

} // namespace Quillmere
