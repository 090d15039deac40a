#pragma once

#include "walk/ledger/Account.h"

// Whatever comes or goes is told of, and what is told has come or gone.
class BalanceAccount : public Account {
public:
    void Begin() override { _balance = Now(); }
    void Enter(const Entry& entry) override { _balance.Add(entry.things); }
    void Close() override;

private:
    static Things Now();

    Things _balance;
};
