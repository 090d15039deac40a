/*
 * Checks the shop's rules without tapping through screens: finding products and prices,
 * multiplying rewards, the conditions that switch offers on, and the caps on showing them. Each
 * test fills the shared configuration or a settings object by hand and then asks the repository,
 * the condition or the offer. Where time matters, the clock is replaced by a local variable that
 * the test moves on, so hours and days pass at once.
 */
#include "GameRun.h"
#include "PlayerFolder.h"

#include "core/data/Data.h"
#include "core/data/RewardBox.h"
#include "core/data/RewardItemInfo.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/OffersRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "engine/async/AtExit.h"
#include "engine/data/JsonReader.h"
#include "shop/OfferActivateCondition.h"
#include "shop/OffersConfig.h"
#include "shop/PurchaseConfig.h"
#include "shop/ShopManager.h"
#include "shop/authoring/InfinityOffer.h"
#include "shop/offers/AdsOfferInfo.h"
#include "shop/offers/OfferBase.h"
#include "shop/offers/OfferInfo.h"
#include "shop/offers/OfferPlacementInfo.h"
#include "shop/offers/OffersSettings.h"
#include "shop/offers/OneButtonOfferInfo.h"

#include <nlohmann/json.hpp>

using namespace Quillmere;

namespace {

// Reads a T from JSON through its registered type. The cases below give just the fields they need
// and count on the defaults of T for the rest.
template <class T> T Read(const char* json) {
    T value;
    JsonReader("test").Read(TypeOf<T>(), &value, ParseJson(json, "test"));
    return value;
}

Shared<PurchaseInfo> Product(ProductIdentificatorType type, const std::string& price) {
    auto product = MakeShared<PurchaseInfo>();
    product->productIdentificator = type;
    product->priceIndentificator = price;
    return product;
}

} // namespace

TEST(Catalogue, FindsProductsAndReadsTheirPrices) {
    PlayerFolder folder;
    GameRun game(folder);
    auto config = RepositoryBase::ConfigRepository().Purchase;
    // The sign may stand before or after the number, and a sign alone reads as 0. These entries
    // replace the whole price list, so the sums below depend on nothing else.
    config->purchasesPriceInfo = {
        {"a", "id.a", "", "$4.99", 0}, {"b", "id.b", "", "9.99$", 0}, {"c", "", "", "$", 0}};
    config->purchases = {Product(ProductIdentificatorType::shop_item_001, "a")};
    OfferPurchaseInfo sold;
    sold._purchaseInfo = Product(ProductIdentificatorType::discount_001, "b");
    auto offer = MakeShared<OfferBase>();
    offer->offerList = {sold};
    // The second product is sold through an offer and is absent from the plain purchases, so
    // finding it takes a search of the offers too.
    RepositoryBase::ConfigRepository().Offers->standardOffers = {offer};

    // Product names are matched without regard to case, while price keys are not: "A" below gives
    // 0 although "a" costs 4.99.
    EXPECT_EQ(ShopManager::FindPurchase("Shop_Item_001"), config->purchases[0]);
    EXPECT_EQ(ShopManager::FindPurchase("discount_001"), sold._purchaseInfo);
    EXPECT_FALSE(ShopManager::FindPurchase("no such thing"));
    struct {
        const char* key;
        double price;
    } prices[] = {{"a", 4.99}, {"b", 9.99}, {"c", 0}, {"", 0}, {"A", 0}};
    for (const auto& one : prices) EXPECT_EQ(config->GetCustomPrice(one.key), one.price) << one.key;

    auto user = DataController::Instance()->getUserData();
    user->purchases = {{ProductIdentificatorType::shop_item_001, 2},
                       {ProductIdentificatorType::discount_001, 0}};
    // Two at 4.99 and one at 9.99 make 19.97. The tolerance is there because such prices have no
    // exact double.
    EXPECT_NEAR(OfferActivateCondition::GetSumRealSpending(), 19.97, 1e-9); // none counts as one
    EXPECT_EQ(user->GetProductPurchasingCount(*config->purchases[0]), 2);
}

TEST(Catalogue, FirstPurchasesGiveAMultipleThatBundlesLeaveOut) {
    PurchaseRewardInfo rewards;
    rewards._isUseMultiplierRewards = true;
    rewards.PurchaseRewardList = {{GameRewardTypeEnum::Money, 500}, {GameRewardTypeEnum::NoAds, 1}};
    // The first argument is the number of purchases so far. At 0 the 500 coins double to 1000, at
    // 1 they stay 500.
    EXPECT_EQ(rewards.GetPurchaseRewards(0, true)[0].RewardCount, 1000);
    EXPECT_EQ(rewards.GetPurchaseRewards(1, true)[0].RewardCount, 500);
    // The box takes the plain 500 even though the multiplier is switched on. A reward with no
    // counterpart among the item types still keeps its place in the list, as None.
    auto items = RewardBox(rewards).GetRewardList();
    ASSERT_EQ(items.size(), 2u);
    EXPECT_EQ(items[0]->rewardValue, 500);
    EXPECT_EQ(items[1]->rewardType, RewardTypeEnum::None);
}

TEST(OfferActivateCondition, ComparesWhatTheyName) {
    PlayerFolder folder;
    folder.StandAtLevel(5);
    GameRun game(folder);
    auto data = DataController::Instance();
    data->GetGameData()->CurrentTickets = 3;
    // The player stands at level 5 with 3 tickets, and the expected answers rest on those two
    // values. The first three cases name no condition type and are still judged by level, which is
    // thus the default.
    struct {
        const char* json;
        bool holds;
    } cases[] = {
        {R"({"_openingGameLevel":{"operatorCompare":">=","_openingLevel":5}})", true},
        {R"({"_openingGameLevel":{"operatorCompare":"<","_openingLevel":5}})", false},
        {R"({"_openingGameLevel":{"_openingLevel":1}})", false}, // no sign was chosen
        {R"({"_activateConditionType":"UserPayer"})", true},
        {R"({"_activateConditionType":"OfferBlock"})", false},
        {R"({"_activateConditionType":"PrologCondition","_prologCondition":{"_isPrologCompleted":true}})",
         false},
        {R"({"_activateConditionType":"ValueCondition","_valueCondition":
             {"_activeValueType":"Tickets","_operatorCompare":"==","_valueCount":3}})",
         true},
        {R"({"_activateConditionType":"DaysCountAfterLastPurchased","_daysCountAfterLastPurchased":
             {"operatorCompare":"<","_daysCountAfterLastPurchased":9}})",
         false}, // never bought
        {R"({"_activateConditionType":"DaysCountAfterFirsLogin","_daysCountAfterFirstLogin":
             {"operatorCompare":"<","_daysCountAfterFirstLogin":1}})",
         true}};
    for (const auto& one : cases)
        EXPECT_EQ(Read<OfferActivateCondition>(one.json).AchievementCondition(), one.holds) << one.json;
    // An empty list of conditions forbids nothing.
    EXPECT_TRUE(OfferActivateCondition::AllHold({}));

    // This condition looks at the offers that are active now, handed in as a list: it holds while
    // the list is empty and fails once a DiscountOffer is in it.
    auto blocking = Read<OfferActivateCondition>(
        R"({"_activateConditionType":"OfferBlock","_offersBlockingType":{"_offerBlock":["DiscountOffer"]}})");
    auto active = MakeShared<OfferBase>();
    active->_offerConfiguration._offerProductType = OfferProductTypeEnum::DiscountOffer;
    EXPECT_TRUE(blocking.AchievementCondition({}));
    EXPECT_FALSE(blocking.AchievementCondition({active}));
}

TEST(OffersRepository, ShowsOffersNoMoreThanTheirCapsAllow) {
    PlayerFolder folder;
    GameRun game(folder);
    DateTime now = DateTime::Parse("2026-12-22T12:00");
    // Declared after now, so it is destroyed first and takes the clock away while the variable the
    // clock reads still exists. The game above lives longer than both and must not be left with a
    // dangling reference.
    AtExit clock([] { DateTime::SetClock({}); });
    DateTime::SetClock([&] { return now.ToUtc().ticks; });

    auto settings = RepositoryBase::ConfigRepository().Offers->_offersSettings;
    // Emptied so that the one kind and the one place added below are all there is, whatever the
    // game's own settings say.
    settings->_activationSettings.clear();
    settings->_placementSettings.clear();
    auto kind = settings->_activationSettings.emplace_back(MakeShared<OfferSettings>());
    kind->_offerType = OfferProductTypeEnum::NoAds;
    kind->_useCap = true;
    kind->_shownCountCap = 2;
    kind->_capTime._hours = 1;
    auto place = settings->_placementSettings.emplace_back(MakeShared<OfferPlacementSettings>());
    place->_useLevelInterval = place->_useTimeInterval = true;
    place->_levelsCount = 3;
    place->_intervalTime._mins = 10;
    OffersRepository& offers = RepositoryBase::OffersRepository();
    // Assigned in place, since offers is a reference to the shared repository. What it built from
    // the earlier settings when the game started is dropped, and OnDataInitialized builds it again
    // from the new ones.
    offers = OffersRepository();
    offers.OnDataInitialized(*DataController::Instance());

    auto offer = offers.GetOfferInfo(OfferProductTypeEnum::NoAds);
    offer->TryResetShownInfo(); // the first check begins the hour
    // With a cap of 2 the checks at counts 0 and 1 pass and the one at 2 fails.
    for (bool can : {true, true, false}) {
        EXPECT_EQ(offer->CanAutoShowOffer(), can);
        if (can) offer->IncreaseShownCount();
    }
    // One second more than the hour of _capTime. The count goes back to 0 when TryResetShownInfo
    // is called.
    now = now.AddSeconds(3601);
    offer->TryResetShownInfo();
    EXPECT_EQ(offer->ShownCount(), 0);
    EXPECT_TRUE(offer->CanAutoShowOffer());
    // No settings were given for this kind, so there is no info to return.
    EXPECT_FALSE(offers.GetOfferInfo(OfferProductTypeEnum::EnergyOffer));

    auto hub = offers.GetOfferPlacementInfo(OfferPlacement::Hub);
    EXPECT_TRUE(hub->CanAutoShowOffer());
    hub->SetOfferPlacementShowTime();
    EXPECT_FALSE(hub->CanAutoShowOffer());
    // Three levels meet _levelsCount while the clock stands still, so here the level interval
    // alone opens the place.
    for (int i = 0; i < 3; ++i) hub->IncreaseCompletedLevelCount();
    EXPECT_TRUE(hub->CanAutoShowOffer()); // either interval will do
    // The other way round: no levels are counted, but 600 seconds make up the ten minutes of
    // _intervalTime.
    hub->ResetCompletedLevelCount();
    now = now.AddSeconds(600);
    EXPECT_TRUE(hub->CanAutoShowOffer());
}

// The game has one of that name as well.
TEST(InfinityOffer, OfAuthorsIsReadFromItsFiles) {
    PlayerFolder folder;
    GameRun game(folder);
    // Compares addresses of type descriptions, since the name alone could not tell the two types
    // apart.
    EXPECT_EQ(TypeRegistry::Instance().Find("InfinityOffer"), &TypeOf<Authoring::InfinityOffer>());
}

TEST(OffersRepository, OffersOfVideosKeepToTheirDay) {
    PlayerFolder folder;
    GameRun game(folder);
    DateTime now = DateTime::Parse("2026-12-22T12:00");
    AtExit clock([] { DateTime::SetClock({}); });
    DateTime::SetClock([&] { return now.ToUtc().ticks; });

    auto settings = MakeShared<AdsOfferSettings>();
    settings->_useDayLimit = true;
    auto record = MakeShared<SerializableAdsOfferInfo>();
    // Moves the clock, builds a new info on the same record, reads the count and adds one showing.
    // The info is gone after each call, so the count lives on just through Serialize; the reset
    // must come before the reading, or an old day's count would be returned.
    auto countAfter = [&](double hours) {
        now = now.AddSeconds(hours * 3600);
        AdsOfferInfo info(settings, record); // as after a restart
        info.TryResetConditions();
        int count = info.ShownCount();
        info.IncreaseShownCount();
        info.Serialize();
        return count;
    };
    // The calls fall at hours 0, 2, 25 and 26. Hour 25 is 23 hours after the latest showing but
    // more than a day after the first, so the 0 there proves that the day runs from the first
    // showing and not from midnight or the latest one.
    EXPECT_EQ(countAfter(0), 0);
    EXPECT_EQ(countAfter(2), 1);
    EXPECT_EQ(countAfter(23), 0); // a day after the first of them
    EXPECT_EQ(countAfter(1), 1);

    auto button = MakeShared<OneButtonOfferSettings>();
    // Switched on, with two showings a day: counts 0 and 1 are free, 2 is capped.
    button->_dailyCapCondition = {true, 2};
    OneButtonOfferInfo offer(MakeShared<SerializableOneButtonOfferInfo>(), button);
    for (bool isCapped : {false, false, true}) {
        EXPECT_EQ(offer.IsDailyCapActive(), isCapped);
        offer.SetShowTime();
        offer.IncreaseShowCount();
    }
    // A day later the cap no longer holds, even before the count itself has been cleared.
    now = now.AddDays(1);
    EXPECT_FALSE(offer.IsDailyCapActive());
    offer.CanShow(); // clears the series that is over
    EXPECT_EQ(offer.ShowCount(), 0);
}
