/*
 * Receives the game's analytics events and hands them to the accounts, as entries when things have
 * changed and as plain events otherwise. The newest entry is held back in _latest, because further
 * events may belong to the same change. It goes out when an unrelated event arrives or on Close.
 * Begin drops what is held and starts each account anew.
 */
#include "walk/ledger/Ledger.h"

#include "services/analytics/EventData.h"
#include "walk/ledger/BalanceAccount.h"
#include "walk/ledger/BarAccount.h"
#include "walk/ledger/ChestAccount.h"
#include "walk/ledger/GiftAccount.h"
#include "walk/ledger/LevelAccount.h"
#include "walk/ledger/PurchaseAccount.h"
#include "walk/ledger/TaskAccount.h"

Ledger::Ledger() {
    _accounts.push_back(std::make_unique<BalanceAccount>());
    _accounts.push_back(std::make_unique<BarAccount>());
    _accounts.push_back(std::make_unique<LevelAccount>());
    _accounts.push_back(std::make_unique<TaskAccount>());
    _accounts.push_back(std::make_unique<ChestAccount>());
    _accounts.push_back(std::make_unique<GiftAccount>());
    _accounts.push_back(std::make_unique<PurchaseAccount>());
}

void Ledger::SendEvent(const Quillmere::EventData& event) {
    Entry entry = Entry::Of(event);
    // Entering first lets accounts know of a payment before they hear the event that followed it;
    // LevelAccount relies on that order.
    if (entry.things.empty() || !entry.BelongsTo(_latest)) Enter();
    if (entry.things.empty()) {
        for (const auto& account : _accounts) account->Hear(event);
        return;
    }
    // If the held entry has just gone out, this adds nothing; otherwise coins and boosters of one
    // package become a single entry.
    entry.things.Add(_latest.things);
    _latest = entry;
}

void Ledger::Enter() {
    Entry entry = std::exchange(_latest, {});
    if (entry.things.empty()) return;
    for (const auto& account : _accounts) account->Enter(entry);
}

void Ledger::Begin() {
    _latest = {};
    for (const auto& account : _accounts) account->Begin();
}

void Ledger::Close() {
    // Without this the held change would be missing from the sums that the accounts now compare.
    Enter();
    for (const auto& account : _accounts) account->Close();
}

std::vector<std::string> Ledger::TakeFaults() {
    std::vector<std::string> all;
    for (const auto& account : _accounts)
        for (auto& fault : account->TakeFaults()) all.push_back(std::move(fault));
    return all;
}
