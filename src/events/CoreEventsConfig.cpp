/*
 * Looks up what an event asks for and pays, stage by stage, and finds events by id. Stage lookups
 * go through OfStage, which bends a stage out of range to the nearest one listed and gives zero or
 * null for an empty list. A pool index out of range falls back to the first pool.
 */
#include "events/CoreEventsConfig.h"

#include "core/data/RewardBox.h"

#include <algorithm>

namespace Quillmere {

void CoreEventsConfig::Event::RewardPool::Describe(TypeBuilder& type) {
    FIELDS(type, RewardPool, _stageRewards);
}

void CoreEventsConfig::Event::Describe(TypeBuilder& type) {
    FIELDS(type, Event, _use, _comment, _id, _iconKey, _iconItemKey, _mainEventImageKey, _titleKey,
           _descriptionKey, _notificationsSettings, _stageCount, _itemsToPassStage, _rewardsPool);
}

void CoreEventsConfig::Describe(TypeBuilder& type) {
    FIELDS(type, CoreEventsConfig, _use, _eventTime, _activateConditions, _delayReplayTime, _events);
}

// Of a list that tells of each stage.
template <class T> static T OfStage(const std::vector<T>& list, int stage) {
    if (list.empty()) return {};
    // Stages count from 1: of {5, 8, 12}, stage 2 gives 8, stage 7 gives 12 and stage 0 gives 5.
    return list[static_cast<std::size_t>(std::clamp(stage, 1, static_cast<int>(list.size())) - 1)];
}

int CoreEventsConfig::Event::GetStageRequiredItemsNumber(int stage) const {
    return OfStage(_itemsToPassStage, stage);
}

Shared<RewardBox> CoreEventsConfig::Event::GetStageReward(int poolIndex, int stage) const {
    return CloneOf(OfStage(GetRewardsFromPool(poolIndex), stage));
}

const CoreEventsConfig::Event::Rewards& CoreEventsConfig::Event::GetRewardsFromPool(int index) const {
    // Static, since the caller gets a reference that must outlive the call.
    static const Rewards none;
    if (_rewardsPool.empty()) return none;
    bool isThere = index >= 0 && index < RewardsPoolCount();
    return _rewardsPool[isThere ? static_cast<std::size_t>(index) : 0]._stageRewards;
}

Shared<CoreEventsConfig::Event> CoreEventsConfig::GetEventById(const std::string& id) const {
    auto found = std::ranges::find(_events, id, [](const auto& one) { return one->Id(); });
    return found == _events.end() ? Shared<Event>() : *found;
}

bool CoreEventsConfig::IsAchievementActivateConditions() const {
    return _use && OfferActivateCondition::AllHold(_activateConditions);
}

} // namespace Quillmere
