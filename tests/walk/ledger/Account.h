#pragma once

#include "walk/ledger/Entry.h"

#include <fmt/format.h>

#include <utility>
#include <vector>

// A part of the ledger: holds what was paid against what the configuration promises.
class Account {
public:
    virtual ~Account() = default;
    virtual void Begin() {} // the game has just started
    virtual void Enter(const Entry&) {}
    virtual void Hear(const Quillmere::EventData&) {} // of whatever else happened
    virtual void Close() {}                           // after each deed of the player
    std::vector<std::string> TakeFaults() { return std::exchange(_faults, {}); }

protected:
    void Complain(std::string what) { _faults.push_back(std::move(what)); }
    void Expect(const std::string& what, const Things& paid, const Things& promised) {
        if (paid != promised) Complain(what + ":" + paid.Tell() + " instead of" + promised.Tell());
    }

    void Expect(const std::string& what, int paid, int promised) {
        if (paid != promised) Complain(fmt::format("{}: {} instead of {}", what, paid, promised));
    }

private:
    std::vector<std::string> _faults;
};
