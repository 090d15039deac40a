#pragma once

#include "core/Quillmere.h"
#include "engine/base/Event.h"
#include "level/IRestored.h"

#include <map>
#include <string>
#include <vector>

namespace Quillmere {

struct SerializableSessionGameBoardInfo : Record {
    struct KeyPair {
        std::string Key;
        int Value = 0;
        static void Describe(TypeBuilder& type);
    };
    std::vector<KeyPair> _mistakesDictionary;
    std::vector<std::string> FoundWords, ExtraWords, RewardExtraWords, PaidExtraWords;
    int WordsInRow = 0, LevelNumber = 0, SessionTime = 0, ComboProgress = 0, MistakesCount = 0;
    int WordsFoundOfAllTime = 0, MaxReachedComboProgress = 0, LevelWordsFoundOfAllTime = 0;
    int ExtraWordsFoundOfAllTime = 0, RewardExtraWordsFoundCountIndex = 0;
    bool ComboCompleted = false;
    static void Describe(TypeBuilder& type);
};

// The level in play: words, mistakes, combo and time. Its events drive the restore file, the extra-words jar
// and offers. What counts over all levels outlives the start of a new one.
class SessionGameBoardInfo : public Entity, public IRestored {
public:
    Event<> LevelStarted, LevelExit, Mistake, LevelCompleted, ComboProgressChanged;
    Event<std::string> WordFound, ExtraWordFound;

    void Setup(); // for the player's present level
    void ResetSessionInfo();
    void Started();
    void Pause();
    void Unpause();
    void Completed();
    void Aborted();
    void Exit() { LevelExit.Raise(); }
    void ResetStartTime();

    void AddFoundWord(const std::string& word);
    void AddFoundExtraWord(const std::string& word);
    bool IsWordFound(const std::string& word) const;
    bool IsExtraWordFound(const std::string& word) const; // in this level, or since the jar last paid
    void IncreaseRewardExtraWordCountIndex(int maxIndex);
    // The level is played again from there. What the jar has paid stays paid.
    void GoBackTo(const std::string& snapshot);

    void AddCombo();
    int ComboWith(const std::string& word) const; // as it stood with that found word, when it counts
    void ComboCompleted();
    void ClearCombo();
    void SyncMaxRechedComboProgressWithCurrentProgress();
    void SyncWordInRowWithCombo();

    void AddMistake();
    void ClearMistakes();
    // Mistakes since each key was last cleared; one that is new begins with those of this level.
    void ClearMistakesByKey(const std::string& key);
    int GetMistakesCountByKey(const std::string& key);

    const std::vector<std::string>& WordsFound() const { return _wordsFound; }
    const std::vector<std::string>& ExtraWordsFound() const { return _extraWordsFound; }
    const std::vector<std::string>& RewardExtraWords() const { return _rewardExtraWords; }
    int FoundsWordCount() const { return static_cast<int>(_wordsFound.size()); }
    int FoundsExtraWordCount() const { return static_cast<int>(_extraWordsFound.size()); }
    int RewardExtraWordCount() const { return static_cast<int>(_rewardExtraWords.size()); }
    double StartSessionTime() const { return _startSessionTime; }
    int ComboValue() const { return _comboValue; }
    int WordsInRow() const { return _wordsInRow; }
    int SessionTime() const { return _sessionTime; }
    int RestoredTime() const { return _restoredTime; }
    int SessionLevel() const { return _sessionLevel; }
    int MistakesCount() const { return _mistakesCount; }
    int CompletedComboCount() const { return _completedComboCount; }
    int WordsFoundOfAllTime() const { return _wordsFoundOfAllTime; }
    int MaxReachedComboProgress() const { return _maxReachedComboProgress; }
    int LevelWordsFoundOfAllTime() const { return _levelWordsFoundOfAllTime; }
    int ExtraWordsFoundOfAllTime() const { return _extraWordsFoundOfAllTime; }
    int RewardExtraWordsFoundCountIndex() const { return _rewardExtraWordsFoundCountIndex; }
    bool IsComboCompleted() const { return _isComboCompleted; }

    Shared<Record> SerializableObject() const override { return _mirror; }
    void Reset() override;
    void Restore() override;
    Shared<Record> Serialize() override;

private:
    int PlayTime() const;

    Shared<SerializableSessionGameBoardInfo> _mirror = MakeShared<SerializableSessionGameBoardInfo>();
    std::vector<std::string> _wordsFound, _extraWordsFound, _rewardExtraWords;
    std::vector<std::string> _paidExtraWords; // of this level, and no longer in the jar
    std::map<std::string, int> _mistakesDictionary;
    double _startPauseTime = 0, _startSessionTime = 0; // real time; 0 before the start
    int _comboValue = 0, _wordsInRow = 0, _sessionTime = 0, _sessionLevel = 0, _restoredTime = 0;
    int _mistakesCount = 0, _completedComboCount = 0, _wordsFoundOfAllTime = 0, _maxReachedComboProgress = 0;
    int _levelWordsFoundOfAllTime = 0, _extraWordsFoundOfAllTime = 0, _rewardExtraWordsFoundCountIndex = 0;
    bool _isComboCompleted = false;
};

} // namespace Quillmere
