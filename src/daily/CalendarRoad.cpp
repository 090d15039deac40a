/*
 * Puts the right ground behind the calendar and brings the calendar back up. ReturnToCalendar
 * first swaps the finished screen for the main screen in the history, then initialises the
 * calendar with the result before showing it.
 */
#include "daily/CalendarRoad.h"

#include "core/data/Data.h"
#include "core/save/DataController.h"
#include "daily/screens/CalendarScreen.h"
#include "story/locations/LocationSpawner.h"
#include "ui/screens/MainScreen.h"

namespace Quillmere {

void ShowCalendarGround() {
    auto background = LocationSpawner::Instance();
    // An old user gets the spawned location, with the map hidden first; others get the map.
    if (DataController::Instance()->getUserData()->oldUser) {
        background->HideMap();
        background->LocationSpawn();
        background->Show(true);
    } else {
        background->ShowMap();
    }
}

void ReturnToCalendar(const Ref<GUIScreen>& fromScreen, bool isLevelCompleted) {
    ShowCalendarGround();
    auto gui = GUIController::Instance();
    gui->RemoveScreenFromHistory(fromScreen);
    gui->AddScreenToHistory(gui->FoundScreen<MainScreen>());
    gui->FoundScreen<CalendarScreen>()->Init(isLevelCompleted);
    gui->ShowScreen<CalendarScreen>(true);
}

} // namespace Quillmere
