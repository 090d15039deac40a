#include "core/GameTypes.h"

#include "economy/ChestsConfig.h"
#include "economy/DailyRewardConfig.h"
#include "economy/EnergyPanel.h"
#include "economy/screens/ChestRewardPanel.h"
#include "economy/screens/CoinsHintScreen.h"
#include "economy/screens/DailyBonusContent.h"
#include "economy/screens/NewChestScreen.h"
#include "economy/screens/ScreenAdditionalReward.h"
#include "economy/screens/TicketsHintScreen.h"

namespace Quillmere {

void RegisterEconomyTypes(TypeRegistry& types) {
    types.Add<BaseRewardScreen>()
        .Add<ChestRewardPanel>()
        .Add<ChestsConfig>()
        .Add<CoinsHintScreen>()
        .Add<DailyBonusContent>()
        .Add<DailyBonusProgressBar>()
        .Add<DailyBonusProgressbarBox>()
        .Add<DailyBonusScreen>()
        .Add<DailyRewardCell>()
        .Add<DailyRewardConfig>()
        .Add<EnergyPanel>()
        .Add<NewChestScreen>()
        .Add<RewardBoxContainer>()
        .Add<ScreenAdditionalReward>()
        .Add<TicketsHintScreen>()
        .Add<UiRewardBox>()
        .Add<UiRewardItem>();
}

} // namespace Quillmere
