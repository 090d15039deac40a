/*
 * Enters the screens, components and configs of the economy in the type registry that the caller
 * passes in. It is a single chain of Add calls and keeps no state of its own. What a type consists
 * of is stated elsewhere: EnergyPanel, GiftButton and DailyRewardConfig, for instance, name their
 * base and fields in a static Describe.
 */
#include "core/GameTypes.h"

#include "economy/GiftButton.h"
#include "economy/chests/ChestRewardItemView.h"
#include "economy/chests/ChestRewardPanel.h"
#include "economy/chests/ChestViewer.h"
#include "economy/chests/ChestsBackground.h"
#include "economy/chests/ChestsConfig.h"
#include "economy/chests/ChestsScreen.h"
#include "economy/chests/ChestsShopScreen.h"
#include "economy/chests/NewChestScreen.h"
#include "economy/dailybonus/DailyBonusContent.h"
#include "economy/dailybonus/DailyRewardConfig.h"
#include "economy/energy/BuyEnergyScreen.h"
#include "economy/energy/EnergyHintScreen.h"
#include "economy/energy/EnergyPanel.h"
#include "economy/energy/StoryHintScreen.h"
#include "economy/hints/CoinsHintScreen.h"
#include "economy/hints/TicketsHintScreen.h"
#include "economy/rewards/ScreenAdditionalReward.h"
#include "economy/welcomeback/ScreenWelcomeBackBonus.h"
#include "economy/welcomeback/WelcomeBackBonusPanel.h"

namespace Quillmere {

// A new economy type needs two changes here: the include that defines it and a line in the chain.
// One header can bring several types, as GiftButton.h does with GiftButton and MapPoint.
void RegisterEconomyTypes(TypeRegistry& types) {
    // The chain is sorted by name with capitals before small letters, which puts ChestViewer ahead
    // of ChestsBackground. The Map types stand under their namespace.
    types.Add<BadgeChest>()
        .Add<BaseRewardScreen>()
        .Add<BuyEnergyOffer>()
        .Add<BuyEnergyOfferAds>()
        .Add<BuyEnergyScreen>()
        .Add<ChestBar>()
        .Add<ChestButton>()
        .Add<ChestInfoScreen>()
        .Add<ChestItemRewardInfo>()
        .Add<ChestRewardItemView>()
        .Add<ChestRewardPanel>()
        .Add<ChestRewardViewer>()
        .Add<ChestTutorials>()
        .Add<ChestViewer>()
        .Add<ChestsBackground>()
        .Add<ChestsConfig>()
        .Add<ChestsScreen>()
        .Add<ChestsShopScreen>()
        .Add<CoinsHintScreen>()
        .Add<DailyBonusContent>()
        .Add<DailyBonusProgressBar>()
        .Add<DailyBonusProgressbarBox>()
        .Add<DailyBonusScreen>()
        .Add<DailyRewardCell>()
        .Add<DailyRewardConfig>()
        .Add<EnergyHintScreen>()
        .Add<EnergyPanel>()
        .Add<Map::GiftButton>()
        .Add<Map::MapPoint>()
        .Add<NewChestScreen>()
        .Add<ProductBuyButton>()
        .Add<RewardBoxContainer>()
        .Add<ScreenAdditionalReward>()
        .Add<ScreenWelcomeBackBonus>()
        .Add<StoryHintScreen>()
        .Add<TicketsHintScreen>()
        .Add<UiChestReward>()
        .Add<UiRewardBox>()
        .Add<UiRewardItem>()
        .Add<WelcomeBackBonusPanel>();
}

} // namespace Quillmere
