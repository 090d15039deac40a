/*
 * Adds up what levels pay, as told by the game's analytics events, and holds the sums against the
 * level data and the settings. SendEvent sorts the payments into maps, and certain events set off
 * the checks: the reward for extra words, the winning of a level, the start of the next one. The
 * sums outlive a single play, so a payment must be heard before the event that checks it.
 */
#include "walk/LevelAccount.h"

#include "core/GameManager.h"
#include "core/configs/BalanceConfig.h"
#include "core/data/Data.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/CoreRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "level/ExtraWordsConfig.h"
#include "level/GameControllerConnectWord.h"
#include "level/SessionGameBoardInfo.h"
#include "services/analytics/EventData.h"

#include <fmt/format.h>

using namespace Quillmere;

// Read anew at each call, so an event is booked to the level that the save names at that moment.
static int Level() { return DataController::Instance()->GetGameData()->CurrentLevel; }
static LanguageTypeEnum Language() { return GameManager::Instance()->CurrentLanguageType; }

void LevelAccount::Expect(const std::string& what, int paid, int promised) {
    if (paid != promised) _faults.push_back(fmt::format("{}: {} instead of {}", what, paid, promised));
}

// A parameter that the event lacks reads as empty text, so the comparisons in SendEvent need no
// test of their own for it.
static std::string TextOf(const EventData& event, Parameters name) {
    return event.GetParameter(name) ? event.GetString(name) : "";
}

void LevelAccount::SendEvent(const EventData& event) {
    std::string type = TextOf(event, Parameters::Type);
    if (event.EventName() == Events::CurrencyChanged) {
        std::string source = TextOf(event, Parameters::Source),
                    more = TextOf(event, Parameters::AdditionInfo);
        int count = std::get<int>(event.TryGetVirtualCurrency()->GetValue());
        auto& words = _words[{Level(), Language()}];
        if (source == "level" && type == "earned") words[more] += count;
        // A replay takes its amount off the sum that CheckWords holds against the coins of one
        // play; otherwise the coins of repeated plays would pile up.
        if (source == "level_replay") words[""] -= count;
        if (source == "level_completed" || (source == "combo_words" && more.empty()))
            _levels[Level()][source] += count;
        if (source == "extra_word_reward") CheckJar();
    } else if (event.EventName() == Events::ExtraWordFound && type == "word_connect") {
        // The level is part of the entry: a word found in levels 3 and 4 counts twice, but found
        // twice in level 3 it counts once.
        _extraWords[Language()].insert(fmt::format("{} {}", Level(), TextOf(event, Parameters::Word)));
    } else if (event.EventName() == Events::LevelEnded && type == "word_connect" &&
               TextOf(event, Parameters::State) == "completed") {
        CheckWords();
    } else if (event.EventName() == Events::LevelStarted) {
        CheckLastLevels();
    }
}

// Every word counts once, however often its level is played.
void LevelAccount::CheckJar() {
    int& jars = _jars[Language()];
    int needed = 0;
    // Jars add up: with two already paid, the third needs the counts of 0, 1 and 2 together. More
    // words than needed are no fault.
    for (int i = 0; i <= jars; ++i)
        needed += RepositoryBase::ConfigRepository().ExtraWords->GetRewardExtraWordsCount(i);
    ++jars;
    if (int found = static_cast<int>(_extraWords[Language()].size()); found < needed)
        Expect(fmt::format("Extra words for {} jars", jars), found, needed);
}

void LevelAccount::CheckWords() {
    int level = Level(), diamonds = 0;
    auto words = GameManager::Instance()->GameControllerWordConnect()->CurrentActiveLevel->levelData->Words();
    // A word with an award promises as many diamonds as it is long: lengths 4 and 5 make 9.
    for (const auto& word : words) diamonds += word->AwardCoins ? word->Length() : 0;
    const auto& rewards = *RepositoryBase::ConfigRepository().Balance->RewardInfo;
    auto& paid = _words[{level, Language()}];
    Expect(fmt::format("Coins of level {}", level), paid[""],
           static_cast<int>(words.size()) * rewards.GetLevelReward(level)->wordRewardValue);
    if (!_levels.contains(level)) // a replay has no coin words
        Expect(fmt::format("Diamonds of the words of level {}", level), paid["bonus_word"], diamonds);
    // The bare entry is enough for CheckLastLevels to look at this level, even if nothing was paid
    // under it, and for a later win to skip the diamonds.
    _levels[level]; // from now on
    if (RepositoryBase::CoreRepository().WordConnectGameBoard->IsComboCompleted()) _withCombo.insert(level);
}

void LevelAccount::CheckLastLevels() {
    int combo = RepositoryBase::ConfigRepository().Balance->RewardInfo->ComboReward;
    // The map is ordered by number, so the lowest level comes first and the loop ends at the
    // current one. Each level is dropped after its check and is told of once.
    for (; !_levels.empty() && _levels.begin()->first < Level(); _levels.erase(_levels.begin())) {
        auto& [level, paid] = *_levels.begin();
        // A payment that never came reads as 0 here, and so becomes a fault.
        Expect(fmt::format("Tickets of level {}", level), paid["level_completed"], 1);
        Expect(fmt::format("Combo of level {}", level), paid["combo_words"],
               _withCombo.contains(level) ? combo : 0);
    }
}
