/*
 * Raises dust clouds one after another in a coroutine and calls back twice: once when the last
 * cloud is up, and again a second later. Each Play adds its own run to one list, so that Stop can
 * drop them together and hide the clouds.
 */
#include "renovation/room/RoomItemBuildEffect.h"

#include "engine/async/Scheduler.h"

namespace Quillmere {

void RoomItemBuildEffect::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), RoomItemBuildEffect, mainEffectObject, effectObjects, timeWaitWorElement);
}

void RoomItemBuildEffect::Play(Action fullDustAction, Action endAction) {
    std::erase_if(_running, [](const auto& one) { return one.Finished(); });
    _running.push_back(Run(std::move(fullDustAction), std::move(endAction)));
}

void RoomItemBuildEffect::Stop() {
    for (const auto& one : std::exchange(_running, {})) one.Drop();
    HideAll();
}

void RoomItemBuildEffect::HideAll() const {
    if (mainEffectObject) mainEffectObject->SetActive(false);
    for (const auto& cloud : effectObjects)
        if (cloud) cloud->SetActive(false);
}

Task<> RoomItemBuildEffect::Run(Action fullDustAction, Action endAction) {
    HideAll();
    if (mainEffectObject) mainEffectObject->SetActive(true);
    // An empty slot is waited for too: 4 slots at 0.05 s bring the full dust after about 0.2 s.
    for (std::size_t i = 0; i < effectObjects.size(); ++i) {
        if (effectObjects[i]) effectObjects[i]->SetActive(true);
        co_await Seconds(timeWaitWorElement);
    }
    fullDustAction();
    co_await Seconds(1);
    endAction();
}

} // namespace Quillmere
