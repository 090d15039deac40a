/*
 * Sums what each level pays and compares it with the configuration when the level ends or the next
 * one starts. Enter collects payments, while Hear reacts to words found, levels ended and levels
 * started. A level stays in _levels from its first completion until a higher one starts, which is
 * how replays are recognised. Extra words, piggy bank and live event items are followed alongside.
 */
#include "walk/ledger/LevelAccount.h"

#include "core/GameManager.h"
#include "core/configs/BalanceConfig.h"
#include "core/data/Data.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/CoreRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "events/CoreEventsData.h"
#include "level/ExtraWordsConfig.h"
#include "level/GameControllerConnectWord.h"
#include "level/SessionGameBoardInfo.h"
#include "services/analytics/EventData.h"
#include "shop/PiggyBankConfig.h"

#include <fmt/format.h>

using namespace Quillmere;

static int Level() { return DataController::Instance()->GetGameData()->CurrentLevel; }
static LanguageTypeEnum Language() { return GameManager::Instance()->CurrentLanguageType; }

void LevelAccount::Enter(const Entry& entry) {
    // Takes only the first kind, and relies on the Ledger never passing on an entry without
    // things.
    int count = entry.things.begin()->second;
    auto& words = _words[{Level(), Language()}];
    if (entry.source == "level" && entry.type == "earned") words[entry.more] += count;
    // A replay pays into the same sum as the coins of the first play, so that CheckWords sees both
    // together.
    if (entry.source == "level_replay") words[""] += count;
    // The level is put into _levels when its end is heard, so these payments must come after that
    // event.
    if (entry.source == "level_completed" || (entry.source == "combo_words" && entry.more.empty()))
        _levels.rbegin()->second[entry.source] += count; // of the one that has just ended
    if (entry.source == "extra_word_reward") _isJarPaid = true;
}

void LevelAccount::Hear(const EventData& event) {
    bool isOfLevel = TextOf(event, Parameters::Type) == "word_connect";
    if (event.EventName() == Events::ExtraWordFound && isOfLevel) {
        _extraWords[Language()].insert(fmt::format("{} {}", Level(), TextOf(event, Parameters::Word)));
        // The jar's payment was entered before this event was heard, and the word that filled it
        // is now in the set, so the count is complete.
        if (_isJarPaid) CheckJar(); // just before
    }
    if (event.EventName() == Events::LevelEnded && isOfLevel &&
        TextOf(event, Parameters::State) == "completed")
        EndLevel(event);
    if (event.EventName() == Events::LevelStarted) CheckLastLevels();
    if (event.EventName() == Events::CoreEventStarted) _items.clear();
}

void LevelAccount::EndLevel(const EventData& event) {
    int level = Level();
    // Only the first completion inserts the level; if it is already there, this is a replay.
    bool isReplay = !_levels.try_emplace(level).second;
    CheckWords(level, isReplay);
    if (!isReplay) FillPiggyBank(level);
    // A later play of the level replaces its number instead of adding to it.
    if (auto* items = event.GetParameter("butterfly_modifier"))
        _items[level] = std::get<int>(items->GetValue());
    if (RepositoryBase::CoreRepository().WordConnectGameBoard->IsComboCompleted()) _withCombo.insert(level);
}

void LevelAccount::FillPiggyBank(int level) {
    const auto& bank = *RepositoryBase::ConfigRepository().PiggyBank;
    // Before the first Close the content is unknown, so there is nothing to add to.
    if (!_inPiggyBank || level < bank.neededLevelForShowPiggyBank) return;
    int share = level == bank.neededLevelForShowPiggyBank ? bank.startReward : bank.gemsRewardForLevel;
    // The first level with the bank brings startReward and later ones gemsRewardForLevel, up to
    // the limit: 95 and a share of 10 with a limit of 100 gives 100.
    _inPiggyBank = std::min(*_inPiggyBank + share, bank.maxCountGems);
}

void LevelAccount::Close() {
    _isJarPaid = false; // what a video adds later belongs to no word
    int now = DataController::Instance()->GetGameData()->CurrentPiggyBankGems;
    // On the first Close value_or compares the number with itself, so an unknown start is no
    // fault.
    if (now > 0) Expect("Piggy bank", now, _inPiggyBank.value_or(now)); // else it was bought
    _inPiggyBank = now;
}

// Every word counts once, however often its level is played.
void LevelAccount::CheckJar() {
    int& jars = _jars[Language()];
    int needed = 0;
    // Adds up the needs of all jars so far: if the first takes 5 words and the second 8, the
    // second payment needs 13.
    for (int i = 0; i <= jars; ++i)
        needed += RepositoryBase::ConfigRepository().ExtraWords->GetRewardExtraWordsCount(i);
    ++jars;
    // Words beyond the need count towards the next jar, so only too few are a fault.
    if (int found = static_cast<int>(_extraWords[Language()].size()); found < needed)
        Expect(fmt::format("Extra words for {} jars", jars), found, needed);
}

void LevelAccount::CheckWords(int level, bool isReplay) {
    int diamonds = 0;
    auto words = GameManager::Instance()->GameControllerWordConnect()->CurrentActiveLevel->levelData->Words();
    // A word marked AwardCoins is worth its length in diamonds, so one of five letters adds 5.
    for (const auto& word : words) diamonds += word->AwardCoins ? word->Length() : 0;
    const auto& rewards = *RepositoryBase::ConfigRepository().Balance->RewardInfo;
    auto& paid = _words[{level, Language()}];
    // The sum covers all plays, yet the promise is for one: 12 words at 2 coins make 24, also
    // after a replay.
    Expect(fmt::format("Coins of level {}", level), paid[""],
           static_cast<int>(words.size()) * rewards.GetLevelReward(level)->wordRewardValue);
    if (!isReplay) // it has no coin words
        Expect(fmt::format("Diamonds of the words of level {}", level), paid["bonus_word"], diamonds);
}

void LevelAccount::CheckLastLevels() {
    int combo = RepositoryBase::ConfigRepository().Balance->RewardInfo->ComboReward;
    // Only levels below the current one are finished for good; each is checked once and then
    // removed.
    for (; !_levels.empty() && _levels.begin()->first < Level(); _levels.erase(_levels.begin())) {
        auto& [level, paid] = *_levels.begin();
        // Asking for a missing source creates it with 0, so a payment that never came shows up as
        // 0 instead of 1.
        Expect(fmt::format("Tickets of level {}", level), paid["level_completed"], 1);
        Expect(fmt::format("Combo of level {}", level), paid["combo_words"],
               _withCombo.contains(level) ? combo : 0);
    }
    if (_levels.empty()) CheckItems(); // else one is played again
}

// They fill one stage after the other.
void LevelAccount::CheckItems() {
    auto run = RepositoryBase::CoreRepository().CoreEventData->ActiveEvent();
    if (!run || run->Expired()) return;
    auto event = RepositoryBase::ConfigRepository().CoreEvents->GetEventById(run->Id());
    // Progress restarts with each stage, so the needs of earlier stages are added back: in stage
    // 3, after needs of 10 and 20, progress 4 with 1 still to add makes 35.
    int counted = run->StageProgress() + run->StageProgressToAdd(), collected = 0;
    for (int stage = 1; stage < run->Stage(); ++stage) counted += event->GetStageRequiredItemsNumber(stage);
    for (auto [level, items] : _items) collected += items;
    Expect("Items of " + run->Id(), counted, collected);
}
