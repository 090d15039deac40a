#pragma once

#include "core/data/EventRecords.h"
#include "core/save/ISerializable.h"
#include "events/ActiveEventData.h"
#include "events/CoreEventsConfig.h"

namespace Quillmere {

struct GeneralEventData;

// State of the live events: the queue of those to come, the one that runs, and what each remembers.
class CoreEventsData : public Entity, public ISerializable {
public:
    Event<> EventStarted, EventCompleted;

    CoreEventsData(Shared<SerializableCoreEventData> record, Shared<CoreEventsConfig> config);

    const std::vector<Shared<GeneralEventData>>& GeneralEventsData() const { return _generalEventsData; }
    const std::vector<std::string>& EventsActivationOrder() const { return _eventsActivationOrder; }
    Ref<ActiveEventData> ActiveEvent() const { return _activeEvent.get(); }
    const DateTime& LastEventEndDate() const { return _lastEventEndDate; } // the zero date before the first
    const std::string& EventToActivation() const { return _eventToActivation; }
    int ActivationOrderCount() const { return static_cast<int>(_eventsActivationOrder.size()); }
    bool IsHasEventToActivate() const { return !_eventToActivation.empty(); }
    bool IsEventActive() const { return _activeEvent != nullptr; }

    Ref<ActiveEventData> AddActiveEvent();           // a run of the event that waits
    void DropActiveEvent() { _activeEvent.reset(); } // as if it had not been
    void CompleteEvent();
    void TransferActiveEventToEndOfQueue();
    Shared<GeneralEventData> GetGeneralEventData(const std::string& id); // made when it is missing

    bool IsEventInOrder(const std::string& id) const;
    void AddEventToOrder(const std::string& id) { _eventsActivationOrder.push_back(id); }
    void RemoveEventFromOrder(const std::string& id) { std::erase(_eventsActivationOrder, id); }
    std::string GetFirstEventInOrder() const; // or none
    void AddEventToActivation(const std::string& id);

    bool CanEventBeActivated() const;
    bool IsReplayDelayTimePassed() const;
    bool CanStageBeCompleted() const;
    bool CanEventBeCompleted() const;
    bool IsPlayerNeeded() const; // the run is over, or its stage full: it must be seen before going on
    bool IsInfoScreenDue() const;
    int ItemsForStage() const;       // as many of those collected as the present stage takes
    float StageProgressPart() const; // of the present stage, from 0 to 1

    void Serialize() override;
    void ReadRecord() override;

private:
    Shared<CoreEventsConfig::Event> ActiveDefinition() const;
    void SerializeGeneralData(const GeneralEventData& data);

    std::vector<Shared<GeneralEventData>> _generalEventsData;
    std::vector<std::string> _eventsActivationOrder;
    Owned<ActiveEventData> _activeEvent;
    Shared<CoreEventsConfig> _coreEventsConfig;
    Shared<SerializableCoreEventData> _serializableCoreEventData;
    DateTime _lastEventEndDate;
    std::string _eventToActivation;
};

} // namespace Quillmere
