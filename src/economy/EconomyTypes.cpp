#include "core/GameTypes.h"

#include "economy/ChestsConfig.h"
#include "economy/DailyRewardConfig.h"
#include "economy/EnergyPanel.h"
#include "economy/screens/CoinsHintScreen.h"
#include "economy/screens/TicketsHintScreen.h"

namespace Quillmere {

void RegisterEconomyTypes(TypeRegistry& types) {
    types.Add<ChestsConfig>()
        .Add<CoinsHintScreen>()
        .Add<DailyRewardConfig>()
        .Add<EnergyPanel>()
        .Add<TicketsHintScreen>();
}

} // namespace Quillmere
