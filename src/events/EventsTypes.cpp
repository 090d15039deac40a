/*
 * Adds the live events' screens, buttons and board parts, together with CoreEventsConfig, to the
 * TypeRegistry that the caller passes in.
 */
#include "core/GameTypes.h"

#include "events/ButterflyObject.h"
#include "events/ButterflyPanel.h"
#include "events/CoreEventsConfig.h"
#include "events/ModifierViewer.h"
#include "events/screens/CoreEventInfoScreen.h"
#include "events/screens/CoreEventProgressbar.h"
#include "events/screens/HubCoreEventButton.h"
#include "events/screens/LevelCompletedCoreEventButton.h"

namespace Quillmere {

void RegisterEventsTypes(TypeRegistry& types) {
    // The calls are chained, so a further type joins as one more link before the semicolon.
    types.Add<ButterflyObject>()
        .Add<ButterflyPanel>()
        .Add<CoreEventInfoScreen>()
        .Add<CoreEventProgressbar>()
        .Add<CoreEventsConfig>()
        .Add<EventItemAnimationController>()
        .Add<HubCoreEventButton>()
        .Add<LevelCompletedCoreEventButton>()
        .Add<ModifierViewer>();
}

} // namespace Quillmere
