/*
 * Points an arrow at the first open house on screen when the player can afford a renovation task.
 * TryStartHintObservable, called when pins are shown, switches on a check made each frame; that
 * check starts the hint task or stops it once the pins or the open house are gone. _smartHint
 * holds the running task, so only one hint runs at a time.
 */
#include "core/data/Data.h"
#include "core/save/DataController.h"
#include "engine/async/Scheduler.h"
#include "renovation/Renovation.h"
#include "renovation/map/HousePin.h"
#include "renovation/map/HousesMap.h"
#include "renovation/map/MapHouse.h"
#include "ui/tutorial/SmartHintArrow.h"
#include "ui/tutorial/SmartHintsConfig.h"

#include <algorithm>

namespace Quillmere {

void HousesMap::TryStartHintObservable() {
    auto data = DataController::Instance();
    if (data->GetGameData()->CurrentLevel > 2 && !data->getUserData()->oldUser) _hintObservableStarted = true;
}

void HousesMap::OnFrame() {
    if (_hintObservableStarted) OnCurrentHouseVisibale();
}

Ref<MapHouse> HousesMap::FirstOpenHouse() const {
    auto isOpen = [](const auto& house) { return house->Status() == HouseStatus::Open; };
    auto found = std::ranges::find_if(_visiableHouses, isOpen);
    return found == _visiableHouses.end() ? Ref<MapHouse>() : *found;
}

void HousesMap::OnCurrentHouseVisibale() {
    // Runs each frame, so it has to be cheap to repeat: StopSmartHint returns at once if no hint
    // is running.
    if (!_pinsShowed || !FirstOpenHouse()) return StopSmartHint();
    if (_smartHint.Finished() && Renovation::Instance()->IsEnoughCurrencyToAnyActiveRenovationTasks())
        _smartHint = SmartHint();
}

// One arrow: a wait, a while in which it shows, and a rest.
Task<> HousesMap::SmartHint() {
    const auto& settings = _smartHintsConfig->hintsHub;
    co_await Seconds(settings._waitArrowsTime);
    // Looked up after the wait, as scrolling may have changed which houses are visible.
    auto house = FirstOpenHouse();
    if (!house) co_return;
    _smartHintArrow = Object::Copy(_smartHintArrowPrefab, house->Pin()->SmartHintContainer());
    _smartHintArrow->Host().SetAnchoredPosition({});
    co_await _smartHintArrow->PointFor(settings.arrowAppiarancePeriod);
    RemoveArrow(_smartHintArrow);
}

void HousesMap::StopSmartHint() {
    if (_smartHint.Finished()) return;
    _smartHint.Drop();
    RemoveArrow(_smartHintArrow);
}

Task<> HousesMap::RemoveArrow(Ref<SmartHintArrow> arrow) {
    if (!arrow) co_return;
    if (arrow->AnimationState == AnimationState::Hiding)
        co_await Until([arrow] { return !arrow || arrow->AnimationState == AnimationState::Hide; });
    else if (arrow->AnimationState != AnimationState::Hide)
        co_await arrow->DisappearanceAsync();
    // The arrow may have been destroyed during either wait above, so it is checked again before
    // use.
    if (!arrow) co_return;
    arrow->StopTweens();
    arrow->Host().Destroy();
}

} // namespace Quillmere
