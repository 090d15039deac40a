/*
 * Keeps the state of live events between the saved record and the game: the active event, the
 * general data of events, the order in which they take turns and the end of the last one. The
 * constructor reads the record, and Serialize writes the state back. An id set by
 * AddEventToActivation is made active by AddActiveEvent, and CompleteEvent ends it, which starts
 * the replay pause. The questions in the later part compare the active event with its definition
 * in the config and change nothing.
 */
#include "events/CoreEventsData.h"

#include "core/data/EventRecords.h"
#include "events/GeneralEventData.h"

#include <algorithm>
#include <stdexcept>

namespace Quillmere {

CoreEventsData::CoreEventsData(Shared<SerializableCoreEventData> record, Shared<CoreEventsConfig> config)
    : _coreEventsConfig(std::move(config)), _serializableCoreEventData(std::move(record)) {
    ReadRecord();
}

void CoreEventsData::ReadRecord() {
    const auto& saved = *_serializableCoreEventData;
    const auto& active = saved._serializableActiveEventData;
    _activeEvent.reset();
    if (active && !active->_id.empty()) _activeEvent = MakeOwned<ActiveEventData>(*active);
    _generalEventsData.clear();
    for (const auto& one : saved._serializableGeneralEventsData)
        _generalEventsData.push_back(MakeShared<GeneralEventData>(*one));
    _eventsActivationOrder = saved._eventsActivationOrder;
    _lastEventEndDate = DateTime::FromBinary(saved._lastEventEndDateBinaryFormat);
    _eventToActivation.clear();
}

void CoreEventsData::Serialize() {
    auto& saved = *_serializableCoreEventData;
    auto& active = saved._serializableActiveEventData;
    // Another event, or none, gets a fresh record, so nothing of the former one stays under what
    // Write fills in.
    if (!active || !_activeEvent || active->_id != _activeEvent->Id())
        active = MakeShared<SerializableActiveEventData>();
    if (_activeEvent) _activeEvent->Write(*active);
    for (const auto& one : _generalEventsData) SerializeGeneralData(*one);
    saved._eventsActivationOrder = _eventsActivationOrder;
    saved._lastEventEndDateBinaryFormat = _lastEventEndDate.ToBinary();
}

void CoreEventsData::SerializeGeneralData(const GeneralEventData& data) {
    auto& all = _serializableCoreEventData->_serializableGeneralEventsData;
    // Entries are matched by id, so saving twice updates the same one instead of adding another.
    auto found = std::ranges::find(all, data.Id, [](const auto& one) { return one->_id; });
    auto saved = found != all.end() ? *found : all.emplace_back(MakeShared<SerializableGeneralEventData>());
    saved->_id = data.Id;
    saved->_rewardPoolIndex = data.RewardPoolIndex;
    saved->_showedCount = data.ShowedCount;
}

Ref<ActiveEventData> CoreEventsData::AddActiveEvent() {
    // The event time is a length, stored as a date counted from the empty DateTime: one two days
    // after it gives 172800 seconds.
    double seconds = SecondsBetween(DateTime(), _coreEventsConfig->EventTime());
    // The waiting id is taken and emptied in one step; were it left, AddEventToActivation would
    // refuse the same event next time.
    _activeEvent = MakeOwned<ActiveEventData>(std::exchange(_eventToActivation, {}),
                                              DateTime::Now().AddSeconds(seconds));
    // Raised last, as listeners such as ButterflyModifier look up the active event.
    EventStarted.Raise();
    return ActiveEvent();
}

void CoreEventsData::CompleteEvent() {
    _activeEvent.reset();
    _lastEventEndDate = DateTime::Now();
    EventCompleted.Raise();
}

// All others move up when it was the first, as it is in turn: each event has its time. Out of the middle it
// changes places with the last.
void CoreEventsData::TransferActiveEventToEndOfQueue() {
    auto& order = _eventsActivationOrder;
    // An active event is needed here. From A, B, C the first, A, gives B, C, A, while B gives A,
    // C, B; an id not in the order changes nothing.
    auto place = std::ranges::find(order, _activeEvent->Id());
    if (place == order.begin() && place != order.end())
        std::rotate(place, place + 1, order.end());
    else if (place != order.end())
        std::swap(*place, order.back());
}

Shared<GeneralEventData> CoreEventsData::GetGeneralEventData(const std::string& id) {
    for (const auto& one : _generalEventsData)
        if (one->Id == id) return one;
    // Asking for an unknown id adds its entry, which the next Serialize then saves too.
    return _generalEventsData.emplace_back(MakeShared<GeneralEventData>(id));
}

bool CoreEventsData::IsEventInOrder(const std::string& id) const {
    return std::ranges::find(_eventsActivationOrder, id) != _eventsActivationOrder.end();
}

std::string CoreEventsData::GetFirstEventInOrder() const {
    return _eventsActivationOrder.empty() ? std::string() : _eventsActivationOrder.front();
}

void CoreEventsData::AddEventToActivation(const std::string& id) {
    // Only the same id twice is refused; another one replaces the id that waits.
    if (id == _eventToActivation)
        throw std::invalid_argument("Event [" + id + "] already in activation state!");
    _eventToActivation = id;
}

bool CoreEventsData::CanEventBeActivated() const {
    return !IsEventActive() && !_eventsActivationOrder.empty() && !IsHasEventToActivate() &&
           IsReplayDelayTimePassed() && _coreEventsConfig->IsAchievementActivateConditions();
}

bool CoreEventsData::IsReplayDelayTimePassed() const {
    if (_lastEventEndDate == DateTime()) return true;
    double pause = SecondsBetween(DateTime(), _coreEventsConfig->DelayReplayTime());
    return DateTime::Now() >= _lastEventEndDate.AddSeconds(pause);
}

// None can also mean that the config does not have the event; a caller that gets a definition
// knows that _activeEvent is set.
Shared<CoreEventsConfig::Event> CoreEventsData::ActiveDefinition() const {
    return _activeEvent ? _coreEventsConfig->GetEventById(_activeEvent->Id())
                        : Shared<CoreEventsConfig::Event>();
}

bool CoreEventsData::CanStageBeCompleted() const {
    auto definition = ActiveDefinition();
    if (!definition || _activeEvent->Stage() > definition->StageCount()) return false;
    // Items still waiting count as well: 7 in the stage and 4 to add meet a need of 10.
    return _activeEvent->StageProgress() + _activeEvent->StageProgressToAdd() >=
           definition->GetStageRequiredItemsNumber(_activeEvent->Stage());
}

// Its stage number goes back to the last one; what was claimed tells also after a restart.
bool CoreEventsData::CanEventBeCompleted() const {
    auto definition = ActiveDefinition();
    return definition && (_activeEvent->Stage() > definition->StageCount() ||
                          _activeEvent->ReceivedRewardIndex() >= definition->StageCount());
}

bool CoreEventsData::IsPlayerNeeded() const {
    return _activeEvent && (_activeEvent->Expired() || _activeEvent->TransitionToNextStage()) &&
           _coreEventsConfig->IsAchievementActivateConditions();
}

bool CoreEventsData::IsInfoScreenDue() const {
    bool isRewardWaiting = _activeEvent && !_activeEvent->RewardReceived();
    return (IsHasEventToActivate() || isRewardWaiting || IsPlayerNeeded()) &&
           _coreEventsConfig->IsAchievementActivateConditions();
}

int CoreEventsData::ItemsForStage() const {
    auto definition = ActiveDefinition();
    if (!definition) return 0;
    int missing =
        definition->GetStageRequiredItemsNumber(_activeEvent->Stage()) - _activeEvent->StageProgress();
    // With 10 needed and 7 there, 5 waiting give 3 and 2 waiting give 2; a stage already past its
    // need gives 0, not a negative number.
    return std::max(std::min(_activeEvent->StageProgressToAdd(), missing), 0);
}

float CoreEventsData::StageProgressPart() const {
    auto definition = ActiveDefinition();
    int required = definition ? definition->GetStageRequiredItemsNumber(_activeEvent->Stage()) : 0;
    if (required <= 0) return 0;
    return std::min(static_cast<float>(_activeEvent->StageProgress()) / static_cast<float>(required), 1.0f);
}

} // namespace Quillmere
