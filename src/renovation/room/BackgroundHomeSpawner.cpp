/*
 * Shows one home at a time: loading disables the homes in the list, then loads the one at the
 * selected index, which is remembered so that a later cleaning goes to the same home.
 */
#include "renovation/room/BackgroundHomeSpawner.h"

#include "core/ElementAt.h"
#include "renovation/Renovation.h"
#include "renovation/room/BackgroundHome.h"

namespace Quillmere {

void BackgroundHomeSpawner::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), BackgroundHomeSpawner, _backgroundHomes);
}

void BackgroundHomeSpawner::Load() {
    currentHomeIndex = Renovation::Instance()->SelectHomeIndex;
    currentRoomIndex = 0;
    DisableAll();
    if (auto home = ElementAt(_backgroundHomes, currentHomeIndex))
        home->Load(currentHomeIndex, currentRoomIndex);
}

void BackgroundHomeSpawner::DisableAll() {
    for (const auto& home : _backgroundHomes) home->Disable();
}

void BackgroundHomeSpawner::Clean(Action endAction) {
    if (auto home = ElementAt(_backgroundHomes, currentHomeIndex)) home->Clean(std::move(endAction));
}

Ref<Object> BackgroundHomeSpawner::PhotoForMiniGame() const {
    // The photo comes from home 0 whichever home is selected, and an empty reference is returned
    // when that home is missing.
    auto home = ElementAt(_backgroundHomes, 0);
    return home ? home->PhotoForMiniGame() : Ref<Object>();
}

} // namespace Quillmere
