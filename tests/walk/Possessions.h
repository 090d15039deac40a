#pragma once

#include <string>

// What belongs to a player, and how far he has come, as a save written now would tell it.
struct Possessions {
    int level, coins, diamonds, tickets;
    int story, built; // grow with each task that is done

    static Possessions Now();
    bool operator==(const Possessions&) const = default;
    std::string Tell() const;
};
