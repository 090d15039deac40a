/*
 * Runs the countdown of an event and moves its stages, progress and claimed rewards on. Both
 * constructors end in StartTimer, which works out the time left from the dates, so these must be
 * set first. After that Tick counts down by itself without looking at the clock. The stage methods
 * change their fields first and raise events last, so listeners see the finished state.
 */
#include "events/ActiveEventData.h"

#include "core/Guid.h"
#include "core/TimeConverter.h"
#include "core/data/Dates.h"
#include "core/data/EventRecords.h"
#include "engine/async/Scheduler.h"

#include <fmt/format.h>

#include <algorithm>

namespace Quillmere {

ActiveEventData::ActiveEventData(std::string id, const DateTime& endDate)
    : _startedDate(DateTime::Now()), _endDate(endDate), _id(std::move(id)), _uniqId(NewGuid()) {
    StartTimer();
}

ActiveEventData::ActiveEventData(const SerializableActiveEventData& saved)
    : _startedDate(DateOrNow(saved._startedDateBinaryFormat)),
      _endDate(DateOrNow(saved._endDateBinaryFormat)),
      _id(saved._id),
      _uniqId(saved._uniqId),
      _stage(saved._stage),
      _stageProgress(saved._stageProgress),
      _stageProgressToAdd(saved._stageProgressToAdd),
      _receivedRewardIndex(saved._receivedRewardIndex),
      _lastReceivedRewardStage(saved._lastReceivedRewardStage),
      _rewardReceived(saved._rewardReceived),
      _transitionToNextStage(saved._transitionToNextStage) {
    StartTimer();
}

// Time left and its text are not written, as loading works them out again from the dates; the
// expired mark is not written either.
void ActiveEventData::Write(SerializableActiveEventData& saved) const {
    saved._id = _id;
    saved._uniqId = _uniqId;
    saved._endDateBinaryFormat = _endDate.ToBinary();
    saved._startedDateBinaryFormat = _startedDate.ToBinary();
    saved._stage = _stage;
    saved._stageProgress = _stageProgress;
    saved._stageProgressToAdd = _stageProgressToAdd;
    saved._receivedRewardIndex = _receivedRewardIndex;
    saved._lastReceivedRewardStage = _lastReceivedRewardStage;
    saved._rewardReceived = _rewardReceived;
    saved._transitionToNextStage = _transitionToNextStage;
}

void ActiveEventData::StartTimer() {
    // Taking the later date keeps a clock set back from making the run longer than it was at its
    // start.
    DateTime now = std::max(DateTime::Now(), _startedDate); // the clock may be behind
    _secondsLeft = std::max(SecondsBetween(now, _endDate), 0.0);
    UpdateTimerText();
    if (_secondsLeft > 0) _timer = Every(_TIME_TICK, {this, &ActiveEventData::Tick});
}

void ActiveEventData::Tick() {
    _secondsLeft -= _TIME_TICK;
    // From 2.4 seconds the third tick would give -0.6; it is set to 0, the timer stops, and
    // listeners are still told once.
    if (_secondsLeft <= 0) {
        _secondsLeft = 0;
        _timer.Dispose();
    }
    UpdateTimerText();
    TimerChanged.Raise(this);
}

void ActiveEventData::UpdateTimerText() {
    TimeParts left(_secondsLeft);
    _timerText = _secondsLeft < _SECONDS_IN_DAY
                     ? fmt::format("{:02}:{:02}:{:02}", left.hours, left.minutes, left.seconds)
                     : TimeConverter::DaysAndHours(left);
}

// Items collected but not yet added stay, so they can go into the new stage.
void ActiveEventData::CompleteStage() {
    _rewardReceived = _transitionToNextStage = false;
    ++_stage;
    _stageProgress = 0;
    StageProgressChanged.Raise(this);
    StageChanged.Raise(this);
}

void ActiveEventData::RollBackStage() {
    // Stage 1 is the lowest; reward marks stay as they are when a stage is taken back.
    if (_stage <= 1) return;
    --_stage;
    _stageProgress = 0;
    StageProgressChanged.Raise(this);
    StageChanged.Raise(this);
}

void ActiveEventData::AddStageProgress(int count) {
    // Moves items from one count to the other; reaching the end of a stage is not checked here.
    _stageProgress += count;
    _stageProgressToAdd -= count;
    StageProgressChanged.Raise(this);
}

void ActiveEventData::IncreaseReceivedRewardIndex() {
    ++_receivedRewardIndex;
    // At stage 4 three stages are complete: a claim that takes the last one from 1 to 2 leaves one
    // waiting, the next reaches 3 and none waits.
    if (++_lastReceivedRewardStage >= _stage - 1) {
        _lastReceivedRewardStage = _stage - 1;
        _rewardReceived = true;
    }
    RewardIndexChanged.Raise(this);
}

} // namespace Quillmere
