/*
 * Takes a snapshot of the player's balances and progress from the save data, in plain numbers that
 * can be compared and printed.
 */
#include "walk/Possessions.h"

#include "core/data/Data.h"
#include "core/data/GameData.h"
#include "core/data/RenovationData.h"
#include "core/data/StoryData.h"
#include "core/save/DataController.h"
#include "core/save/HeldPrice.h"
#include "engine/base/App.h"

#include <fmt/format.h>

using namespace Quillmere;

static int Built(const RenovationData& village) {
    int built = 0;
    for (const auto& home : village.HomesData) {
        // A finished home counts one more than its items, and each cleaned room adds one.
        built += home->GetCompletedRoomItemsCount() + home->IsComplete;
        for (const auto& room : home->Rooms) built += room->RoomWasClean;
    }
    return built;
}

Possessions Possessions::Now() {
    auto data = DataController::Instance();
    auto game = data->GetGameData();
    // Lives until the result is built, so the balances below are read while it stands.
    HeldPrice::Returned whole(Engine::Part<HeldPrice>(), *game);
    const auto& story = *data->GetStoryData()->StoryCompletedData;
    // The story becomes one number: episode 1, chapter 3, group 0 and two tasks give 1302. It
    // grows in step with the story as long as chapter, group and task count stay below ten.
    return {.level = game->CurrentLevel,
            .coins = game->CurrentMoney,
            .diamonds = game->CurrentDiamond,
            .tickets = game->CurrentTickets,
            .story = ((story.EpisodeNumber * 10 + story.ChapterNumber) * 10 + story.GroupNumber) * 10 +
                     static_cast<int>(story.TaskNumbers.size()),
            .built = Built(*data->GetRenovationData())};
}

std::string Possessions::Tell() const {
    return fmt::format("level {}, {} coins, {} diamonds, {} tickets, story {}, {} built", level, coins,
                       diamonds, tickets, story, built);
}
