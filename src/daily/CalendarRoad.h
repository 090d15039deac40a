#pragma once

#include "ui/GUIController.h"

namespace Quillmere {

// From a daily level back to the calendar, which lies over the hub: closing it leads there.
void ShowCalendarGround(); // for a screen that stands between them
void ReturnToCalendar(const Ref<GUIScreen>& fromScreen, bool isLevelCompleted);

} // namespace Quillmere
