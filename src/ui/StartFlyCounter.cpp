/*
 * Carries a reward amount from its display to its flight. Init keeps the settings and fills in the
 * text, and SetIcon swaps the picture. StartFly then builds the currency flight from the kept
 * settings, and End puts the counter away. Init has to come before StartFly and End, since both
 * read what it stored.
 */
#include "ui/StartFlyCounter.h"

#include "core/configs/SharedConfigs.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "engine/animation/Tween.h"
#include "engine/data/Fields.h"
#include "ui/FlyCurrencyAfterCollect.h"
#include "ui/RewardMaterialController.h"

namespace Quillmere {

void StartFlyCounter::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), StartFlyCounter, _currencyIcon, countText, anim)
        .Method("StartFly", &StartFlyCounter::StartFly)
        .Method("End", &StartFlyCounter::End);
}

void StartFlyCounter::SetIcon(RewardTypeEnum type) {
    // A type without a sprite leaves the icon as it was.
    if (auto sprite = RepositoryBase::ConfigRepository().RewardSprites()->GetRewardSprite(type))
        _currencyIcon->sprite = sprite;
}

void StartFlyCounter::Init(CounterFlight flight) {
    _flight = std::move(flight);
    countText->text = std::to_string(_flight.value);
    countText->Host().SetActive(!_flight.hideCount);
    // The target's position is read once here, so the move doesn't follow a target that shifts
    // later. Without a target the counter stays in place.
    if (_flight.endMovingPos)
        Tween::Move(&Host(), _flight.endMovingPos->WorldPosition(), _flight.timeMove).Ease(Easing::OutCubic);
    if (_flight.fast) anim->Play("AppearanceFast");
}

void StartFlyCounter::StartFly() {
    // The settings are copied, not moved, because End still needs the material after the flight
    // has started.
    FlyCurrencyAfterCollect::Flight flight;
    flight.flyingEndAction = _flight.endFlyAction;
    flight.startPos = &Host();
    flight.endPos = _flight.endFlyPos;
    flight.parent = &RewardMaterialController::Instance()->Host();
    flight.isReward = _flight.isReward;
    flight.count = _flight.flyCount;
    flight.material = _flight.material;
    flight.lockSound = _flight.lockSound;
    flight.useTailParticle = _flight.useTailParticle;
    flight.coinInGameException = _flight.coinInGameException;
    FlyCurrencyAfterCollect::Instance()->OnRewardTweenCustom(std::move(flight));
}

void StartFlyCounter::End() {
    if (_flight.material == TypeMaterialReward::COINS)
        Host().SetActive(false);
    else
        Host().Destroy();
}

} // namespace Quillmere
