#include "GameRun.h"
#include "PlayerFolder.h"

#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/services/GlobalServiceBase.h"
#include "engine/platform/Device.h"
#include "services/analytics/AnalyticsService.h"
#include "services/analytics/DevToDevAnalytics.h"
#include "services/cloud/CloudSuite.h"
#include "shop/PiggyBankConfig.h"

using namespace Quillmere;

namespace {

constexpr const char* Package =
    R"({"_serializableData":[{"Key":"PiggyBankConfig","Value":"{\"startReward\":3}"},)"
    R"({"Key":"NobodysConfig","Value":"{}"}]})";

} // namespace

TEST(RemoteConfig, IsLaidOverTheShippedOneInItsOrder) {
    struct {
        std::string settings, package;
        bool isOff;
        int startReward, maxCountGems;
    } cases[] = {
        {R"({"startReward":7,"maxCountGems":8})", "", false, 7, 8},
        {R"({"startReward":7,"maxCountGems":8})", Package, false, 3, 8},
        {R"({"startReward":7)", Package, false, 30, 200}, // broken: nothing after it counts
        {R"({"startReward":7})", Package, true, 30, 200},
    };
    for (const auto& one : cases) {
        PlayerFolder folder;
        folder.StandAtLevel(4);
        GameRun game(folder, [&](StartSettings& settings) {
            settings.disableRemoteConfigs = one.isOff;
            Part<Device>().applicationVersion = "1.8.0012";
            Part<CloudSuite>().remoteValues = {{"piggybank_settings", one.settings},
                                               {"v1_8_0_default", one.package}};
        });
        game.Run(0.2);
        auto piggy = RepositoryBase::ConfigRepository().PiggyBank;
        EXPECT_EQ(std::pair(piggy->startReward, piggy->maxCountGems),
                  std::pair(one.startReward, one.maxCountGems))
            << one.settings;
    }
}

TEST(RemoteConfig, TellsAnalyticsOfItsVariants) {
    PlayerFolder folder;
    folder.StandAtLevel(4);
    GameRun game(folder, [](StartSettings&) {
        Part<CloudSuite>().remoteValues = {{"offerwall_settings", R"({"_userCardProperty":"quiet"})"}};
    });
    game.EnterHub();
    auto* analytics = Service<AnalyticsService>()->GetAnalyticsPlugin<DevToDevAnalytics>();
    EXPECT_EQ(analytics->UserCard().at("offerwall_settings"), "quiet");
    EXPECT_EQ(analytics->UserCard().at("iap_settings"), "default");
    Background::WaitUntilIdle();
    auto events = UserFiles::Read(DevToDevAnalytics::FileName).value_or("");
    EXPECT_NE(events.find("remote_setup"), events.npos);
}
