/*
 * Keeps the progress of the level in play: words, combos, mistakes and play time, beside totals
 * that outlast a level. Setup clears the level's part, Started sets the clock going, and Completed
 * or Aborted fixes the time. Changes are written to the fields before the matching event is
 * raised, so listeners read the new state. Serialize and Restore carry the state to and from
 * _mirror, and GoBackTo returns to a snapshot without forgetting which extra words were already
 * paid.
 */
#include "level/SessionGameBoardInfo.h"

#include "core/Numbers.h"
#include "core/configs/BalanceConfig.h"
#include "core/data/Data.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/CoreRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "engine/async/Clock.h"
#include "engine/data/Fields.h"
#include "engine/data/Log.h"
#include "level/GeneralCoreInfo.h"

#include <algorithm>

namespace Quillmere {

void SerializableSessionGameBoardInfo::KeyPair::Describe(TypeBuilder& type) {
    FIELDS(type, KeyPair, Key, Value);
}

void SerializableSessionGameBoardInfo::Describe(TypeBuilder& type) {
    FIELDS(type, SerializableSessionGameBoardInfo, _mistakesDictionary, FoundWords, ExtraWords,
           RewardExtraWords, PaidExtraWords, WordsInRow, LevelNumber, SessionTime, ComboProgress,
           MistakesCount, WordsFoundOfAllTime, MaxReachedComboProgress, LevelWordsFoundOfAllTime,
           ExtraWordsFoundOfAllTime, RewardExtraWordsFoundCountIndex, ComboCompleted);
}

static bool Contains(const std::vector<std::string>& words, const std::string& word) {
    return std::ranges::find(words, word) != words.end();
}

void SessionGameBoardInfo::Setup() {
    // Has to come before the level is set, since it zeroes _sessionLevel.
    ResetSessionInfo();
    _sessionLevel = DataController::Instance()->GetGameData()->CurrentLevel;
    bool isReplay = RepositoryBase::CoreRepository().GeneralCoreInfo->ReplayedLevel == _sessionLevel;
    // On a replay the list stays, so words paid for in the earlier play earn nothing again.
    if (!isReplay) _paidExtraWords.clear();
}

// Leaves the all-time totals, the extra words waiting for a reward and the paid ones alone,
// because they outlast a level.
void SessionGameBoardInfo::ResetSessionInfo() {
    _isComboCompleted = false;
    _startPauseTime = _startSessionTime = 0;
    _maxReachedComboProgress = _comboValue = _wordsInRow = _mistakesCount = 0;
    _completedComboCount = _sessionLevel = _restoredTime = 0;
    _wordsFound.clear();
    _extraWordsFound.clear();
    _mistakesDictionary.clear();
}

void SessionGameBoardInfo::Started() {
    _startSessionTime = Clock::RealTime();
    LevelStarted.Raise();
}

void SessionGameBoardInfo::Pause() { _startPauseTime = Clock::RealTime(); }
// Moves the start forward by the length of the pause, so it must follow a Pause. Started at 100,
// paused at 130 and resumed at 150, the start becomes 120, and at 160 the play time is 40.
void SessionGameBoardInfo::Unpause() { _startSessionTime += Clock::RealTime() - _startPauseTime; }

int SessionGameBoardInfo::PlayTime() const {
    if (_startSessionTime == 0) return _restoredTime; // not started since it was left
    // Adds the time from before the level was left: 40 restored, started at 200 and read at 215
    // gives 55.
    return RoundToEven(Clock::RealTime() + _restoredTime - _startSessionTime);
}

void SessionGameBoardInfo::Completed() {
    _sessionTime = PlayTime();
    LevelCompleted.Raise();
}

// A level that is left and continued goes on counting from here.
void SessionGameBoardInfo::Aborted() {
    // PlayTime is read before the start is zeroed. Afterwards it returns this restored time, so
    // the clock stands still until the next start.
    _sessionTime = _restoredTime = PlayTime();
    _startSessionTime = 0;
}

void SessionGameBoardInfo::ResetStartTime() {
    _restoredTime = 0;
    _startSessionTime = Clock::RealTime();
}

void SessionGameBoardInfo::AddFoundWord(const std::string& word) {
    // A repeated word changes no counter and raises no event.
    if (Contains(_wordsFound, word)) return;
    Increase(_wordsInRow);
    Increase(_wordsFoundOfAllTime);
    Increase(_levelWordsFoundOfAllTime);
    _wordsFound.push_back(word);
    WordFound.Raise(word);
}

void SessionGameBoardInfo::AddFoundExtraWord(const std::string& word) {
    if (Contains(_extraWordsFound, word)) return Log::Error("Extra word [{}] already found!", word);
    Increase(_wordsFoundOfAllTime);
    Increase(_extraWordsFoundOfAllTime);
    _extraWordsFound.push_back(word);
    // A word paid for in an earlier play still counts as found, but does not join those waiting
    // for a reward.
    if (!Contains(_paidExtraWords, word)) _rewardExtraWords.push_back(word);
    ExtraWordFound.Raise(word);
}

bool SessionGameBoardInfo::IsWordFound(const std::string& word) const { return Contains(_wordsFound, word); }

bool SessionGameBoardInfo::IsExtraWordFound(const std::string& word) const {
    // Words waiting for a reward count as found too, and they may stem from before this level.
    return Contains(_extraWordsFound, word) || Contains(_rewardExtraWords, word);
}

void SessionGameBoardInfo::IncreaseRewardExtraWordCountIndex(int maxIndex) {
    Increase(_rewardExtraWordsFoundCountIndex);
    // The inner max keeps the upper bound from falling below 0, which clamp requires. At maxIndex
    // 3 an index of 3 stays at 3.
    _rewardExtraWordsFoundCountIndex = std::clamp(_rewardExtraWordsFoundCountIndex, 0, std::max(maxIndex, 0));
    // The words have served for this step, so the next one starts from an empty list.
    _rewardExtraWords.clear();
}

void SessionGameBoardInfo::GoBackTo(const std::string& snapshot) {
    auto paid = _paidExtraWords;
    // An extra word that no longer waits for its reward has been paid. With A and B found and only
    // B waiting, A joins the paid words, while B may earn again. This is worked out first because
    // reading the snapshot replaces these lists.
    for (const auto& word : _extraWordsFound)
        if (!Contains(_rewardExtraWords, word) && !Contains(paid, word)) paid.push_back(word);
    int jars = _rewardExtraWordsFoundCountIndex;
    ReadRestored(*this, snapshot, "snapshot");
    // Nothing was paid, so the snapshot stands as it was read, rewards included.
    if (paid.empty()) return;
    _paidExtraWords = paid;
    _rewardExtraWordsFoundCountIndex = jars;
    _rewardExtraWords.clear(); // those of before the level are paid too
}

// Gives the combo as it stood at that word by taking off the words found since. For the second of
// four words and a combo of 3, two came later, so the result is 1. A word not in the list gives
// one more than the current combo.
int SessionGameBoardInfo::ComboWith(const std::string& word) const {
    auto foundSince = _wordsFound.end() - std::ranges::find(_wordsFound, word) - 1;
    return _comboValue - static_cast<int>(foundSince);
}

void SessionGameBoardInfo::AddCombo() {
    Increase(_comboValue);
    _maxReachedComboProgress = std::max(_maxReachedComboProgress, _comboValue);
    ComboProgressChanged.Raise();
}

void SessionGameBoardInfo::ComboCompleted() {
    _isComboCompleted = true;
    Increase(_completedComboCount);
    ComboProgressChanged.Raise();
}

void SessionGameBoardInfo::ClearCombo() {
    _comboValue = _completedComboCount = 0;
    _isComboCompleted = false;
    ComboProgressChanged.Raise();
}

// Can lower the maximum, unlike AddCombo, which only raises it.
void SessionGameBoardInfo::SyncMaxRechedComboProgressWithCurrentProgress() {
    _maxReachedComboProgress = _comboValue;
    ComboProgressChanged.Raise();
}

void SessionGameBoardInfo::SyncWordInRowWithCombo() {
    // Starts from the combo and adds the configured number of words that come before a combo
    // shows: a combo of 2 with a setting of 3 gives 5.
    _wordsInRow = _comboValue;
    Increase(_wordsInRow,
             RepositoryBase::ConfigRepository().Balance->gameFeatureInfo->showingComboAfterCollectingWords);
}

void SessionGameBoardInfo::AddMistake() {
    _wordsInRow = 0;
    Increase(_mistakesCount);
    // Each key counts mistakes on its own, so one can be cleared without touching the total or the
    // others.
    for (auto& [key, count] : _mistakesDictionary) Increase(count);
    Mistake.Raise();
}

void SessionGameBoardInfo::ClearMistakes() {
    _mistakesCount = 0;
    for (auto& [key, count] : _mistakesDictionary) count = 0;
    Mistake.Raise();
}

void SessionGameBoardInfo::ClearMistakesByKey(const std::string& key) {
    // A key not seen before is created at 0 here, so it ignores earlier mistakes.
    _mistakesDictionary[key] = 0;
    Mistake.Raise();
}

int SessionGameBoardInfo::GetMistakesCountByKey(const std::string& key) {
    // The first question about a key starts it at the current total, hence the method is not
    // const. After 3 mistakes a new key answers 3; cleared and followed by one more mistake, it
    // answers 1 while the total is 4.
    return _mistakesDictionary.try_emplace(key, _mistakesCount).first->second;
}

void SessionGameBoardInfo::Reset() {
    // Wipes the all-time totals as well, and a fresh mirror drops the values saved before.
    _mirror = MakeShared<SerializableSessionGameBoardInfo>();
    _rewardExtraWords.clear();
    _paidExtraWords.clear();
    _wordsFoundOfAllTime = _levelWordsFoundOfAllTime = _extraWordsFoundOfAllTime = 0;
    _rewardExtraWordsFoundCountIndex = 0;
    ResetSessionInfo();
}

void SessionGameBoardInfo::Restore() {
    const auto& from = *_mirror;
    _wordsFound = from.FoundWords;
    _extraWordsFound = from.ExtraWords;
    _rewardExtraWords = from.RewardExtraWords;
    _paidExtraWords = from.PaidExtraWords;
    _wordsInRow = from.WordsInRow;
    _sessionLevel = from.LevelNumber;
    _restoredTime = from.SessionTime;
    _comboValue = from.ComboProgress;
    _mistakesCount = from.MistakesCount;
    _isComboCompleted = from.ComboCompleted;
    // The record holds a flag and no count, so a completed combo comes back as 1.
    _completedComboCount = from.ComboCompleted ? 1 : 0;
    _wordsFoundOfAllTime = from.WordsFoundOfAllTime;
    _maxReachedComboProgress = from.MaxReachedComboProgress;
    _levelWordsFoundOfAllTime = from.LevelWordsFoundOfAllTime;
    _extraWordsFoundOfAllTime = from.ExtraWordsFoundOfAllTime;
    _rewardExtraWordsFoundCountIndex = from.RewardExtraWordsFoundCountIndex;
    _mistakesDictionary.clear();
    // If a key appears twice in the record, the first entry wins.
    for (const auto& pair : from._mistakesDictionary) _mistakesDictionary.try_emplace(pair.Key, pair.Value);
}

Shared<Record> SessionGameBoardInfo::Serialize() {
    auto& to = *_mirror;
    // The mirror is reused for every save, so old entries must go or they would pile up.
    to._mistakesDictionary.clear();
    for (const auto& [key, count] : _mistakesDictionary) to._mistakesDictionary.push_back({key, count});
    to.FoundWords = _wordsFound;
    to.ExtraWords = _extraWordsFound;
    to.RewardExtraWords = _rewardExtraWords;
    to.PaidExtraWords = _paidExtraWords;
    to.WordsInRow = _wordsInRow;
    to.LevelNumber = _sessionLevel;
    // Takes the running time, so a save in the middle of a level includes the seconds played so
    // far.
    to.SessionTime = PlayTime();
    to.ComboProgress = _comboValue;
    to.MistakesCount = _mistakesCount;
    to.ComboCompleted = _isComboCompleted;
    to.WordsFoundOfAllTime = _wordsFoundOfAllTime;
    to.MaxReachedComboProgress = _maxReachedComboProgress;
    to.LevelWordsFoundOfAllTime = _levelWordsFoundOfAllTime;
    to.ExtraWordsFoundOfAllTime = _extraWordsFoundOfAllTime;
    to.RewardExtraWordsFoundCountIndex = _rewardExtraWordsFoundCountIndex;
    return _mirror;
}

} // namespace Quillmere
