#pragma once

#include "core/sound/ClipType.h"
#include "ui/FlyObject.h"
#include "ui/StartFlyCounter.h"

namespace Quillmere {

// Lets icons fly from where something was earned or spent to where it is counted. The caller's action runs
// when the last one lands; many balances change on the screen only then.
class FlyCurrencyAfterCollect : public Component {
public:
    struct Flight {
        Action flyingEndAction;
        Ref<Object> startPos, endPos, parent;
        bool isReward = true;
        int count = 1; // -1 for a few; at most three fly
        TypeMaterialReward material{};
        bool lockSound = false, useTailParticle = false, coinInGameException = false;
        float time = 0.75f;
    };

    static Ref<FlyCurrencyAfterCollect> Instance() { return Part<Known>().instance; }
    static void Describe(TypeBuilder& type);

    void OnRewardTweenCustom(Flight flight);
    // A reward on its way from where it was shown to where it is counted.
    void FlyReward(RewardTypeEnum type, Ref<Object> from, Ref<Object> to, Action landed);
    // An amount that shows at the start, moves, and then releases the icons.
    void CreateStartFlyCounter(const Ref<Object>& startFlyPos, CounterFlight flight);
    void TryCancelCurrentFlyLeanTween();

protected:
    void OnCreate() override { Part<Known>().instance = this; }

private:
    struct Known {
        Ref<FlyCurrencyAfterCollect> instance;
    };
    Task<> Spawn(Flight flight, Ref<FlyObject> original, Action firstLanding);
    Task<> CleanUp(std::vector<Ref<FlyObject>> kit);
    Ref<FlyObject> TemplateOf(TypeMaterialReward type) const;
    Ref<StartFlyCounter> TakeCounter(TypeMaterialReward type);

    Ref<FlyObject> flyObject, flyObjectHint, flyObjectStar, flyObjectTicket, flyObjectGem, flyObjectEnergy,
        flyObjectEmpty, flyParticle;
    Ref<StartFlyCounter> _flyCounterCurrency;
    Ref<Object> flyCounterContainer;
    std::vector<Ref<StartFlyCounter>> _poolFlyCoins;
    Tween _latest;
};

} // namespace Quillmere
