/*
 * Checks which configurations ConfigRepository lists as open to remote changes, and that
 * ConfigBase finds a configuration by its exact type.
 */
#include "GameRun.h"
#include "PlayerFolder.h"

#include "core/configs/BalanceConfig.h"
#include "core/configs/ConfigBase.h"
#include "core/configs/SharedConfigs.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"

using namespace Quillmere;

TEST(ConfigRepository, OffersWhatWasAskedForToRemoteChanges) {
    PlayerFolder folder;
    GameRun game(folder);
    auto& configs = RepositoryBase::ConfigRepository();
    EXPECT_EQ(configs.AvailableConfigs().size(), 25u);
    EXPECT_EQ(configs.Sprites(), configs.Sprites());
    // The first question for Sprites adds it to the list, 25 + 1; the second hands out the same
    // object.
    EXPECT_EQ(configs.AvailableConfigs().size(), 26u);
    auto others = configs.LoadConfig<ConfigBase>(false, "ConfigBase_old"),
         same = configs.LoadConfig<ConfigBase>("configs");
    EXPECT_TRUE(others && same);
    EXPECT_EQ(configs.AvailableConfigs().size(), 26u);
}

TEST(ConfigRepository, TakesOnlyTheVeryClass) {
    struct OtherBalance : BalanceConfig {};
    TestRun run;
    ConfigBase list;
    list._listConfigs = {MakeShared<OtherBalance>(), MakeShared<EnergyShopConfig>()};
    EXPECT_EQ(list.GetConfig<EnergyShopConfig>(), list._listConfigs[1]);
    // OtherBalance derives from BalanceConfig and would pass a dynamic cast, but it is not that
    // class itself.
    EXPECT_THROW(list.GetConfig<BalanceConfig>(), std::exception);
}
