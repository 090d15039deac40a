/*
 * Starts the flight of diamonds from the gift's icon to the end position, with places and amounts
 * taken from the described fields.
 */
#include "economy/GiftButton.h"

#include "engine/platform/Random.h"
#include "ui/FlyCurrencyAfterCollect.h"

namespace Quillmere::Map {

void GiftButton::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), GiftButton, moneyIcon, endPos, minReward, maxReward);
}

void GiftButton::PlayMoneyAnimation() {
    FlyCurrencyAfterCollect::Flight flight;
    flight.startPos = moneyIcon;
    flight.endPos = endPos;
    flight.parent = Host().Parent();
    // Drawn anew for every flight; it sets the effect alone and touches no balance.
    flight.count = Random::Int(minReward, maxReward);
    flight.material = TypeMaterialReward::GEMS;
    flight.useTailParticle = true;
    FlyCurrencyAfterCollect::Instance()->OnRewardTweenCustom(std::move(flight));
}

} // namespace Quillmere::Map
