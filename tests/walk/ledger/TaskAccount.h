#pragma once

#include "walk/ledger/Account.h"

// What was paid for tasks of the story and work in rooms is the price of what was done. The price of a task
// that waits to be confirmed is held.
class TaskAccount : public Account {
public:
    void Begin() override;
    void Enter(const Entry& entry) override;
    void Hear(const Quillmere::EventData& event) override;
    void Close() override;

private:
    Things Costs() const;
    static Things CostOfVillage(); // of all that stands there
    static Things Held();

    Things _paid, _costs, _village;
};
