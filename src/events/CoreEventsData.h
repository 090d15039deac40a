#pragma once

#include "core/data/EventRecords.h"
#include "core/save/ISerializable.h"

namespace Quillmere {

// State of the live events.
class CoreEventsData : public Entity, public ISerializable {
public:
    explicit CoreEventsData(Shared<SerializableCoreEventData> record) : _record(std::move(record)) {
        ReadRecord();
    }

    bool IsEventActive() const { return !_activeId.empty(); }
    bool IsHasEventToActivate() const { return false; }

    void Serialize() override { _record->_serializableActiveEventData->_id = _activeId; }
    void ReadRecord() override { _activeId = _record->_serializableActiveEventData->_id; }

private:
    Shared<SerializableCoreEventData> _record;
    std::string _activeId;
};

} // namespace Quillmere
