/*
 * Keeps a running number of chests from the events and compares it on Close with those the save
 * counts as opened or held. Close also notes the rewards that the chest handler lists. The next
 * entry from "Chest" must match them, so a Close has to come before the payment.
 */
#include "walk/ledger/ChestAccount.h"

#include "core/save/DataController.h"
#include "economy/chests/ChestDataHandler.h"
#include "services/analytics/EventData.h"

#include <fmt/format.h>

using namespace Quillmere;

static const ChestDataHandler& Chests() { return DataController::Instance()->ChestDataHandler(); }

int ChestAccount::Count() {
    int opened = 0;
    for (auto type : {ChestType::small, ChestType::middle}) opened += Chests().GetOpenChestCount(type);
    return opened + Chests().GetAmountPlayerChest();
}

void ChestAccount::Enter(const Entry& entry) {
    if (entry.source == "Chest") Expect("Chest", entry.things, _shown);
}

void ChestAccount::Hear(const EventData& event) {
    if (event.EventName() == Events::ChestReceived) _chests += event.GetInt(Parameters::Amount);
}

void ChestAccount::Close() {
    if (int now = Count(); now != _chests) {
        Complain(fmt::format("There are {} chests instead of {}", now, _chests));
        // Going on from the real count tells of one difference only once.
        _chests = now;
    }
    _shown = {};
    for (const auto& item : Chests().GetRewardItem()) _shown.Add({{{item->Type, item->RewardValue}}});
}
