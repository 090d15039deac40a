/*
 * Sends icons flying for rewards and prices. FlyReward and FlyPrice fill in a Flight and end in
 * OnRewardTweenCustom, which picks the template, the number of icons and the sounds; Spawn then
 * launches the icons one after another and CleanUp removes what is left. CreateStartFlyCounter
 * goes another way and hands its flight to a counter from TakeCounter. The caller's action travels
 * with the flight: the last icon carries it, or it runs early when there is no target to fly to.
 */
#include "ui/FlyCurrencyAfterCollect.h"

#include "core/sound/SoundManager.h"
#include "economy/CurrencyService.h"
#include "economy/QMEnumConvertor.h"
#include "economy/energy/EnergyManager.h"
#include "engine/async/Scheduler.h"
#include "engine/data/Fields.h"
#include "engine/platform/Random.h"
#include "ui/RewardMaterialController.h"
#include "ui/StartFlyCounter.h"

#include <algorithm>

namespace Quillmere {

using Material = TypeMaterialReward;

namespace {

constexpr int MostIcons = 3;

ClipType StartSound(Material type, bool isReward) {
    switch (type) {
    case Material::COINS: return isReward ? ClipType::FlyDefault : ClipType::SpendCoins;
    case Material::GEMS: return isReward ? ClipType::FlyDefault : ClipType::GemsSpend;
    case Material::ENERGY: return isReward ? ClipType::FlyDefault : ClipType::SpendEnergy;
    case Material::STAR:
    case Material::TICKET: return ClipType::SpendStar;
    case Material::Particle:
    case Material::EMPTY: return ClipType::Particle;
    default: return ClipType::FlyDefault;
    }
}

// ClipType::None tells OnRewardTweenCustom to set up no landing sound, as for stars and tickets.
ClipType LandingSound(Material type) {
    switch (type) {
    case Material::COINS: return ClipType::Coins;
    case Material::GEMS: return ClipType::Gems;
    case Material::ENERGY: return ClipType::AddEnergy;
    case Material::TILE:
    case Material::LETTER:
    case Material::SHUFFLE:
    case Material::FIREWORK:
    case Material::HAMMER: return ClipType::DropToJournal;
    default: return ClipType::None;
    }
}

} // namespace

void FlyCurrencyAfterCollect::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), FlyCurrencyAfterCollect, flyObject, flyObjectHint, flyObjectStar,
           flyObjectTicket, flyObjectGem, flyObjectEnergy, flyObjectEmpty, flyParticle, _flyCounterCurrency,
           flyCounterContainer, _defaultPosGems, _defaultPosEnergy, _defaultPosStar, _defaultPosMoney,
           _defaultPosBooster, hardMaterial, minFlyCount, maxFlyCount, flyTime);
}

Ref<FlyObject> FlyCurrencyAfterCollect::TemplateOf(Material type) const {
    switch (type) {
    case Material::TILE:
    case Material::LETTER:
    case Material::SHUFFLE:
    case Material::FIREWORK:
    case Material::HAMMER: return flyObjectHint;
    case Material::STAR: return flyObjectStar;
    case Material::GEMS: return flyObjectGem;
    case Material::ENERGY: return flyObjectEnergy;
    case Material::Particle: return flyParticle;
    case Material::EMPTY: return flyObjectEmpty;
    case Material::TICKET: return flyObjectTicket;
    default: return flyObject;
    }
}

void FlyCurrencyAfterCollect::OnRewardTweenCustom(Flight flight) {
    auto original = TemplateOf(flight.material);
    if (!original) return;
    if (flight.count == -1) flight.count = Random::Int(minFlyCount, maxFlyCount - 1);
    // The icons stand for the amount and do not count it: a price of 50 sends three.
    flight.count = std::min(flight.count, MostIcons);
    // lockSound silences both the start and the landing, except for coins flown with
    // coinInGameException.
    bool sounds = !flight.lockSound || (flight.material == Material::COINS && flight.coinInGameException);
    if (sounds) SoundManager::PlayEffect(StartSound(flight.material, flight.isReward));

    Action firstLanding;
    ClipType landing = flight.isReward ? LandingSound(flight.material) : ClipType::None;
    // The clip is captured by value because the action runs after this method has returned.
    if (sounds && landing != ClipType::None)
        firstLanding = Action::Free([landing] { SoundManager::PlayEffect(landing); });
    Spawn(std::move(flight), original, std::move(firstLanding));
}

// Tickets go to the place of the stars, and kinds not listed go to the gems.
Ref<Object> FlyCurrencyAfterCollect::DefaultTarget(RewardTypeEnum type) const {
    switch (type) {
    case RewardTypeEnum::Money: return _defaultPosMoney;
    case RewardTypeEnum::Energy: return _defaultPosEnergy;
    case RewardTypeEnum::Stars:
    case RewardTypeEnum::Tickets: return _defaultPosStar;
    case RewardTypeEnum::BoosterShuffle:
    case RewardTypeEnum::BoosterLamp:
    case RewardTypeEnum::BoosterLoop:
    case RewardTypeEnum::BoosterFirework:
    case RewardTypeEnum::BoosterHammer: return _defaultPosBooster;
    default: return _defaultPosGems;
    }
}

void FlyCurrencyAfterCollect::OnRewardTweenCustom(Flight flight, RewardTypeEnum endPosType) {
    flight.endPos = DefaultTarget(endPosType);
    OnRewardTweenCustom(std::move(flight));
}

// Fields not named here keep the defaults of Flight, so this is a reward of one icon with sound
// until the caller changes it.
static FlyCurrencyAfterCollect::Flight FlightOf(RewardTypeEnum type, Ref<Object> from, Ref<Object> to,
                                                Action landed) {
    return {.flyingEndAction = std::move(landed),
            .startPos = std::move(from),
            .endPos = std::move(to),
            .parent = &RewardMaterialController::Instance()->Host(),
            .material = QMEnumConvertor::RewardTypeToMaterialReward(type),
            .useTailParticle = true};
}

void FlyCurrencyAfterCollect::FlyReward(RewardTypeEnum type, Ref<Object> from, Ref<Object> to,
                                        Action landed) {
    auto flight = FlightOf(type, std::move(from), std::move(to), std::move(landed));
    // A currency is an amount and flies as three icons; anything else flies as one.
    flight.count = CurrencyService::IsCurrency(type) ? MostIcons : 1;
    OnRewardTweenCustom(std::move(flight));
}

void FlyCurrencyAfterCollect::FlyPrice(RewardTypeEnum type, int count, Ref<Object> from, Ref<Object> to,
                                       Action landed) {
    auto flight = FlightOf(type, std::move(from), std::move(to), std::move(landed));
    // This picks the spending sounds and leaves out the one on landing.
    flight.isReward = false;
    flight.count = count;
    OnRewardTweenCustom(std::move(flight));
}

// The icon must be put in its place here, since PlayFlying takes the position at its call as the
// start. With no start object it sets out from this component's own host.
Ref<FlyObject> FlyCurrencyAfterCollect::MakeIcon(const Ref<FlyObject>& original, const Ref<Object>& parent,
                                                 const Ref<Object>& start,
                                                 const Shared<Sprite>& material) const {
    auto icon = Object::Copy(original, parent);
    icon->Host().SetWorldPosition(start ? start->WorldPosition() : Host().WorldPosition());
    icon->Host().SetActive(true);
    icon->SetFlyMaterial(material);
    return icon;
}

// Everything comes by value because the coroutine outlives the call. Of three icons, the first
// carries firstLanding, the second an empty action and the third the caller's action.
Task<> FlyCurrencyAfterCollect::Spawn(Flight flight, Ref<FlyObject> original, Action firstLanding) {
    std::vector<Ref<FlyObject>> kit;
    for (int i = 0; i < flight.count; ++i) {
        // Three frames pass before each icon, the first one too, so that they leave in a row and
        // not on top of each other.
        for (int frame = 0; frame < 3; ++frame) co_await EndOfFrame();
        // The target or the parent can go away during the wait, so both are tested for each icon.
        // The last icon has not left yet at this point, so the caller's action runs once and not
        // twice.
        if (!flight.endPos || !flight.parent) {
            flight.flyingEndAction();
            break;
        }
        auto icon = MakeIcon(original, flight.parent, flight.startPos,
                             flight.isHard
                                 ? hardMaterial
                                 : RewardMaterialController::Instance()->GetMaterialReward(flight.material));
        // With a single icon only the caller hears of the landing.
        Action landed = i == flight.count - 1 ? flight.flyingEndAction : i == 0 ? firstLanding : Action();
        // Each launch replaces the tween before it, so TryCancelCurrentFlyLeanTween reaches the
        // newest icon alone.
        _latest = icon->PlayFlying(flight.time, flight.endPos, landed, flight.useTailParticle);
        kit.push_back(icon);
    }
    CleanUp(std::move(kit));
}

// Icons that have landed destroyed themselves and are skipped; this takes those whose flight was
// stopped. The last icon leaves just before the two seconds begin, so a flight must be shorter
// than that.
Task<> FlyCurrencyAfterCollect::CleanUp(std::vector<Ref<FlyObject>> kit) {
    co_await Seconds(2);
    for (const auto& icon : kit) {
        if (icon) icon->Host().Destroy();
        co_await NextFrame();
    }
}

// Unlike Spawn, this caps no count, tests no target and plays its sound for each icon.
Task<> FlyCurrencyAfterCollect::CreateFly(Ref<Object> start, Ref<Object> target, Ref<FlyObject> original,
                                          int count, Ref<Object> parent, Action flyingEndAction,
                                          bool isHard) {
    for (int i = 0; i < count; ++i) {
        for (int frame = 0; frame < 3; ++frame) co_await EndOfFrame();
        SoundManager::PlayEffect(ClipType::Gems);
        auto icon =
            MakeIcon(original, parent, start,
                     isHard ? hardMaterial : RewardMaterialController::Instance()->GetMaterialReward());
        _latest = icon->PlayFlying(flyTime, target, i == count - 1 ? flyingEndAction : Action(), true);
    }
}

void FlyCurrencyAfterCollect::TryCancelCurrentFlyLeanTween() { std::exchange(_latest, {}).Kill(); }

// Coin counters are used again: one whose host is switched off is free. The pool grows when all
// are busy, and other kinds get a new copy each time.
Ref<StartFlyCounter> FlyCurrencyAfterCollect::TakeCounter(Material type) {
    if (type == Material::COINS)
        for (const auto& one : _poolFlyCoins)
            if (one && !one->Host().IsSwitchedOn()) return one;
    auto counter = Object::Copy(_flyCounterCurrency, flyCounterContainer);
    if (type == Material::COINS) _poolFlyCoins.push_back(counter);
    return counter;
}

void FlyCurrencyAfterCollect::CreateStartFlyCounter(const Ref<Object>& startFlyPos, CounterFlight flight) {
    // Without a start, a target or a template nothing can fly, so the action runs at once and the
    // caller is not left waiting.
    if (!startFlyPos || !flight.endFlyPos || !_flyCounterCurrency) return flight.endFlyAction();
    auto counter = TakeCounter(flight.material);
    counter->Host().SetWorldPosition(startFlyPos->WorldPosition());
    counter->Host().SetActive(true);
    switch (flight.material) {
    case Material::COINS: counter->SetIcon(RewardTypeEnum::Money); break;
    case Material::GEMS: counter->SetIcon(RewardTypeEnum::Diamond); break;
    case Material::ENERGY: counter->SetIcon(RewardTypeEnum::Energy); break;
    case Material::TICKET: counter->SetIcon(RewardTypeEnum::Tickets); break;
    default: break;
    }
    // The cap is on the icons; value keeps the full amount.
    flight.flyCount = std::min(flight.flyCount, MostIcons);
    counter->Init(std::move(flight));
}

void FlyCurrencyAfterCollect::CreateStartFlyCounter(const Ref<Object>& startFlyPos, CounterFlight flight,
                                                    RewardTypeEnum endPosType) {
    flight.endFlyPos = DefaultTarget(endPosType);
    CreateStartFlyCounter(startFlyPos, std::move(flight));
}

void FlyCurrencyAfterCollect::FlySpentEnergy(const Ref<Object>& energyIcon, const Ref<Object>& to, int cost,
                                             int icons, Action landed) {
    CounterFlight flight;
    flight.material = TypeMaterialReward::ENERGY;
    flight.endMovingPos = energyIcon;
    flight.endFlyPos = to;
    flight.value = cost;
    flight.flyCount = icons;
    flight.endFlyAction = std::move(landed);
    flight.isReward = false;
    flight.fast = flight.useTailParticle = true;
    flight.hideCount = EnergyManager::Instance().IsEnergyInfinity();
    CreateStartFlyCounter(energyIcon, std::move(flight));
}

} // namespace Quillmere
