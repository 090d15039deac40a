#pragma once

#include "core/data/RewardEnums.h"
#include "ui/FlyObject.h"

namespace Quillmere {

struct CounterFlight;
class StartFlyCounter;

// Lets icons fly from where something was earned or spent to where it is counted. The caller's action runs
// when the last one lands; many balances change on the screen only then.
class FlyCurrencyAfterCollect : public Component {
public:
    struct Flight {
        Action flyingEndAction;
        Ref<Object> startPos, endPos, parent;
        bool isReward = true;
        int count = 1;       // -1 for a few; at most three fly
        bool isHard = false; // in the picture of all hard flights
        TypeMaterialReward material{};
        bool lockSound = false, useTailParticle = false, coinInGameException = false;
        float time = 0.75f;
    };

    static Ref<FlyCurrencyAfterCollect> Instance() { return Part<Known>().instance; }
    static void Describe(TypeBuilder& type);

    void OnRewardTweenCustom(Flight flight);
    // To where that kind is counted on a screen without a currency bar of its own.
    void OnRewardTweenCustom(Flight flight, RewardTypeEnum endPosType);
    // A reward on its way from where it was shown to where it is counted.
    void FlyReward(RewardTypeEnum type, Ref<Object> from, Ref<Object> to, Action landed);
    // What is paid, on its way to what it is paid for.
    void FlyPrice(RewardTypeEnum type, int count, Ref<Object> from, Ref<Object> to, Action landed);
    // An amount that shows at the start, moves, and then releases the icons.
    void CreateStartFlyCounter(const Ref<Object>& startFlyPos, CounterFlight flight);
    void CreateStartFlyCounter(const Ref<Object>& startFlyPos, CounterFlight flight,
                               RewardTypeEnum endPosType);
    // Any icon, each with its sound.
    Task<> CreateFly(Ref<Object> start, Ref<Object> target, Ref<FlyObject> original, int count,
                     Ref<Object> parent, Action flyingEndAction, bool isHard);
    // From the currency bar to what it paid for.
    void FlySpentEnergy(const Ref<Object>& energyIcon, const Ref<Object>& to, int cost, int icons,
                        Action landed);
    void TryCancelCurrentFlyLeanTween();

protected:
    void OnCreate() override { Part<Known>().instance = this; }

private:
    struct Known {
        Ref<FlyCurrencyAfterCollect> instance;
    };
    Ref<Object> DefaultTarget(RewardTypeEnum type) const;
    Ref<FlyObject> MakeIcon(const Ref<FlyObject>& original, const Ref<Object>& parent,
                            const Ref<Object>& start, const Shared<Sprite>& material) const;
    Task<> Spawn(Flight flight, Ref<FlyObject> original, Action firstLanding);
    Task<> CleanUp(std::vector<Ref<FlyObject>> kit);
    Ref<FlyObject> TemplateOf(TypeMaterialReward type) const;
    Ref<StartFlyCounter> TakeCounter(TypeMaterialReward type);

    Ref<FlyObject> flyObject, flyObjectHint, flyObjectStar, flyObjectTicket, flyObjectGem, flyObjectEnergy,
        flyObjectEmpty, flyParticle;
    Ref<StartFlyCounter> _flyCounterCurrency;
    Ref<Object> flyCounterContainer;
    Ref<Object> _defaultPosGems, _defaultPosEnergy, _defaultPosStar, _defaultPosMoney, _defaultPosBooster;
    Shared<Sprite> hardMaterial;
    int minFlyCount = 2, maxFlyCount = 4; // of a few; fewer than the latter
    float flyTime = 1;                    // of CreateFly
    std::vector<Ref<StartFlyCounter>> _poolFlyCoins;
    Tween _latest;
};

} // namespace Quillmere
