/*
 * Sends a found word's coins flying from the word to the money display in the top bar, and
 * finishes only once the flight has reported its end.
 */
#include "level/WordCoins.h"

#include "core/services/GlobalServiceBase.h"
#include "core/sound/SoundManager.h"
#include "economy/CurrencyService.h"
#include "ui/FlyCurrencyAfterCollect.h"
#include "ui/StartFlyCounter.h"

namespace Quillmere {

Task<> FlyWordCoins(TopBar& topBar, Ref<Object> word, Ref<Object> counterEnd, int count, int icons) {
    SoundManager::PlayEffect(ClipType::AppearanceCoinInLevel);
    Completion<> landed;
    CounterFlight flight;
    flight.material = TypeMaterialReward::COINS;
    flight.endMovingPos = counterEnd;
    flight.endFlyPos = topBar.GetCurrencyTransform(RewardTypeEnum::Money);
    flight.value = count;
    flight.flyCount = icons;
    // The end action completes what the coroutine waits on below, so the cached currency changes
    // are announced after the landing and not at the start.
    flight.endFlyAction = Action::Free([landed] { landed.Finish(); });
    flight.useTailParticle = flight.coinInGameException = true;
    flight.timeMove = 0.25f;
    FlyCurrencyAfterCollect::Instance()->CreateStartFlyCounter(word, std::move(flight));
    co_await landed;
    Service<CurrencyService>()->NotifyCachedChanges();
}

} // namespace Quillmere
