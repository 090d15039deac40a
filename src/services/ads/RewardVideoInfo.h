#pragma once

#include "core/data/EventRecords.h"
#include "core/save/ISerializable.h"

namespace Quillmere {

// How often rewarded videos were shown.
class RewardVideoInfo : public Entity, public ISerializable {
public:
    explicit RewardVideoInfo(Shared<SerializableRewardVideoInfo> record) : _record(std::move(record)) {
        ReadRecord();
    }

    int ShowCount() const { return _showCount; }
    void IncreaseShowCount() { ++_showCount; }
    void Serialize() override { _record->_showCount = _showCount; }
    void ReadRecord() override { _showCount = _record->_showCount; }

private:
    Shared<SerializableRewardVideoInfo> _record;
    int _showCount = 0;
};

} // namespace Quillmere
