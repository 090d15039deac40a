#include "core/GameTypes.h"

#include "economy/ChestsConfig.h"
#include "economy/DailyRewardConfig.h"
#include "economy/EnergyPanel.h"
#include "economy/GiftButton.h"
#include "economy/screens/BuyEnergyScreen.h"
#include "economy/screens/ChestRewardItemView.h"
#include "economy/screens/ChestRewardPanel.h"
#include "economy/screens/ChestsBackground.h"
#include "economy/screens/ChestsScreen.h"
#include "economy/screens/ChestsShopScreen.h"
#include "economy/screens/CoinsHintScreen.h"
#include "economy/screens/DailyBonusContent.h"
#include "economy/screens/EnergyHintScreen.h"
#include "economy/screens/NewChestScreen.h"
#include "economy/screens/ScreenAdditionalReward.h"
#include "economy/screens/ScreenWelcomeBackBonus.h"
#include "economy/screens/StoryHintScreen.h"
#include "economy/screens/TicketsHintScreen.h"
#include "economy/screens/WelcomeBackBonusPanel.h"

namespace Quillmere {

void RegisterEconomyTypes(TypeRegistry& types) {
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
