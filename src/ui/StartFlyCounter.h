#pragma once

#include "core/data/RewardEnums.h"
#include "engine/animation/Animator.h"
#include "engine/base/Callback.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"

namespace Quillmere {

// What a counter releases once it has been read.
struct CounterFlight {
    TypeMaterialReward material{};
    Ref<Object> endMovingPos, endFlyPos;
    int value = 0, flyCount = 1;
    Action endFlyAction;
    bool isReward = true, fast = false, hideCount = false, lockSound = false, useTailParticle = false;
    bool coinInGameException = false;
    float timeMove = 0.5f;
};

// Shows an amount for a moment, then lets its icons fly. Its animation calls StartFly and End.
class StartFlyCounter : public Component {
public:
    static void Describe(TypeBuilder& type);

    void SetIcon(RewardTypeEnum type);
    void Init(CounterFlight flight);
    void StartFly();
    void End(); // coin counters wait for their next use

private:
    Ref<Image> _currencyIcon;
    Ref<Text> countText;
    Ref<Animator> anim;
    CounterFlight _flight;
};

} // namespace Quillmere
