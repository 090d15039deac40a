#pragma once

#include "walk/ledger/Account.h"

// What the bar at the top shows is what the player has, once all rewards have landed.
class BarAccount : public Account {
public:
    void Begin() override { _wrong.clear(); }
    void Close() override;

private:
    static constexpr double LongestFlight = 12; // seconds

    struct Reading {
        std::string shown, owned;
        double since;
    };
    std::map<std::string, Reading> _wrong; // by panel
};
