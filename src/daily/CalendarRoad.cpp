#include "daily/CalendarRoad.h"

#include "core/data/Data.h"
#include "core/save/DataController.h"
#include "daily/screens/CalendarScreen.h"
#include "story/locations/LocationSpawner.h"
#include "ui/screens/MainScreen.h"

namespace Quillmere {

void ReturnToCalendar(const Ref<GUIScreen>& fromScreen, bool isLevelCompleted) {
    auto background = LocationSpawner::Instance();
    if (DataController::Instance()->getUserData()->oldUser) {
        background->HideMap();
        background->LocationSpawn();
        background->Show(true);
    } else {
        background->ShowMap();
    }
    auto gui = GUIController::Instance();
    gui->RemoveScreenFromHistory(fromScreen);
    gui->AddScreenToHistory(gui->FoundScreen<MainScreen>());
    gui->FoundScreen<CalendarScreen>()->Init(isLevelCompleted);
    gui->ShowScreen<CalendarScreen>(true);
}

} // namespace Quillmere
