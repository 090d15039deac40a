/*
 * Simulates what a player owns as he goes through the levels, using the game's own configuration
 * but none of its screens. The constructor fills the starting balances and lays out all tasks in
 * one list, the house first and then the story. Play then runs one level: the day's gifts if a day
 * begins, the winnings, event items, tasks paid with tickets, and last the boosters. Rewards come
 * in through Take and OpenChest and prices go out through Spend, so everything meets in `_owned`.
 * A game must be running, since the configuration and the player's data are taken from it.
 */
#include "economy/Purse.h"

#include "core/data/Data.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "daily/DailyLevelsConfig.h"
#include "economy/QMEnumConvertor.h"
#include "economy/chests/ChestDataHandler.h"
#include "economy/chests/ChestReward.h"
#include "economy/chests/ChestsConfig.h"
#include "economy/dailybonus/DailyRewardConfig.h"
#include "engine/platform/Random.h"
#include "events/CoreEventsConfig.h"
#include "level/BoostersConfig.h"
#include "level/ExtraWordsConfig.h"
#include "level/MainConfig.h"
#include "renovation/HouseBalance.h"
#include "renovation/RenovationBalanceConfig.h"
#include "story/configs/EpisodesConfig.h"
#include "story/configs/StoryLevel.h"
#include "story/configs/StoryLevelInfo.h"

using namespace Quillmere;
using enum RewardTypeEnum;

Purse::Purse(const Habits& habits)
    : _habits(habits), _configs(&RepositoryBase::ConfigRepository()), _balance(_configs->Balance) {
    _owned = {{Money, _balance->DefaultMoney}, {Diamond, _balance->DefaultDiamond}};
    // One fewer than the default, but not below zero: 3 become 2, and 0 stay 0.
    for (const auto& booster : _configs->Boosters->boosterInfo) // its lesson takes one
        _owned[QMEnumConvertor::BoosterTypeToRewardType(booster->BoosterType)] =
            std::max(booster->BoosterDefaultValue - 1, 0);
    // Has to come first: it assigns the list anew, and the chapters are appended to it.
    PlanHouse();
    for (int episode = 0; episode <= _configs->Episodes()->EpisodesCount(); ++episode) {
        for (const auto& chapter : _configs->Episodes()->GetEpisode(episode)->chaptersInfo)
            PlanChapter(episode, *chapter);
        // The episode's box hangs on its last task, so it is paid together with the last chapter's
        // own reward.
        if (episode > 0)
            _tasks.back().gifts.push_back(_balance->GetEpisodeBalance(episode)->EpisodeRewardBox());
    }
}

void Purse::PlanHouse() {
    auto house = _configs->RenovationBalance->GetHouseBalance(0);
    auto chest = MakeShared<RewardBox>(house->CleanRewardSettings()->ChestType());
    _tasks = {{house->CleanCost()->rewardValue, {chest}}};
    // Cleaning stands for the first renovation level, so item 0 brings the reward of level 2, item
    // 1 that of level 3.
    for (int i = 0; i < house->HouseLevelsCount(); ++i)
        _tasks.push_back({house->GetBuildItemBalance(i)->CostInfo()->rewardValue,
                          {house->AdditionalRewardSettings()->GetRewardByRenovationLevel(i + 2)}});
    _tasks.back().gifts.push_back(house->NewHouseReward());
}

void Purse::PlanChapter(int episode, const ChaptersInformation& chapter) {
    auto balance = _balance->GetEpisodeBalance(episode)->GetChapterReward(chapter.ChapterId);
    // Counts tasks from 1 through the whole chapter, not within a group: after a group of three,
    // the next group's first task is number 4. Gifts are matched by this number, so talks must not
    // raise it.
    int number = 0;
    for (int i = 0; i < chapter.StoryObjectsCount(); ++i) {
        auto group = chapter.GetCurrentStoryLevel(episode, i, false);
        if (group->IsExceptionLevel) continue; // only a talk
        for (const auto& task : group->storyLevel) {
            _tasks.push_back({task->Cost, {}});
            ++number;
            for (const auto& gift : balance->additionalRewards)
                if (gift->taskIndex == number) _tasks.back().gifts.push_back(gift->GetRewardBox());
        }
    }
    _tasks.back().gifts.push_back(balance->RewardBox());
}

void Purse::Play(int level) {
    DataController::Instance()->GetGameData()->CurrentLevel = level; // which conditions ask for
    // Days begin at levels 1, 5, 9 and so on.
    if (level % LevelsADay == 1) BeginDay(level);
    Win(level);
    if (_habits.playsAll && _configs->CoreEvents->IsAchievementActivateConditions()) CollectItems();
    // Tasks are done strictly in order, and the first one he can't pay ends the loop. The bounds
    // are tested before Spend because Spend already takes the tickets. Tickets among the gifts
    // count for the very next task.
    for (; _task < _tasks.size() && Spend(Tickets, _tasks[_task].price); ++_task)
        for (const auto& gift : _tasks[_task].gifts) Take(gift);
    if (level >= _configs->Boosters->GetBoosterInfo(BoosterType::Letter)->TutorialShowLevel) UseBoosters();
}

int Purse::Boosters() const { return Count(BoosterLamp) + Count(BoosterHammer) + Count(BoosterFirework); }

void Purse::Take(const Shared<RewardBox>& box) {
    // A task's gift may be absent, which simply gives nothing.
    if (!box) return;
    if (box->IsUseChestReward()) return OpenChest(box->GetChestType());
    for (const auto& reward : box->GetRewardList()) _owned[reward->rewardType] += reward->rewardValue;
}

void Purse::OpenChest(ChestType size) {
    // A player of the story alone leaves his chests closed, so their content never reaches him.
    if (!_habits.playsAll) return;
    for (const auto& item : ChestReward().GetReward(size)) _owned[item->Type] += item->RewardValue;
    // The first ones are no matter of chance.
    DataController::Instance()->ChestDataHandler().OpenedChest(size);
}

bool Purse::Spend(RewardTypeEnum kind, int price) {
    // An amount equal to the price is enough, and a refusal takes nothing, so no balance falls
    // below zero here.
    bool canPay = Count(kind) >= price;
    if (canPay) _owned[kind] -= price;
    return canPay;
}

void Purse::BeginDay(int level) {
    ++_day;
    if (level > _balance->gameFeatureInfo->openDailyBonusLevel) {
        // Asked before the counter rises: the eighth gift is day 0 again, but neither the very
        // first nor in the first week.
        Take(_configs->DailyReward->GetDailyReward(_gifts % 7, _gifts == 0, _gifts < 7));
        ++_gifts;
        // After the increment `_gifts` is the number of gifts received, so a bar box for day 3
        // comes with the third. The count runs on, so each box comes once.
        for (const auto& box : _configs->DailyReward->progressbarDatas)
            if (box->dayNumber == _gifts) Take(box->RewardBox());
    }
    if (!_habits.playsAll || !_configs->DailyLevels()->CanPlayDaily(level)) return;
    // One puzzle a day, its five words paid at the price of a word in the current level.
    _owned[Money] += WordsOfPuzzle * _balance->RewardInfo->GetLevelReward(level)->wordRewardValue;
    ++_puzzles;
    for (const auto& box : _configs->DailyLevels()->GetMonthInfo(1)->GetProgressReward())
        if (box.DayPassed() == _puzzles) Take(box.Reward());
}

void Purse::Win(int level) {
    // Levels count from 1, the files from 0.
    auto board = _configs->MainLevels()->GetWordConnectLevelFile(LanguageTypeEnum::English, level - 1);
    for (const auto& word : board->Words()) {
        _owned[Money] += _balance->RewardInfo->GetLevelReward(level)->wordRewardValue;
        // A marked word also brings a diamond for each letter, so one of five letters gives 5.
        if (word->AwardCoins) _owned[Diamond] += word->Length();
    }
    ++_owned[Tickets];
    if (level >= _balance->gameFeatureInfo->openCombo && Random::Float() < _habits.flawless)
        _owned[_balance->RewardInfo->rewardTypeEnum] += _balance->RewardInfo->ComboReward;
    FillJar();
}

void Purse::FillJar() {
    _extraWords += _habits.extraWords;
    // Habits may be fractions, so words add up over levels: at half a word a level, a jar that
    // asks for 10 fills at the twentieth. What exceeds the need is dropped, and the next jar may
    // ask for another number.
    if (_extraWords < _configs->ExtraWords->GetRewardExtraWordsCount(_jars)) return;
    _extraWords = 0;
    ++_jars;
    _owned[_configs->ExtraWords->_currency] += _configs->ExtraWords->gemsReward;
}

// Events follow each other, and each pays from its lists in turn.
void Purse::CollectItems() {
    auto days = [](const DateTime& length) { return SecondsBetween(DateTime(), length) / 86'400; };
    // Three cases follow: before `end` the event runs, from then until the delay is over there is
    // a pause without items, and after that the next event starts with empty progress. The first
    // call has no event yet and starts one at once.
    double end = _eventBegan + days(_configs->CoreEvents->EventTime());
    if (_event < 0 || _day >= end + days(_configs->CoreEvents->DelayReplayTime())) {
        ++_event;
        _eventBegan = _day;
        _stage = 1;
        _items = 0;
    } else if (_day >= end) {
        return;
    }
    int count = static_cast<int>(_configs->CoreEvents->Events().size());
    // The remainder picks the event and the quotient the round. With 3 events, number 7 is event 1
    // in round 2, and the round then chooses the reward pool, starting over when the pools run
    // out.
    const auto& event = _configs->CoreEvents->Events()[static_cast<std::size_t>(_event % count)];
    _items += EventItemsOfLevel;
    // Stages count from 1. Testing the stage first keeps the lookup from going past the last one.
    if (_stage > event->StageCount() || _items < event->GetStageRequiredItemsNumber(_stage)) return;
    // The surplus stays for the next stage: 12 items against a need of 10 leave 2. At most one
    // stage is paid per level.
    _items -= event->GetStageRequiredItemsNumber(_stage);
    Take(event->GetStageReward(_event / count % event->RewardsPoolCount(), _stage));
    ++_stage;
}

void Purse::UseBoosters() {
    auto price = _configs->Chests->GetChestsSettings()->GetChestSettings(ChestType::small)->BuyPrice();
    while (_habits.boosters > 0 && Spend(price->rewardType, price->rewardValue)) OpenChest(ChestType::small);
    int slips = _configs->Boosters->GetBoosterAdsSettings(BoosterType::Letter)->_mistakesCount;
    // Whole divisions: with 6 slips and a video after every 3 he gets 4 boosters, with 2 slips
    // none. Set anew each level, so unused ones don't add up.
    _videos = _habits.slips / slips * 2; // after so many a lamp and a hammer come for a video
    // The fraction is carried over: 0.5 a level makes one wish every second level.
    for (_wishes += _habits.boosters; _wishes >= 1; --_wishes) UseBooster();
}

// His own, else one for a video, else a new one; else any that he has.
void Purse::UseBooster() {
    // Repeats are weights: the lamp fills three of the five places.
    static const std::vector kinds{BoosterLamp, BoosterLamp, BoosterLamp, BoosterHammer, BoosterFirework};
    ++_wished;
    auto kind = Random::OneOf(kinds);
    if (Spend(kind, 1) || (kind != BoosterFirework && _videos-- > 0)) return;
    auto type = QMEnumConvertor::RewardTypeToBoosterType(kind);
    if (Spend(Diamond, _configs->Boosters->GetBoosterCostInfo(type)->front().BoosterCost)) return;
    // Spend acts as the test here and takes the booster it finds; none_of stops at that one, so a
    // single booster is used. The wish goes unhelped when all fail.
    if (std::ranges::none_of(kinds, [this](auto other) { return Spend(other, 1); })) ++_unhelped;
}
