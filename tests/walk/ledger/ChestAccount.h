#pragma once

#include "walk/ledger/Account.h"

// Each chest that came is held or was opened, and pays what it has shown.
class ChestAccount : public Account {
public:
    void Begin() override { _chests = Count(); }
    void Enter(const Entry& entry) override;
    void Hear(const Quillmere::EventData& event) override;
    void Close() override;

private:
    static int Count(); // of all, also those that were opened

    int _chests = 0;
    Things _shown;
};
