/*
 * Puts chests into the player's data and then reports them to analytics, with the count as a
 * parameter of the one event.
 */
#include "economy/chests/ReceiveChests.h"

#include "core/save/DataController.h"
#include "core/services/GlobalServiceBase.h"
#include "economy/QMEnumConvertor.h"
#include "economy/chests/ChestDataHandler.h"
#include "services/analytics/AnalyticsService.h"

namespace Quillmere {

void ReceiveChests(ChestType type, int count, const std::string& source, bool isBadgeUpdated) {
    // The flag comes before the count here; bool and int convert into each other silently, so
    // swapped arguments would still compile.
    DataController::Instance()->ChestDataHandler().AddPlayerChest(type, isBadgeUpdated, count);
    Service<AnalyticsService>()
        ->CreateEvent(Events::ChestReceived)
        .AddParameter(Parameters::Type, QMEnumConvertor::ChestTypeToString(type))
        .AddParameter(Parameters::Amount, count)
        .AddParameter(Parameters::Source, source)
        .SetGameProgress()
        .SetChestProgress(type)
        .SendEvent();
}

} // namespace Quillmere
