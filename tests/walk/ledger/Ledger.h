#pragma once

#include "services/analytics/IAnalytics.h"
#include "walk/ledger/Account.h"

#include <memory>

// Writes down every change of the player's things that the game tells of, in one account for each kind.
class Ledger : public Quillmere::IAnalytics {
public:
    Ledger();
    void SendEvent(const Quillmere::EventData& event) override;
    void Begin();
    void Close();
    std::vector<std::string> TakeFaults();

private:
    void Enter();

    std::vector<std::unique_ptr<Account>> _accounts;
    Entry _latest; // to which more may belong
};
