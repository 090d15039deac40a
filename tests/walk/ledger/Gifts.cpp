/*
 * Lists the gifts that the configuration holds for what the save says was reached. GiftsOf answers
 * for one analytics source, when a payment has to be explained, and MarkedGifts gathers those the
 * save has as given, whether paid or not. Each gift pairs a box with an occasion, a text that
 * GiftAccount uses as its key. An occasion must therefore stay the same from call to call and
 * differ wherever a gift may rightly come again, which is why it carries dates, places or
 * iteration numbers.
 */
#include "walk/ledger/Gifts.h"

#include "core/configs/BalanceConfig.h"
#include "core/data/Data.h"
#include "core/data/EventRecords.h"
#include "core/data/GameData.h"
#include "core/data/RenovationData.h"
#include "core/data/UserData.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/CoreRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "daily/calendar/CalendarMonth.h"
#include "economy/dailybonus/DailyRewardConfig.h"
#include "economy/welcomeback/WelcomeBackBonusSettings.h"
#include "events/CoreEventsData.h"
#include "events/GeneralEventData.h"
#include "renovation/HouseBalance.h"
#include "renovation/RenovationBalanceConfig.h"
#include "shop/OffersConfig.h"
#include "story/MainStory.h"
#include "story/StoryRewards.h"
#include "walk/ledger/Entry.h"

#include <fmt/format.h>

#include <algorithm>

using namespace Quillmere;

static const ConfigRepository& Configs() { return RepositoryBase::ConfigRepository(); }
static DataController& Save() { return *DataController::Instance(); }

// Episode 2 and chapter 4 give "2.4". The text is compared and used in keys, but not ordered.
std::string PlaceInStory() {
    auto story = MainStory::Instance();
    return fmt::format("{}.{}", story->currentEpisode, story->currentChapter);
}

static Gifts OnTheWayOfDays() {
    auto bonus = Save().GetDailyBonusData();
    Gifts gifts;
    // The time of the next bonus is part of the key, so the same day of the bar counts as a new
    // gift once that time has moved.
    for (const auto& box : Configs().DailyReward->progressbarDatas)
        if (box->dayNumber == bonus->ProgressbarDayIndex)
            gifts.push_back({fmt::format("day {} before {}", box->dayNumber, bonus->NextDailyBonusTime),
                             box->RewardBox()});
    return gifts;
}

static Gifts OfCalendar() {
    Gifts gifts;
    // The save holds only the indices collected; the box is worked out anew from a month built on
    // its first day.
    for (const auto& month : Save().GetCalendarData()->Monthes())
        for (int index : month->rewardsCollected)
            gifts.push_back({fmt::format("{} of {}-{}", index, month->year, month->month),
                             CalendarMonth(DateTime::Of(month->year, month->month, 1)).Reward(index)});
    return gifts;
}

static Gifts BetweenTasks() {
    auto story = MainStory::Instance();
    auto episode = Configs().Balance->GetEpisodeBalance(story->currentEpisode);
    // An episode or chapter without a balance leaves this null, and then there are no gifts rather
    // than a failure.
    auto chapter = episode ? episode->GetChapterReward(story->currentChapter) : Shared<ChapterBalance>();
    Gifts gifts;
    if (!chapter) return gifts;
    // The save lists the tasks whose extra reward was given, and the chapter's reward with the
    // same taskIndex supplies the box.
    for (int done : Save().GetGameData()->GivedStoryAdditionalRewardList)
        for (const auto& one : chapter->additionalRewards)
            if (one->taskIndex == done)
                gifts.push_back(
                    {fmt::format("{} of {}.{}", done, story->currentEpisode, story->currentChapter),
                     one->GetRewardBox()});
    return gifts;
}

// The place is the one at the time of asking, so a payment is matched by where the story stands
// when the entry arrives.
static Gifts OfChapter() { return {{"chapter before " + PlaceInStory(), StoryRewards::OfChapter()}}; }

static Gifts OfEpisode() { return {{"episode before " + PlaceInStory(), StoryRewards::OfEpisode()}}; }

static Gifts OfHouses() {
    Gifts gifts;
    bool endsWithChest = Save().getUserData()->oldUser;
    for (int number = 0; const auto& home : Save().GetRenovationData()->HomesData) {
        // The balance is asked with a number from 0, while the occasions below use it after the
        // increment: the first house is "house 1".
        auto balance = Configs().RenovationBalance->GetHouseBalance(number++);
        // An unfinished house counts one reward more than its index: index 2 gives rewards 0, 1
        // and 2, but only 0 and 1 when the house is complete.
        int onTheWay = home->RewardIndex + !home->IsComplete;
        for (int i = 0; i < onTheWay; ++i)
            gifts.push_back({fmt::format("{} of house {}", i, number),
                             balance->AdditionalRewardSettings()->GetRewardByIndex(i)});
        // A save marked oldUser gets no gift for the end of a house here.
        if (home->IsComplete && !endsWithChest)
            gifts.push_back({fmt::format("end of house {}", number), balance->NewHouseReward()});
    }
    return gifts;
}

// Needs an active event, which both callers check first. The start time in the occasion keeps a
// second run of the same event apart from the first.
static Gifts OfLiveEvent() {
    auto& events = *RepositoryBase::CoreRepository().CoreEventData;
    auto run = events.ActiveEvent();
    auto event = Configs().CoreEvents->GetEventById(run->Id());
    Gifts gifts;
    // Stages count from 1 and the last received one is included, so an index of 3 gives stages 1,
    // 2 and 3, and 0 gives none.
    for (int stage = 1; stage <= run->ReceivedRewardIndex(); ++stage)
        gifts.push_back(
            {fmt::format("stage {} of {} {}", stage, run->Id(), run->StartedDate().ticks),
             event->GetStageReward(events.GetGeneralEventData(run->Id())->RewardPoolIndex, stage)});
    return gifts;
}

static Gifts OfChain() {
    const auto& chain = Configs().Offers->_infinityOffer->turn;
    auto offers = Save().GetOffersData();
    Gifts gifts;
    // The last one, and the one before: who taps twice may have taken both by now.
    for (int taken = offers->infinityOfferIndex; taken > std::max(offers->infinityOfferIndex - 2, 0); --taken)
        for (bool isPayer : {false, true}) {
            // Steps count from 1 and go round: in a chain of 10 packs, step 11 is pack 0 again.
            // The chain must not be empty, as its size divides.
            const auto& pack =
                *chain[static_cast<std::size_t>(taken - 1) % chain.size()]; // which begins anew
            // The packs for payers and for others share one occasion, so either may match but only
            // one counts as the first payment.
            gifts.push_back(
                {fmt::format("{} of chain {} until {}", taken, offers->currentIterationIndex,
                             offers->timeToLockOffer),
                 MakeShared<RewardBox>(*pack.GetPurchaseInfo(isPayer)._purchaseInfo->purchaseReward)});
        }
    return gifts;
}

static Gifts ForReturning() {
    int index = Save().GetGameData()->WelcomeBackBonusData->CurrentBonusIndex;
    auto bonus =
        Configs().Balance->welcomeBackBonus->GetCurrentWelcomeBackBonus(index, Save().getUserData()->payer);
    // The key holds only today's date, so a second bonus on the same day is not a new gift.
    return {{fmt::format("day {} of a return", DateTime::Today().ticks), bonus.reward}};
}

static Gifts ForVideos() {
    const auto& offers = *Configs().Offers;
    const auto& buttons = *offers._oneButtonOfferSettingsContainer;
    Gifts gifts;
    auto add = [&](RewardTypeEnum type, int count) {
        // The number only tells the gifts apart in the list; the prefix "video" is what makes
        // GiftAccount::Take ask for a watched video.
        gifts.push_back({fmt::format("video {}", gifts.size()),
                         MakeShared<RewardBox>(MakeShared<RewardItemInfo>(type, count))});
    };
    for (const auto& one : {buttons._hubMoneyOfferSettings, buttons._gameDiamondsOfferSettings})
        add(one->_rewardType, one->_count);
    // This offer is listed with a fixed count of one booster.
    add(buttons._gameBoosterOfferSettings->_rewardType, 1);
    for (const auto& one : offers._boosterAdsOffersSettings) add(one->_rewardType, one->_rewardCount);
    add(offers._dimondsAdsOfferSettings->_rewardType, offers._dimondsAdsOfferSettings->_rewardCount);
    return gifts;
}

// A source without a rule gives an empty list, which GiftAccount::Enter reports as promised by
// nothing. Sources that GiftAccount leaves to others never get this far.
Gifts GiftsOf(const std::string& source) {
    if (source == "daily_bonus") return OnTheWayOfDays();
    if (source == "calendar") return OfCalendar();
    if (source == "story_task") return BetweenTasks();
    if (source == "chapter_complete") return OfChapter();
    if (source == "episode_complete") return OfEpisode();
    if (source == "renovation_additional_reward" || source == "home_complete") return OfHouses();
    if (source == "rate_us") return {{"for a vote", Configs().Balance->rateUsReward->GetRewardBox()}};
    if (source == "infinity_offer") return OfChain();
    if (source == "welcome_back_bonus") return ForReturning();
    if (source == "ads" || source == "one_button_offer" || source == "buy_booster") return ForVideos();
    // A live event pays under its own id, so it can be recognised only while it is active.
    auto run = RepositoryBase::CoreRepository().CoreEventData->ActiveEvent();
    if (run && source == run->Id()) return OfLiveEvent();
    return {};
}

// Gathers only kinds that the save keeps a mark for: calendar, tasks, houses and the live event.
// Since GiftAccount::Close treats each one as owed, a kind listed here must really have been
// given.
Gifts MarkedGifts() {
    Gifts gifts = OfCalendar();
    auto run = RepositoryBase::CoreRepository().CoreEventData->ActiveEvent();
    for (const auto& more : {BetweenTasks(), OfHouses(), run ? OfLiveEvent() : Gifts()})
        gifts.insert(gifts.end(), more.begin(), more.end());
    // Close reads each box and expects a payment for it, so a missing or empty one would fail or
    // be called unpaid.
    std::erase_if(gifts, [](const Gift& gift) { return !gift.box || Things::In(*gift.box).empty(); });
    return gifts;
}
