#pragma once

#include "core/timers/TimeProperty.h"
#include "events/CoreEventNotificationsSettings.h"
#include "shop/OfferActivateCondition.h"

namespace Quillmere {

class RewardBox;

// Live events, and when they may run.
class CoreEventsConfig : public Record {
public:
    // What is collected, in how many stages, and what each of them pays.
    class Event : public Record {
    public:
        using Rewards = std::vector<Shared<RewardBox>>;
        struct RewardPool {
            Rewards _stageRewards;
            static void Describe(TypeBuilder& type);
        };

        static void Describe(TypeBuilder& type);

        const std::string& Id() const { return _id; }
        const std::string& IconKey() const { return _iconKey; }
        const std::string& IconItemKey() const { return _iconItemKey; }
        const std::string& MainEventImageKey() const { return _mainEventImageKey; }
        const std::string& TitleKey() const { return _titleKey; }
        const std::string& DescriptionKey() const { return _descriptionKey; }
        const CoreEventNotificationsSettings& NotificationsSettings() const { return _notificationsSettings; }
        int StageCount() const { return _stageCount; }
        bool Use() const { return _use; }
        int RewardsPoolCount() const { return static_cast<int>(_rewardsPool.size()); }

        // A stage beyond the last one authored is like that one; a run may have been saved with more.
        int GetStageRequiredItemsNumber(int stage) const;
        Shared<RewardBox> GetStageReward(int poolIndex, int stage) const;
        const Rewards& GetRewardsFromPool(int index) const; // the first pool in place of one that is gone

    private:
        bool _use = false;
        std::string _comment, _id, _iconKey, _iconItemKey, _mainEventImageKey, _titleKey, _descriptionKey;
        CoreEventNotificationsSettings _notificationsSettings;
        int _stageCount = 0;
        std::vector<int> _itemsToPassStage;
        std::vector<RewardPool> _rewardsPool = std::vector<RewardPool>(1);
    };

    static void Describe(TypeBuilder& type);

    const std::vector<Shared<Event>>& Events() const { return _events; }
    DateTime EventTime() const { return _eventTime.Time(); }
    DateTime DelayReplayTime() const { return _delayReplayTime.Time(); }
    Shared<Event> GetEventById(const std::string& id) const; // or none
    bool IsAchievementActivateConditions() const;

private:
    bool _use = false;
    TimeProperty _eventTime, _delayReplayTime;
    Array<OfferActivateCondition> _activateConditions;
    std::vector<Shared<Event>> _events;
};

} // namespace Quillmere
