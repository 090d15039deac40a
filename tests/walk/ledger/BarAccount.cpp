/*
 * Holds the panel texts for money, diamonds and tickets against the counts in the game data. Each
 * Close takes a reading, and _wrong keeps the first reading of a mismatch, which is told when it
 * has stayed the same for longer than LongestFlight. A screen outside the calm ones drops all
 * waits.
 */
#include "walk/ledger/BarAccount.h"

#include "core/StringParser.h"
#include "core/data/GameData.h"
#include "core/save/DataController.h"
#include "engine/async/Clock.h"
#include "engine/program/Driver.h"
#include "engine/ui/Text.h"

#include <set>

using namespace Quillmere;

void BarAccount::Close() {
    // Nowhere there does a reward wait for the player to go on.
    static const std::set<std::string> calm{"MainScreen", "GameScreen", "RoomScreen"};
    if (!calm.contains(Engine::Driver::GameHooks().screen())) return _wrong.clear();
    const auto& game = *DataController::Instance()->GetGameData();
    for (auto [panel, count] : {std::pair{"Money", game.CurrentMoney},
                                {"Diamonds", game.CurrentDiamond},
                                {"Tickets", game.CurrentTickets}}) {
        auto shown = Engine::FindShown(std::string("Panels/") + panel);
        Reading now{shown ? shown->GetDown<Text>()->text : "", StringParser::GetMoneyStringFormat(count),
                    Engine::Clock::RealTime()};
        auto& before = _wrong[panel];
        bool isTrue = !shown || now.shown == now.owned;
        // A mismatch first read at 100 s is told at the first Close after 112 s, unless a text
        // changes before that.
        if (isTrue || now.shown != before.shown || now.owned != before.owned)
            before = isTrue ? Reading{} : now;
        else if (now.since - before.since > LongestFlight) {
            Complain(fmt::format("{} shows {} instead of {}", panel, now.shown, now.owned));
            // A start this far ahead keeps the difference below 0 until a text changes or comes
            // right.
            before.since = 1e9; // once
        }
    }
}
