/*
 * Moves the infinity offer between running and waiting. All of that state lies in OffersData:
 * typeWaitForOffer is None during a run, and otherwise names the condition that opens the next.
 * NeedShowInfinityOffer drives it, starting the first wait, testing the condition, opening a run
 * and setting off the timer. Tick then tells the listeners the time left each second and raises
 * Ended. Initialize has to come first, as without an offer nothing is shown.
 */
#include "shop/offers/InfinityOfferCycle.h"

#include "core/TimeConverter.h"
#include "core/data/Data.h"
#include "core/save/DataController.h"
#include "engine/async/Scheduler.h"

namespace Quillmere {

using Condition = ShowInfinityOfferCondition;

void InfinityOfferCycle::Initialize(Shared<InfinityOffer> offer, Shared<OffersData> offersData) {
    _offer = std::move(offer);
    _offersData = std::move(offersData);
}

void InfinityOfferCycle::StartRun() {
    _offersData->typeWaitForOffer = Condition::None;
    _offersData->SetTimeToLockOffer(_offer->AddTimeOffer(DateTime::Now()));
}

// With a start level of 10, a player at 11 gets a run at once. One at exactly 10 is set to wait,
// but the test for the level lets 10 through, so NeedShowInfinityOffer opens the run in the same
// call.
void InfinityOfferCycle::Begin() {
    _offersData->waitForOfferWasStartet = true;
    int first = _offer->_infinityOfferSettings._startShowLevel;
    if (DataController::Instance()->GetGameData()->CurrentLevel > first) return StartRun();
    _offersData->typeWaitForOffer = Condition::GameLevel;
    _offersData->neededGameLevelToUnlockOffer = first;
}

// The next run goes on in the chain where this one stops.
void InfinityOfferCycle::StartWaitForInfinityOffer() {
    _offersData->ClearPackData();
    // The first time, the start level decides instead of the reset condition.
    if (!_offersData->waitForOfferWasStartet) return Begin();
    const auto& settings = _offer->_infinityOfferSettings;
    // Sets only the goal that the chosen condition reads. A reset level of 3 means 3 story tasks
    // to count down, or at game level 20 a goal of 23.
    switch (settings._typeConditionReset) {
    case Condition::StoryLevel:
        _offersData->countCompleteStoryLevelsToUnlockOffer = settings._resetLevel;
        break;
    case Condition::Time: _offersData->SetTimeToUnlockOffer(_offer->AddResetTime(DateTime::Now())); break;
    case Condition::GameLevel:
        _offersData->neededGameLevelToUnlockOffer =
            DataController::Instance()->GetGameData()->CurrentLevel + settings._resetLevel;
        break;
    case Condition::None: break;
    }
    _offersData->typeWaitForOffer = settings._typeConditionReset;
}

// More than a question: a run found to be over is turned into the next wait here.
bool InfinityOfferCycle::IsShowInfinityCondition() {
    switch (_offersData->typeWaitForOffer) {
    case Condition::None:
        if (DateTime::Now() <= _offersData->TimeToLockOffer()) return true;
        StartWaitForInfinityOffer();
        // A Tick that wakes to find this false stops without raising Ended.
        needUpdateInfinityOffer = false;
        return false;
    case Condition::Time: return DateTime::Now() >= _offersData->TimeToUnlockOffer();
    case Condition::StoryLevel: return _offersData->countCompleteStoryLevelsToUnlockOffer <= 0;
    case Condition::GameLevel:
        return DataController::Instance()->GetGameData()->CurrentLevel >=
               _offersData->neededGameLevelToUnlockOffer;
    }
    return false;
}

bool InfinityOfferCycle::NeedShowInfinityOffer() {
    if (!_offer || !_offer->_includeOffer || _offer->turn.empty()) return false;
    if (!_offersData->waitForOfferWasStartet) StartWaitForInfinityOffer();
    needUpdateInfinityOffer = IsShowInfinityCondition();
    // Only a wait just fulfilled opens a run and is saved. A run already going keeps its end, so
    // asking again does not lengthen it.
    if (needUpdateInfinityOffer && _offersData->typeWaitForOffer != Condition::None) {
        StartRun();
        DataController::Instance()->Save();
    }
    TryStartTimer();
    return needUpdateInfinityOffer;
}

void InfinityOfferCycle::TryStartTimer() {
    // One Tick at a time, or the listeners would be told twice each second.
    if (needUpdateInfinityOffer && _timer.Finished()) _timer = Tick();
}

float InfinityOfferCycle::GetTimerSeconds() const {
    if (_offersData->typeWaitForOffer != Condition::None || !_offersData->waitForOfferWasStartet) return 0;
    // 90 with a minute and a half to go, -5 when five seconds late; Tick stops at 0 or below.
    return static_cast<float>(SecondsBetween(DateTime::Now(), _offersData->TimeToLockOffer()));
}

Task<> InfinityOfferCycle::Tick() {
    while (needUpdateInfinityOffer && GetTimerSeconds() > 0) {
        _infinityTimerListeners.ChangeTimer(
            TimeConverter::GetTimeString(static_cast<double>(GetTimerSeconds()), true));
        co_await RealSeconds(1);
    }
    // Read and cleared in one step, before the listeners are called, so one end is not raised
    // twice.
    if (std::exchange(needUpdateInfinityOffer, false)) Ended.Raise();
}

} // namespace Quillmere
