/*
 * Holds the state of one event run, which is either started fresh or restored from a saved record,
 * and tells listeners when it changes. The timer only lowers the seconds left and renews the text;
 * expiry, and the step to the next stage, are marks set from outside. Write fills the same record
 * that the second constructor reads.
 */
#pragma once

#include "core/Quillmere.h"
#include "engine/data/DateTime.h"

namespace Quillmere {

struct SerializableActiveEventData;

// The run of a live event: its time, and the items on their way into its stages.
class ActiveEventData : public Entity {
public:
    // Each passes the run itself, so a listener reads the new state from it.
    Event<Ref<ActiveEventData>> StageChanged, TimerChanged, RewardIndexChanged, StageProgressChanged;

    ActiveEventData(std::string id, const DateTime& endDate);
    explicit ActiveEventData(const SerializableActiveEventData& saved);
    // The timer calls back into this object, so it must stop before the object goes.
    ~ActiveEventData() override { Dispose(); }

    const std::string& Id() const { return _id; }
    const std::string& UniqId() const { return _uniqId; } // of this run
    const DateTime& StartedDate() const { return _startedDate; }
    const DateTime& EndDate() const { return _endDate; }
    const std::string& TimerText() const { return _timerText; }
    double SecondsLeft() const { return _secondsLeft; }
    int Stage() const { return _stage; } // from 1
    int StageProgress() const { return _stageProgress; }
    int StageProgressToAdd() const { return _stageProgressToAdd; } // collected, and not in the stage yet
    int ReceivedRewardIndex() const { return _receivedRewardIndex; }
    int LastReceivedRewardStage() const { return _lastReceivedRewardStage; }
    bool Expired() const { return _expired; }
    bool RewardReceived() const { return _rewardReceived; } // none waits
    bool TransitionToNextStage() const { return _transitionToNextStage; }

    void CompleteStage();
    void RollBackStage();
    void AddStageProgress(int count); // out of those collected
    // Replaces the count and raises no event, unlike AddStageProgress.
    void SetProgressToAdd(int count) { _stageProgressToAdd = count; }
    void ResetProgressToAdd() { _stageProgressToAdd = 0; }
    void IncreaseReceivedRewardIndex(); // one stage more is claimed
    // Running down to 0 seconds does not set this.
    void SetExpired() { _expired = true; }
    void EnableTransitionToNextStage() { _transitionToNextStage = true; }
    // CompleteStage clears the mark as well.
    void DisableTransitionToNextStage() { _transitionToNextStage = false; }

    void Write(SerializableActiveEventData& saved) const;
    void Dispose() { _timer.Dispose(); }

private:
    // The tick is both the timer's period and what each call takes off, so the two stay equal.
    static constexpr double _TIME_TICK = 1, _SECONDS_IN_DAY = 86'400;

    void StartTimer();
    void Tick();
    void UpdateTimerText();

    Subscription _timer;
    DateTime _startedDate, _endDate;
    std::string _id, _uniqId, _timerText;
    double _secondsLeft = 0;
    int _stage = 1, _stageProgress = 0, _stageProgressToAdd = 0;
    // The index goes up with every claim, while the stage is held at the last complete one.
    int _receivedRewardIndex = 0, _lastReceivedRewardStage = 0;
    // A new run has completed no stage, so it starts with no reward waiting.
    bool _expired = false, _rewardReceived = true, _transitionToNextStage = false;
};

} // namespace Quillmere
