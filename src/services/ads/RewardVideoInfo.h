/*
 * Declares the owner of the rewarded video state: totals over all entry points, plus a point
 * object for each one that has settings. Points are created on demand and refer back to this
 * object for settings and common limits, so it must outlive them.
 */
#pragma once

#include "core/save/ISerializable.h"
#include "services/ads/RewardVideoPointInfo.h"
#include "services/ads/RewardVideoSettings.h"

namespace Quillmere {

class GameData;
class GeneralCoreInfo;
struct SerializableRewardVideoInfo;
struct SerializableRewardVideoPointInfo;

// All rewarded videos that were watched, and those of each entry point.
class RewardVideoInfo : public AdsInfo, public ISerializable {
public:
    RewardVideoInfo(Shared<RewardVideoSettings> settings, Shared<SerializableRewardVideoInfo> record,
                    Shared<GameData> gameData, Ref<GeneralCoreInfo> generalCoreInfo);

    Ref<RewardVideoPointInfo> GetPointInfo(RewardVideoEntryPoint entryPoint); // none without settings
    const std::vector<Owned<RewardVideoPointInfo>>& Points() const { return _points; }
    // Not const, since it may end the capped day before it answers.
    bool CanShowRewardVideo();
    // Whether the player is where the point offers its video.
    bool IsOfferedTo(const RewardVideoPointSettings& point) const;
    const RewardVideoSettings& Settings() const { return *_settings; }
    bool IsDailyCapActive() const { return IsCapped(_settings->_globalSettings._dailyCap); }

    void Serialize() override;
    void ReadRecord() override;

private:
    Shared<SerializableRewardVideoPointInfo> RecordOf(RewardVideoEntryPoint entryPoint);

    // Each point is a separate heap object, so the references given out survive growth of this
    // vector.
    std::vector<Owned<RewardVideoPointInfo>> _points;
    Shared<GameData> _gameData;
    Shared<RewardVideoSettings> _settings;
    Ref<GeneralCoreInfo> _generalCoreInfo;
    // Shared with the save data; it holds the new values only after Serialize.
    Shared<SerializableRewardVideoInfo> _serializableRewardVideoInfo;
};

} // namespace Quillmere
