#pragma once

#include "level/LetterWheel.h"
#include "level/SelectedLetters.h"
#include "level/WordBoardGrid.h"
#include "level/WordConnectGameBoardTutorial.h"
#include "minigames/wordconnect/MiniLevelConnectAnimations.h"

namespace Quillmere {

class AnalyticsService;
enum class Events : int;

// Judges the words of a small crossword: only those of its board count, and nothing is kept.
class MiniLevelConnectLogic : public Component {
public:
    Action AdditionActionWordSelected; // before a right word is taken

    static void Describe(TypeBuilder& type);
    void Initialize(Action levelCompleted);
    void SetupGame(const Shared<ActiveLevel>& level);
    void CompleteLevel();
    bool IsBoardComplete(const ActiveLevel& level) const;
    bool IsLastWord() const;
    Ref<WordConnectGameBoardTutorial> Tutorial() const { return _gameBoardTutorial; }

private:
    void OnSelectedLettersUpdated(std::string letters) { selectedLetters->SetSelectedLetters(letters); }
    Task<> OnWordSelected(std::string word);
    Task<> AcceptWord(Shared<WordData> word);
    void AddFoundWord(const std::string& word);
    std::vector<Shared<WordData>> FindCrossingWords(const WordData& word);
    void SendEvent(Events event, const std::string& foundWord = {}) const;

    static constexpr const char* _MINI_LEVE_ANALYTIC_NAME = "mini_level_find_";

    Ref<MiniLevelConnectAnimations> _connectAnimations;
    Ref<WordConnectGameBoardTutorial> _gameBoardTutorial;
    Ref<WordBoardGrid> wordBoardGrid;
    Ref<LetterWheel> letterWheel;
    Ref<SelectedLetters> selectedLetters;

    Shared<ActiveLevel> _currentActiveLevel;
    Owned<LevelSaveData> _levelSaveData; // lasts as long as the screen
    Ref<AnalyticsService> _analyticsService;
    int _numMovingLetters = 0; // words whose letters fly
    bool _isLevelPlaying = false;
    Action _levelCompleted;
};

} // namespace Quillmere
