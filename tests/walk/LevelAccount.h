#pragma once

#include "core/data/GameEnums.h"
#include "services/analytics/IAnalytics.h"

#include <map>
#include <set>
#include <string>
#include <vector>

// What levels have paid in all their plays, held against what the levels and the settings promise.
class LevelAccount : public Quillmere::IAnalytics {
public:
    void SendEvent(const Quillmere::EventData& event) override;
    std::vector<std::string> TakeFaults() { return std::exchange(_faults, {}); }

private:
    using Sums = std::map<std::string, int>; // by what it was paid for

    void Expect(const std::string& what, int paid, int promised);
    void CheckJar();
    void CheckWords();      // when the level is won
    void CheckLastLevels(); // when the next one begins

    std::map<int, Sums> _levels;                                        // by number
    std::map<std::pair<int, Quillmere::LanguageTypeEnum>, Sums> _words; // each language has words of its own
    std::map<Quillmere::LanguageTypeEnum, std::set<std::string>> _extraWords;
    std::map<Quillmere::LanguageTypeEnum, int> _jars;
    std::set<int> _withCombo;
    std::vector<std::string> _faults;
};
