#include "services/ads/RewardVideoPointInfo.h"

#include "level/GeneralCoreInfo.h"
#include "services/ads/RewardVideoInfo.h"

namespace Quillmere {

RewardVideoPointInfo::RewardVideoPointInfo(Ref<RewardVideoInfo> rewardVideoInfo,
                                           Shared<RewardVideoPointSettings> pointSettings,
                                           Shared<SerializableRewardVideoPointInfo> record)
    : _rewardVideoInfo(std::move(rewardVideoInfo)), _pointSettings(std::move(pointSettings)) {
    Read(std::move(record));
}

const CoolDownCondition& RewardVideoPointInfo::CoolDown() const {
    const auto& own = _pointSettings->_coolDownCondition;
    return own._use ? own : _rewardVideoInfo->_settings->_defaultSettings._coolDownCondition;
}

const CustomTimeCapCondition& RewardVideoPointInfo::TimeCap() const {
    const auto& own = _pointSettings->_customTimeCapCondition;
    return own._use ? own : _rewardVideoInfo->_settings->_defaultSettings._customTimeCapCondition;
}

void RewardVideoPointInfo::CorrectConditionsInfo() {
    const auto& cap = TimeCap();
    if (_lastShowTime == DateTime() || !cap.IsCapAchieved(_showCount) || !cap.IsCapTimePassed(_lastShowTime))
        return;
    ResetLastShowTime();
    ResetShowCount();
}

bool RewardVideoPointInfo::CanShowRewardVideo() {
    CorrectConditionsInfo();
    const auto& settings = *_pointSettings;
    if (!settings._use || !_rewardVideoInfo->CanShowRewardVideo()) return false;
    const auto& game = *_rewardVideoInfo->_gameData;
    int played = _rewardVideoInfo->_generalCoreInfo->SessionCompletedLevelCount;
    return settings._openLevelCondition.IsOpenLevelAchieved(game.CurrentLevel) &&
           settings._sessionLevelCompletedCountCondition.IsCompletedLevelCountAchieved(played) &&
           !settings._blockLevelCondition.IsBlockLevelAchieved(game.CurrentLevel) &&
           !settings._dimondsCondition.IsDimondsBlockAchieved(game.CurrentDiamond) &&
           (!TimeCap().IsCapAchieved(_showCount) || TimeCap().IsCapTimePassed(_lastShowTime));
}

double RewardVideoPointInfo::CoolDownSeconds() const {
    return IsCoolDownEnable() ? CoolDown()._coolDownTime.TotalSeconds() - SecondsPassedAfterPreviousShow()
                              : 0;
}

void RewardVideoPointInfo::Read(Shared<SerializableRewardVideoPointInfo> record) {
    _serializableRewardVideoPointInfo = std::move(record);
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
