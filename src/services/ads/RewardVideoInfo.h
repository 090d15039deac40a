#pragma once

#include "core/data/EventRecords.h"
#include "core/save/ISerializable.h"
#include "services/ads/RewardVideoPointInfo.h"

namespace Quillmere {

// How often rewarded videos were shown.
class RewardVideoInfo : public Entity, public ISerializable {
public:
    explicit RewardVideoInfo(Shared<SerializableRewardVideoInfo> record) : _record(std::move(record)) {
        ReadRecord();
    }

    // None for a point that no settings list.
    Ref<RewardVideoPointInfo> GetPointInfo(RewardVideoEntryPoint entryPoint);

    int ShowCount() const { return _showCount; }
    void IncreaseShowCount() { ++_showCount; }
    void Serialize() override { _record->_showCount = _showCount; }
    void ReadRecord() override { _showCount = _record->_showCount; }

private:
    Shared<SerializableRewardVideoInfo> _record;
    std::vector<Owned<RewardVideoPointInfo>> _points;
    int _showCount = 0;
};

} // namespace Quillmere
