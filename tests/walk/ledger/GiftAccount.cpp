/*
 * Matches every earned entry that has no rules elsewhere with a gift that GiftsOf lists for its
 * source. _given remembers the occasions already paid, so a second payment needs a watched video
 * that has not been used yet. Close looks the other way and complains of gifts that the save marks
 * as given but no entry has paid. It also stores the place in the story and the coming daily box,
 * against which later entries are judged.
 */
#include "walk/ledger/GiftAccount.h"

#include "core/data/Data.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "economy/dailybonus/DailyRewardConfig.h"
#include "engine/data/DateTime.h"
#include "services/analytics/EventData.h"
#include "services/outside/AdMediation.h"
#include "walk/Possessions.h"

#include <algorithm>

using namespace Quillmere;

// Brings _given in line with the save that was just loaded. Occasions noted at a later place in
// the story are forgotten, as they can be earned again, and what the save already marks is added
// so that Close does not call it unpaid. The prefix "day" is shared by the daily and the returning
// gifts in Gifts.cpp, so renaming those occasions would break the step for the clock.
void GiftAccount::Begin() {
    // What was paid with a task that is still to do was not saved.
    std::erase_if(_given, [now = Possessions::Now().story](const auto& one) { return one.second > now; });
    // A clock that was ahead has brought a gift of a day that comes again.
    if (DateTime::Now().ticks < _now)
        std::erase_if(_given, [](const auto& one) { return one.first.starts_with("day"); });
    for (const auto& gift : MarkedGifts()) _given.emplace(gift.occasion, Possessions::Now().story);
    _videos = _videosPaid = 0;
    Engine::Part<AdMediation>().Noticed.Add(Callback<AdNotice, std::string>::Free(
        [this](AdNotice notice, const std::string&) { _videos += notice == AdNotice::RewardedEnded; }));
    // Sets the place, the daily box and the time from which the first entries are judged.
    Close();
}

void GiftAccount::Hear(const EventData& event) {
    _isTaskDone |= event.EventName() == Events::StoryTaskCompleted;
}

void GiftAccount::Close() {
    std::string place = PlaceInStory();
    // The reward is filed under the place reached, not the one left: going from 2.3 to 2.4 needs
    // "chapter before 2.4".
    if (std::exchange(_isTaskDone, false) && place != _place && !_given.contains("chapter before " + place))
        Complain("Never paid: chapter before " + place);
    _place = place;
    // Emplacing succeeds only for a gift that no entry has paid, and it also records it, so each
    // is told once.
    for (const auto& gift : MarkedGifts())
        if (_given.emplace(gift.occasion, Possessions::Now().story).second)
            Complain("Never paid: " + gift.occasion + Things::In(*gift.box).Tell());
    auto bonus = DataController::Instance()->GetDailyBonusData();
    _ofDay = RepositoryBase::ConfigRepository().DailyReward->GetDailyReward(
        bonus->DailyBonusIndex, bonus->IsFirstDailyBonus, bonus->IsFirstDailyBonusWeek);
    _now = DateTime::Now().ticks;
}

// Accepts the things if they are the box once or twice, such as 50 or 100 for a box of 50. The
// first plain payment of an occasion is free; a doubled or repeated one uses up a video.
bool GiftAccount::Take(const Gift& gift, const Things& things) {
    Things promised = Things::In(*gift.box), doubled = promised;
    doubled.Add(promised);
    if (things != promised && things != doubled) return false;
    // Occasions that start with "video" are never recorded, so each of their payments needs a
    // video of its own.
    bool isNew =
        !gift.occasion.starts_with("video") && _given.emplace(gift.occasion, Possessions::Now().story).second;
    if (isNew && things == promised) return true;
    if (_videosPaid >= _videos) return false;
    ++_videosPaid;
    return true;
}

// It may give the first thing of a box again.
bool GiftAccount::TakeForVideo(const Things& things) {
    // Only a single kind that was in the latest gift can come again, and line by line its count
    // must be the same.
    if (_videosPaid >= _videos || things.size() != 1 || !_latest.contains(things.begin()->first))
        return false;
    ++_videosPaid;
    return _latest[things.begin()->first] == things.begin()->second;
}

void GiftAccount::Enter(const Entry& entry) {
    // Levels, trades and lessons have rules of their own.
    constexpr const char* others[] = {"level",
                                      "level_completed",
                                      "combo_words",
                                      "daily_level",
                                      "extra_word_reward",
                                      "max_score",
                                      "Chest",
                                      "dimonds_shop",
                                      "buy_booster_item",
                                      "story_level_aborting",
                                      "renovation_level_aborting",
                                      "tutorial"};
    if (entry.type != "earned" || std::ranges::find(others, entry.source) != std::end(others)) return;
    if (entry.more == "ads" && TakeForVideo(entry.things)) return;
    _latest = entry.things;
    Gifts gifts = GiftsOf(entry.source);
    // GiftsOf gives only the progress bar's boxes for this source; the box of the day itself is
    // the one stored at the last Close.
    if (entry.source == "daily_bonus")
        gifts.push_back(
            {"day before " + DataController::Instance()->GetDailyBonusData()->NextDailyBonusTime, _ofDay});
    std::ranges::reverse(gifts); // an earlier one with the same box comes again only for a video
    // The search stops at the first gift that takes the entry, so one payment settles one
    // occasion.
    if (std::ranges::none_of(gifts, [&](const Gift& gift) { return Take(gift, entry.things); }))
        Complain("Nothing promises that now: " + entry.Tell());
}
