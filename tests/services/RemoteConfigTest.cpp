/*
 * Checks how configuration values from the cloud are laid over the shipped ones. Each run puts its
 * values into the cloud part before the game starts, lets it run or enter the hub, and then looks
 * at the configuration objects. Values come singly under their own keys or together in a package,
 * which is applied after them. The tests cover odd and broken input, offers that disappear, the
 * order of the layers and what analytics is told.
 */
#include "GameRun.h"
#include "PlayerFolder.h"

#include "core/data/Data.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/OffersRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/services/GlobalServiceBase.h"
#include "engine/data/JsonWriter.h"
#include "engine/platform/Device.h"
#include "services/analytics/AnalyticsService.h"
#include "services/analytics/DevToDevAnalytics.h"
#include "services/analytics/EventLog.h"
#include "services/cloud/FirebaseService.h"
#include "services/outside/CloudSuite.h"
#include "services/remote/FirebaseConsts.h"
#include "services/remote/IncomingData.h"
#include "shop/OfferController.h"
#include "shop/PiggyBankConfig.h"
#include "shop/offers/OfferInfo.h"

using namespace Quillmere;

namespace {

// Each value is JSON text inside JSON, hence the escaped quotes. The second key belongs to no
// configuration, and the first must still take effect beside it.
constexpr const char* Package =
    R"({"_serializableData":[{"Key":"PiggyBankConfig","Value":"{\"startReward\":3}"},)"
    R"({"Key":"NobodysConfig","Value":"{}"}]})";

// A package that gives each configuration object what it is asked for.
std::string PackageOf(std::string (*value)(const Record&, const TypeInfo&)) {
    // The type's name serves as the key, and the given function decides what stands in the value.
    IncomingData package;
    for (const auto& config : RepositoryBase::ConfigRepository().AvailableConfigs()) {
        const TypeInfo& type = TypeRegistry::Instance().Of(*config);
        package._serializableData.push_back({type.name, value(*config, type)});
    }
    return WriteJson(package);
}

std::string AsItIs(const Record& config, const TypeInfo&) { return WriteJson(config); }

// Nothing in place of each record and of each entry of a list.
std::string WithNulls(const Record&, const TypeInfo& type) {
    std::string fields;
    // Only shared records and lists or arrays of them are named; other fields are left out. A type
    // with one record a and one list b gives {"a":null,"b":[null]}.
    for (const FieldInfo* field : type.AllFields()) {
        bool isList = field->type->kind == ValueKind::List || field->type->kind == ValueKind::Array;
        const ValueType& held = isList ? *field->type->element : *field->type;
        if (held.kind != ValueKind::Shared) continue;
        fields +=
            fmt::format("{}\"{}\":{}", fields.empty() ? "" : ",", field->name, isList ? "[null]" : "null");
    }
    return "{" + fields + "}";
}

} // namespace

// What operators send by mistake, and what their own tool makes. A value is used or refused as a whole.
TEST(RemoteConfig, OddValuesLeaveAHubThatCanBeUsed) {
    // Both packages are made in a run of their own, because the configuration objects come from a
    // started game. That run ends before the cases begin.
    std::string itself, nulls;
    {
        PlayerFolder folder;
        GameRun game(folder);
        itself = PackageOf(AsItIs);
        nulls = PackageOf(WithNulls);
    }
    // A null record or list entry is accepted, while a wrong kind, such as an object where a list
    // belongs, or a name that leads nowhere is refused.
    struct {
        const char *key, *value;
        std::string package;
        bool isUsed;
    } cases[] = {
        {"", "", itself, true},
        {"", "", nulls, true},
        {FirebaseConsts::INTERSTITIAL_SETTINGS,
         R"({"_interstitialSettingsContainers":[null],"_userCardProperty":"x"})", "", true},
        {FirebaseConsts::INTERSTITIAL_SETTINGS, R"({"_interstitialSettingsContainers":["configs/Nothing"]})",
         "", false},
        {FirebaseConsts::INTERSTITIAL_SETTINGS, R"({"_interstitialSettingsContainers":{}})", "", false},
        {FirebaseConsts::OFFERS_SETTINGS, R"({"_offersSettings":null})", "", true},
        {FirebaseConsts::OFFERS_SETTINGS, "[]", "", false},
        {FirebaseConsts::REWARD_VIDEO_SETTINGS, R"({"_pointSettings":[null,{"_entryPoints":["Nowhere"]}]})",
         "", false},
        {FirebaseConsts::IAP_SETTINGS, "", "", false},
        {FirebaseConsts::BANNER_SETTINGS, R"({"_used":true,"_activateConditions":[{}]})", "", true},
    };
    for (const auto& one : cases) {
        PlayerFolder folder;
        folder.StandAtLevel(4);
        GameRun game(folder, [&](StartSettings&) {
            // Goes with the package key v1_8_0_default below; change the two together.
            Part<Device>().applicationVersion = "1.8.0012";
            auto& values = Part<CloudSuite>().remoteValues;
            // Cases without a key of their own send only the package.
            if (*one.key) values[one.key] = one.value;
            values["v1_8_0_default"] = one.package;
        });
        // Gives the remote values time to arrive and be applied.
        game.Run(0.2);
        EXPECT_EQ(Service<FirebaseService>()->RemoteDataReady(), one.isUsed) << one.key << one.value;
        // The package was written from the shipped configuration, so after reading it the objects
        // must write out the same text again.
        if (one.package == itself) EXPECT_EQ(PackageOf(AsItIs), itself); // with pictures, templates and heirs
        // Used or refused, the value must leave a game in which the hub opens and a level can be
        // played.
        game.EnterHub();
        game.Play("tap Play\nuntil Wheel 10");
    }
}

// Which kinds there are may change as well.
TEST(RemoteConfig, OffersKeepTheNewPace) {
    PlayerFolder folder;
    folder.StandAtLevel(13); // a starter offer runs
    GameRun game(folder, [](StartSettings&) {
        // The list names NoAds alone, so it takes the starter offer away while the player stands
        // at a level where one runs.
        Part<CloudSuite>().remoteValues["offers_settings"] =
            R"({"_offersSettings":{"_activationSettings":[{"_use":true,"_offerType":"NoAds"}]}})";
    });
    game.EnterHub();
    auto& offers = RepositoryBase::OffersRepository();
    EXPECT_TRUE(offers.GetOfferInfo(OfferProductTypeEnum::NoAds));
    EXPECT_FALSE(offers.GetOfferInfo(OfferProductTypeEnum::StarterPackOffer));
    // With the starter offer gone, the hub has nothing to show and must cope with that.
    EXPECT_FALSE(OfferController::Instance()->TryShowActiveOffer(OfferPlacement::Hub));
    game.Play("tap Play\nuntil Wheel 10");
}

TEST(RemoteConfig, IsLaidOverTheShippedOneInItsOrder) {
    // The shipped values are 30 and 200. The single setting makes them 7 and 8, and the package
    // then changes only startReward to 3, so 8 stays. A broken setting also keeps the package
    // after it from counting, and with remote values switched off both are passed over.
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
            Part<CloudSuite>().remoteValues = {{FirebaseConsts::PIGGYBANK_SETTINGS, one.settings},
                                               {"v1_8_0_default", one.package}};
        });
        game.Run(0.2);
        auto piggy = RepositoryBase::ConfigRepository().PiggyBank;
        // Compared as a pair, so a failure prints both numbers together.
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
    // The name of the variant travels inside the value, under _userCardProperty. A setting the
    // cloud did not send is reported as "default".
    EXPECT_EQ(analytics->GetUserCardParameter("offerwall_settings"), "quiet");
    EXPECT_EQ(analytics->GetUserCardParameter(FirebaseConsts::IAP_SETTINGS), "default");
    // The log is written in the background, so it is read only once that is done.
    Background::WaitUntilIdle();
    auto events = UserFiles::Read(EventLog::FileName).value_or("");
    EXPECT_NE(events.find("remote_setup"), events.npos);
}
