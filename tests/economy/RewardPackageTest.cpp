/*
 * Walks through the members of the reward enum and pays each kind that can be won, then checks it
 * against the places that must know it: the save, the events for the display, the gift widget, the
 * sprite table and the two converters. A kind added to the enum but forgotten in one of them fails
 * here under its own name. A last pass searches the config files as text for the kinds that were
 * skipped.
 */
#include "economy/RewardPackage.h"
#include "GameRun.h"
#include "PlayerFolder.h"

#include "core/configs/SharedConfigs.h"
#include "core/data/Data.h"
#include "core/data/RewardItemInfo.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/services/GlobalServiceBase.h"
#include "economy/CurrencyService.h"
#include "economy/QMEnumConvertor.h"
#include "economy/rewards/UiRewardItem.h"
#include "engine/data/JsonWriter.h"
#include "engine/objects/Templates.h"
#include "level/BoosterService.h"

#include <fstream>
#include <set>
#include <sstream>

using namespace Quillmere;

// A kind of reward stands in several tables.
TEST(RewardPackage, EachKindThatCanBeWonIsPaidAndShown) {
    using enum RewardTypeEnum;
    // Both loops rest on this list: the first passes these kinds over, the second demands that no
    // config hands them out.
    const std::vector unwon{None, Stars, BoosterLoop, Ads}; // of early versions, and a price
    PlayerFolder folder;
    GameRun game(folder);
    auto data = DataController::Instance()->GetGameData();
    auto views = Templates::Load("widgets/RewardBoxContainer")->GetAllDown<UiRewardItem>();
    std::set<const Sprite*> pictures;
    int told = 0;
    Service<CurrencyService>()->CurrencyChanged.Add(
        Callback<RewardTypeEnum, int>::Free([&](RewardTypeEnum, int) { ++told; }));
    Service<BoosterService>()->BoosterCountChanged.Add(
        Callback<BoosterType, int>::Free([&](BoosterType, int) { ++told; }));
    for (const auto& [name, value] : EnumOf<RewardTypeEnum>().members) {
        auto type = static_cast<RewardTypeEnum>(value);
        if (std::ranges::count(unwon, type)) continue;
        // The whole save is compared as text, so the test need not know where a kind is kept.
        std::string before = WriteJson(*data);
        auto package = RewardPackage::Earned("test", "");
        package.Add({type, 1});
        package.Apply();
        // Set back after Apply, so that only what NotifyCachedChanges raises is counted.
        told = 0;
        RewardPackage::NotifyCachedChanges();
        EXPECT_EQ(told, 1) << name << " is not told to the display";
        EXPECT_EQ(std::ranges::count(views, type, &UiRewardItem::RewardType), 1)
            << name << " is not in the gift";
        EXPECT_NE(WriteJson(*data), before) << name;
        auto picture = RepositoryBase::ConfigRepository().RewardSprites()->GetRewardSprite(type);
        // insert gives false for a sprite seen before, so two kinds with one picture fail too.
        EXPECT_TRUE(picture && pictures.insert(picture.Find()).second)
            << name << " has no picture of its own";
        EXPECT_NE(QMEnumConvertor::RewardTypeToParameter(type), Parameters::None) << name;
        auto flying = QMEnumConvertor::RewardTypeToMaterialReward(type);
        // Money must fly as coins, and no other kind may.
        EXPECT_EQ(flying == TypeMaterialReward::COINS, type == Money) << name;
    }
    for (const auto& file : std::filesystem::directory_iterator(TEST_FILES "/../content/configs")) {
        std::ostringstream config;
        config << std::ifstream(file.path()).rdbuf();
        for (auto type : unwon)
            EXPECT_EQ(config.str().find("\"rewardType\": \"" + NameOf(type)), std::string::npos) << file;
    }
}
