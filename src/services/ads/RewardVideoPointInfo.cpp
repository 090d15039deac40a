/*
 * Tracks the shows at one entry point and decides whether another video may be offered there.
 * Settings are looked up through the owning RewardVideoInfo at each use, with the defaults
 * standing in for a cool down or time cap the point doesn't use. Read and Serialize move the state
 * from and to a record shared with the owner's list.
 */
#include "services/ads/RewardVideoPointInfo.h"

#include "core/data/AdsData.h"
#include "level/GeneralCoreInfo.h"
#include "services/ads/RewardVideoInfo.h"
#include "services/ads/RewardVideoSettings.h"

namespace Quillmere {

RewardVideoPointInfo::RewardVideoPointInfo(Ref<RewardVideoInfo> rewardVideoInfo,
                                           Shared<SerializableRewardVideoPointInfo> record)
    : _rewardVideoInfo(std::move(rewardVideoInfo)) {
    Read(std::move(record));
}

Shared<RewardVideoPointSettings> RewardVideoPointInfo::Settings() const {
    return _rewardVideoInfo->Settings().GetPointSettings(_entryPoint);
}

CoolDownCondition RewardVideoPointInfo::CoolDown() const {
    auto own = Settings();
    return own && own->_coolDownCondition._use
               ? own->_coolDownCondition
               : _rewardVideoInfo->Settings()._defaultSettings._coolDownCondition;
}

CustomTimeCapCondition RewardVideoPointInfo::TimeCap() const {
    auto own = Settings();
    return own && own->_customTimeCapCondition._use
               ? own->_customTimeCapCondition
               : _rewardVideoInfo->Settings()._defaultSettings._customTimeCapCondition;
}

void RewardVideoPointInfo::CorrectConditionsInfo() {
    auto cap = TimeCap();
    // The count starts over only if there was a show, the cap is reached and its time has passed.
    // Below the cap an old count is kept.
    if (_lastShowTime == DateTime() || !cap.IsCapAchieved(_showCount) || !cap.IsCapTimePassed(_lastShowTime))
        return;
    ResetLastShowTime();
    ResetShowCount();
}

bool RewardVideoPointInfo::CanShowRewardVideo() {
    // Clears an expired cap first. The cool down has no part in this answer and is asked for
    // separately.
    CorrectConditionsInfo();
    auto settings = Settings();
    return settings && _rewardVideoInfo->CanShowRewardVideo() && _rewardVideoInfo->IsOfferedTo(*settings) &&
           (!TimeCap().IsCapAchieved(_showCount) || TimeCap().IsCapTimePassed(_lastShowTime));
}

double RewardVideoPointInfo::CoolDownSeconds() const {
    // A cool down of 300 seconds with 120 passed gives 180; with 400 passed it gives -100, as
    // nothing clamps it.
    return IsCoolDownEnable() ? CoolDown()._coolDownTime.TotalSeconds() - SecondsPassedAfterPreviousShow()
                              : 0;
}

void RewardVideoPointInfo::Read(Shared<SerializableRewardVideoPointInfo> record) {
    _serializableRewardVideoPointInfo = std::move(record);
    // Must be set before CorrectConditionsInfo, which finds the time cap by entry point.
    _entryPoint = _serializableRewardVideoPointInfo->_entryPoint;
    _lastShowTime = DateTime::FromBinary(_serializableRewardVideoPointInfo->_lastShowTimeBinaryFormat);
    _showCount = _serializableRewardVideoPointInfo->_showCount;
    CorrectConditionsInfo();
}

void RewardVideoPointInfo::Serialize() {
    _serializableRewardVideoPointInfo->_entryPoint = _entryPoint;
    _serializableRewardVideoPointInfo->_lastShowTimeBinaryFormat = _lastShowTime.ToBinary();
    _serializableRewardVideoPointInfo->_showCount = _showCount;
}

} // namespace Quillmere
