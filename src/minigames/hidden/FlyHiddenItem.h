/*
 * Describes a flight in two stages: Init stores where to go and whom to tell, and StartFly runs
 * the animation as a task and reports at its end. The object keeps one target and one callback, so
 * it serves one flight at a time.
 */
#pragma once

#include "engine/animation/Animator.h"
#include "engine/animation/Particles.h"
#include "minigames/hidden/VisualHiddenItem.h"

namespace Quillmere {

// Carries a found thing to its name in the list.
class FlyHiddenItem : public Component {
public:
    static void Describe(TypeBuilder& type);
    void Init(int itemsCountByStartFly, const Ref<VisualHiddenItem>& item, Ref<Object> toPos,
              Callback<int> endAction);
    Task<> StartFly();
    Ref<Object> ItemParent() const { return _itemParent; }

private:
    static constexpr float _FLY_TIME = 1;
    static constexpr int _WAIT_FOR_FLY_TO_LIST = 500; // milliseconds

    Ref<Animator> _anim;
    Ref<Object> _itemParent;
    Ref<Particles> _effectObject; // its trail
    // This and the fields below come from Init and are not listed in Describe.
    Ref<Object> _toPos;
    // Handed back unchanged, so finds made during the flight do not alter it.
    int _itemsCountByStartFly = 0;
    Callback<int> _endAction;
};

} // namespace Quillmere
