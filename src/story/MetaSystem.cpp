#include "story/MetaSystem.h"

#include "daily/screens/CalendarScreen.h"
#include "story/EventsHolder.h"
#include "ui/screens/MainScreen.h"

namespace Quillmere {

void MetaSystem::OnCreate() { EventsHolder::Instance().OpenHubScreen.Add(this, &MetaSystem::OpenHub); }

void MetaSystem::OpenHub() {
    auto screens = GUIController::Instance();
    if (screens->IsScreenInHistory<CalendarScreen>()) return screens->ExitToPreviousScreen();
    screens->ShowScreen<MainScreen>(true);
}

} // namespace Quillmere
