#pragma once

#include "walk/ledger/Account.h"

// What is bought for money or diamonds is what the catalogue promises for that price.
class PurchaseAccount : public Account {
public:
    void Begin() override { _sold = 0; }
    void Enter(const Entry& entry) override;
    void Close() override;

private:
    void NoteSales();
    Things Contents(const std::string& productId);

    std::size_t _sold = 0; // that the store has told of in this run
    std::map<std::string, int> _timesBought;
    Things _owed, _inPiggyBank;
    Entry _price; // of what comes next
};
