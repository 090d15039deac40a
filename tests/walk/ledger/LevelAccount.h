#pragma once

#include "core/data/GameEnums.h"
#include "walk/ledger/Account.h"

#include <optional>
#include <set>

// What levels have paid in all their plays, held against what the levels and the settings promise.
class LevelAccount : public Account {
public:
    void Enter(const Entry& entry) override;
    void Hear(const Quillmere::EventData& event) override;
    void Close() override;

private:
    using Sums = std::map<std::string, int>; // by what it was paid for

    void CheckJar();
    void EndLevel(const Quillmere::EventData& event);
    void FillPiggyBank(int level);
    void CheckWords(int level, bool isReplay);
    void CheckLastLevels(); // when the next one begins
    void CheckItems();

    std::map<int, Sums> _levels;                                        // by number
    std::map<std::pair<int, Quillmere::LanguageTypeEnum>, Sums> _words; // each language has words of its own
    std::map<Quillmere::LanguageTypeEnum, std::set<std::string>> _extraWords;
    std::map<Quillmere::LanguageTypeEnum, int> _jars;
    bool _isJarPaid = false;
    std::map<int, int> _items; // of the live event, by level
    std::set<int> _withCombo;
    std::optional<int> _inPiggyBank;
};
