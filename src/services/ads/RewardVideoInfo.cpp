/*
 * Keeps the running totals of rewarded videos and one object per entry point, and ties both to the
 * saved record. ReadRecord loads the totals and builds or rebinds the points, and Serialize writes
 * everything back into the same shared records. Whether a video may show is split in two:
 * CanShowRewardVideo judges limits common to all points, IsOfferedTo the player's progress against
 * one point's settings.
 */
#include "services/ads/RewardVideoInfo.h"

#include "core/data/AdsData.h"
#include "core/data/GameData.h"
#include "level/GeneralCoreInfo.h"
#include "services/ads/RewardVideoSettings.h"

namespace Quillmere {

RewardVideoInfo::RewardVideoInfo(Shared<RewardVideoSettings> settings,
                                 Shared<SerializableRewardVideoInfo> record, Shared<GameData> gameData,
                                 Ref<GeneralCoreInfo> generalCoreInfo)
    : _gameData(std::move(gameData)),
      _settings(std::move(settings)),
      _generalCoreInfo(std::move(generalCoreInfo)),
      _serializableRewardVideoInfo(std::move(record)) {
    // Needs _settings and the record in place, since the points built here look up their settings
    // through this object.
    ReadRecord();
}

Shared<SerializableRewardVideoPointInfo> RewardVideoInfo::RecordOf(RewardVideoEntryPoint entryPoint) {
    auto& records = _serializableRewardVideoInfo->_points;
    for (const auto& one : records)
        if (one->_entryPoint == entryPoint) return one;
    // A point met for the first time gets its record inside the saved list, so what it serializes
    // later lands there.
    auto added = records.emplace_back(MakeShared<SerializableRewardVideoPointInfo>());
    added->_entryPoint = entryPoint;
    return added;
}

Ref<RewardVideoPointInfo> RewardVideoInfo::GetPointInfo(RewardVideoEntryPoint entryPoint) {
    for (const auto& one : _points)
        if (one->EntryPoint() == entryPoint) return one.get();
    if (!_settings->PointHasSettings(entryPoint)) return {};
    return _points.emplace_back(MakeOwned<RewardVideoPointInfo>(this, RecordOf(entryPoint))).get();
}

bool RewardVideoInfo::IsOfferedTo(const RewardVideoPointSettings& point) const {
    // The open level and session conditions must hold, while the block level and diamond
    // conditions must not.
    return point._use && point._openLevelCondition.IsOpenLevelAchieved(_gameData->CurrentLevel) &&
           point._sessionLevelCompletedCountCondition.IsCompletedLevelCountAchieved(
               _generalCoreInfo->SessionCompletedLevelCount) &&
           !point._blockLevelCondition.IsBlockLevelAchieved(_gameData->CurrentLevel) &&
           !point._dimondsCondition.IsDimondsBlockAchieved(_gameData->CurrentDiamond);
}

bool RewardVideoInfo::CanShowRewardVideo() {
    // Must precede the cap test, because IsDailyCapActive does not end the day itself.
    EndCappedDay(_settings->_globalSettings._dailyCap);
    return !_settings->_globalSettings._purchaseTimeBlock.IsPurchaseBlockActive() && !IsDailyCapActive();
}

void RewardVideoInfo::Serialize() {
    _serializableRewardVideoInfo->_lastShowTimeBinaryFormat = _lastShowTime.ToBinary();
    _serializableRewardVideoInfo->_firstShowTimeBinaryFormat = _firstShowTime.ToBinary();
    _serializableRewardVideoInfo->_showCount = _showCount;
    for (const auto& one : _points) one->Serialize();
}

void RewardVideoInfo::ReadRecord() {
    _lastShowTime = DateTime::FromBinary(_serializableRewardVideoInfo->_lastShowTimeBinaryFormat);
    _firstShowTime = DateTime::FromBinary(_serializableRewardVideoInfo->_firstShowTimeBinaryFormat);
    _showCount = _serializableRewardVideoInfo->_showCount;
    // Points that exist are rebound rather than rebuilt, so references handed out by GetPointInfo
    // stay valid.
    for (const auto& one : _points) one->Read(RecordOf(one->EntryPoint()));
    // Walks a copy, because GetPointInfo can reach RecordOf, which may append to the list. A
    // record whose point has no settings stays saved but gets no point object.
    for (const auto& one : std::vector(_serializableRewardVideoInfo->_points)) GetPointInfo(one->_entryPoint);
    EndCappedDay(_settings->_globalSettings._dailyCap);
}

} // namespace Quillmere
