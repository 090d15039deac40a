#include "walk/ledger/GiftAccount.h"

#include "core/configs/BalanceConfig.h"
#include "core/data/Data.h"
#include "core/data/EventRecords.h"
#include "core/data/GameData.h"
#include "core/data/RenovationData.h"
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
#include "services/analytics/EventData.h"
#include "services/outside/AdMediation.h"
#include "shop/OffersConfig.h"
#include "story/MainStory.h"
#include "story/StoryRewards.h"
#include "walk/Possessions.h"

#include <fmt/format.h>

using namespace Quillmere;

static const ConfigRepository& Configs() { return RepositoryBase::ConfigRepository(); }
static DataController& Save() { return *DataController::Instance(); }

static std::string PlaceInStory() {
    auto story = MainStory::Instance();
    return fmt::format("{}.{}", story->currentEpisode, story->currentChapter);
}

void GiftAccount::Begin() {
    // What was paid with a task that is still to do was not saved.
    std::erase_if(_given, [now = Possessions::Now().story](const auto& one) { return one.second > now; });
    // A clock that was ahead has brought a gift of a day that comes again.
    if (DateTime::Now().ticks < _now)
        std::erase_if(_given, [](const auto& one) { return one.first.starts_with("day"); });
    for (const auto& gift : Marked()) _given.emplace(gift.occasion, Possessions::Now().story);
    _videos = _videosPaid = 0;
    Engine::Part<AdMediation>().Noticed.Add(Callback<AdNotice, std::string>::Free(
        [this](AdNotice notice, const std::string&) { _videos += notice == AdNotice::RewardedEnded; }));
    Close();
}

// What the save has as given.
GiftAccount::Gifts GiftAccount::Marked() {
    Gifts gifts = OfCalendar();
    auto run = RepositoryBase::CoreRepository().CoreEventData->ActiveEvent();
    for (const auto& more : {BetweenTasks(), OfHouses(), run ? OfLiveEvent() : Gifts()})
        gifts.insert(gifts.end(), more.begin(), more.end());
    std::erase_if(gifts, [](const Gift& gift) { return !gift.box || Things::In(*gift.box).empty(); });
    return gifts;
}

void GiftAccount::Hear(const EventData& event) {
    _isTaskDone |= event.EventName() == Events::StoryTaskCompleted;
}

void GiftAccount::Close() {
    std::string place = PlaceInStory();
    if (std::exchange(_isTaskDone, false) && place != _place && !_given.contains("chapter before " + place))
        Complain("Never paid: chapter before " + place);
    _place = place;
    for (const auto& gift : Marked())
        if (_given.emplace(gift.occasion, Possessions::Now().story).second)
            Complain("Never paid: " + gift.occasion + Things::In(*gift.box).Tell());
    auto bonus = Save().GetDailyBonusData();
    _ofDay = Configs().DailyReward->GetDailyReward(bonus->DailyBonusIndex, bonus->IsFirstDailyBonus,
                                                   bonus->IsFirstDailyBonusWeek);
    _now = DateTime::Now().ticks;
}

GiftAccount::Gifts GiftAccount::OfDay() const {
    auto bonus = Save().GetDailyBonusData();
    Gifts gifts{{"day before " + bonus->NextDailyBonusTime, _ofDay}};
    for (const auto& box : Configs().DailyReward->progressbarDatas)
        if (box->dayNumber == bonus->ProgressbarDayIndex)
            gifts.push_back({fmt::format("day {} before {}", box->dayNumber, bonus->NextDailyBonusTime),
                             box->RewardBox()});
    return gifts;
}

GiftAccount::Gifts GiftAccount::OfCalendar() {
    Gifts gifts;
    for (const auto& month : Save().GetCalendarData()->Monthes())
        for (int index : month->rewardsCollected)
            gifts.push_back({fmt::format("{} of {}-{}", index, month->year, month->month),
                             CalendarMonth(DateTime::Of(month->year, month->month, 1)).Reward(index)});
    return gifts;
}

GiftAccount::Gifts GiftAccount::BetweenTasks() {
    auto story = MainStory::Instance();
    auto episode = Configs().Balance->GetEpisodeBalance(story->currentEpisode);
    auto chapter = episode ? episode->GetChapterReward(story->currentChapter) : Shared<ChapterBalance>();
    Gifts gifts;
    if (!chapter) return gifts;
    for (int done : Save().GetGameData()->GivedStoryAdditionalRewardList)
        for (const auto& one : chapter->additionalRewards)
            if (one->taskIndex == done)
                gifts.push_back(
                    {fmt::format("{} of {}.{}", done, story->currentEpisode, story->currentChapter),
                     one->GetRewardBox()});
    return gifts;
}

GiftAccount::Gifts GiftAccount::OfChapter() {
    return {{"chapter before " + PlaceInStory(), StoryRewards::OfChapter()}};
}

GiftAccount::Gifts GiftAccount::OfEpisode() {
    return {{"episode before " + PlaceInStory(), StoryRewards::OfEpisode()}};
}

GiftAccount::Gifts GiftAccount::OfHouses() {
    Gifts gifts;
    for (int number = 0; const auto& home : Save().GetRenovationData()->HomesData) {
        auto balance = Configs().RenovationBalance->GetHouseBalance(number++);
        const auto& onTheWay = balance->AdditionalRewardSettings();
        for (int i = 0; i <= home->RewardIndex; ++i)
            gifts.push_back({fmt::format("{} of house {}", i, number), i < onTheWay->RewardsCount()
                                                                           ? onTheWay->GetRewardByIndex(i)
                                                                           : balance->NewHouseReward()});
    }
    return gifts;
}

GiftAccount::Gifts GiftAccount::OfLiveEvent() {
    auto& events = *RepositoryBase::CoreRepository().CoreEventData;
    auto run = events.ActiveEvent();
    auto event = Configs().CoreEvents->GetEventById(run->Id());
    Gifts gifts;
    for (int stage = 1; stage <= run->ReceivedRewardIndex(); ++stage)
        gifts.push_back(
            {fmt::format("stage {} of {} {}", stage, run->Id(), run->StartedDate().ticks),
             event->GetStageReward(events.GetGeneralEventData(run->Id())->RewardPoolIndex, stage)});
    return gifts;
}

GiftAccount::Gifts GiftAccount::OfChain() {
    const auto& chain = Configs().Offers->_infinityOffer->turn;
    auto offers = Save().GetOffersData();
    int taken = offers->infinityOfferIndex;
    const auto& pack = *chain[static_cast<std::size_t>(taken - 1) % chain.size()]; // which begins anew
    Gifts gifts;
    for (bool isPayer : {false, true})
        gifts.push_back(
            {fmt::format("{} of the chain until {}", taken, offers->timeToLockOffer),
             MakeShared<RewardBox>(*pack.GetPurchaseInfo(isPayer)._purchaseInfo->purchaseReward)});
    return gifts;
}

GiftAccount::Gifts GiftAccount::ForReturning() {
    int index = Save().GetGameData()->WelcomeBackBonusData->CurrentBonusIndex;
    auto bonus =
        Configs().Balance->welcomeBackBonus->GetCurrentWelcomeBackBonus(index, Save().getUserData()->payer);
    return {{fmt::format("day {} of a return", DateTime::Today().ticks), bonus.reward}};
}

GiftAccount::Gifts GiftAccount::ForVideos() const {
    const auto& offers = *Configs().Offers;
    const auto& buttons = *offers._oneButtonOfferSettingsContainer;
    Gifts gifts;
    if (_videosPaid >= _videos) return gifts;
    auto add = [&](RewardTypeEnum type, int count) {
        gifts.push_back({fmt::format("for video {}", gifts.size()),
                         MakeShared<RewardBox>(MakeShared<RewardItemInfo>(type, count))});
    };
    for (const auto& one : {buttons._hubMoneyOfferSettings, buttons._gameDiamondsOfferSettings})
        add(one->_rewardType, one->_count);
    add(buttons._gameBoosterOfferSettings->_rewardType, 1);
    for (const auto& one : offers._boosterAdsOffersSettings) add(one->_rewardType, one->_rewardCount);
    add(offers._dimondsAdsOfferSettings->_rewardType, offers._dimondsAdsOfferSettings->_rewardCount);
    return gifts;
}

GiftAccount::Gifts GiftAccount::GiftsOf(const std::string& source) const {
    if (source == "daily_bonus") return OfDay();
    if (source == "calendar") return OfCalendar();
    if (source == "story_task") return BetweenTasks();
    if (source == "chapter_complete") return OfChapter();
    if (source == "episode_complete") return OfEpisode();
    if (source == "renovation_additional_reward" || source == "home_complete") return OfHouses();
    if (source == "rate_us") return {{"for a vote", Configs().Balance->rateUsReward->GetRewardBox()}};
    if (source == "infinity_offer") return OfChain();
    if (source == "welcome_back_bonus") return ForReturning();
    if (source == "ads" || source == "one_button_offer") return ForVideos();
    auto run = RepositoryBase::CoreRepository().CoreEventData->ActiveEvent();
    if (run && source == run->Id()) return OfLiveEvent();
    return {};
}

bool GiftAccount::Take(const Gift& gift, const Things& things) {
    Things promised = Things::In(*gift.box), doubled = promised;
    doubled.Add(promised);
    if (things != promised && things != doubled) return false;
    bool isNew = _given.emplace(gift.occasion, Possessions::Now().story).second;
    if (isNew && things == promised) return true;
    if (_videosPaid >= _videos) return false;
    ++_videosPaid;
    return true;
}

void GiftAccount::Enter(const Entry& entry) {
    static const std::set<std::string> others{"level",
                                              "level_completed",
                                              "combo_words",
                                              "daily_level",
                                              "extra_word_reward",
                                              "max_score", // of levels
                                              "Chest",
                                              "dimonds_shop",
                                              "buy_booster_item",
                                              "story_level_aborting",
                                              "renovation_level_aborting",
                                              "tutorial"};
    if (entry.type != "earned" || others.contains(entry.source)) return;
    Gifts gifts = GiftsOf(entry.source);
    if (std::ranges::none_of(gifts, [&](const Gift& gift) { return Take(gift, entry.things); }))
        Complain("Nothing promises that now: " + entry.Tell());
}
