#pragma once

#include "core/data/GameEnums.h"
#include "level/ActiveLevel.h"
#include "level/WordBoardGrid.h"

namespace Quillmere {

class AnalyticsService;
class BoardHints;
class GameController;
class GameScreen;
class LetterWheel;
class SelectedLetters;
class SessionGameBoardInfo;
class WordConnectGameBoardLogic;

// The level in play: judges every word that the player swipes.
class GameControllerConnectWord : public Component {
public:
    Event<bool> BoosterUsed;      // whether the board is complete
    Event<bool> GameScreenActive; // whether the player can play
    Event<Shared<WordData>, int> BoosterHintShowed;
    Shared<ActiveLevel> CurrentActiveLevel; // none before the first start
    Action AdditionActionWordSelected;      // with each word of the level
    bool PlayerSelectingHint = false;

    static void Describe(TypeBuilder& type);
    void Initialize(); // once a main scene
    void StartLevel(int gameLevelNumber);
    void StartLevel(const Shared<ActiveLevel>& level);
    void Replay();
    void LeaveLevel(); // what is in flight no longer completes it
    Shared<LevelData> LoadLevelData(int levelNumber) const;
    // Also asked by hints, whose letters may fill words.
    void AddFoundWord(const WordData& found);
    bool CheckIsFoundWord(const WordData& word);
    Task<> CheckNewFoundWords(Shared<WordData> word);
    Task<> CheckNewFoundWords(Shared<WordData> word, int letter); // only what crosses there
    // Whatever shows letters on the board, swiped or revealed: the last one to finish ends a complete level.
    Task<> EndAfter(Task<> showing);
    // Once, whoever asks, and as soon as no other screen stands before the board.
    Task<> CompleteLevel(Shared<ActiveLevel> level);
    void BoosterUse(BoosterType type);
    void LockWheelInterectable();

    void GameScreenHided();
    void GameScreenShowed();
    bool IsBoardComplete(const ActiveLevel& level) const;
    bool IsLastWord() const;

    Ref<LetterWheel> GetLetterWheel() const { return letterWheel; }
    Ref<WordBoardGrid> GetWordBoardGrid() const { return wordBoardGrid; }
    Ref<SelectedLetters> GetSelectedLetters() const { return selectedLetters; }
    Ref<WordConnectGameBoardLogic> GetWordConnectLogic() const { return _wordConnectLogic; }
    Ref<GameScreen> GetGameScreen() const { return _gameScreen; }

protected:
    void OnDestroy() override;

private:
    void Construct();
    Shared<ActiveLevel> MakeLevel(Shared<LevelData> data) const;
    void OnLevelPaidSuccess() { _levelSaveData->Reset(); }
    void OnSelectedLettersUpdated(std::string letters);

    void OnWordSelected(std::string word);
    void OnAlreadyFound(const Shared<WordData>& levelWord);
    void AcceptWord(const Shared<WordData>& word);
    Task<> ShowAcceptedWord(Shared<WordData> word);
    void FoundExtraWord(const std::string& word);
    void OnWrongWord(const std::string& word);
    Shared<WordData> FindCrossing(const WordData& word, int letter);
    Task<> ShowCrossing(const WordData& word);
    void FindFilledWords();
    Task<> EndLevel(Shared<ActiveLevel> level);
    bool EndPlay(); // false when it has ended before

    Ref<WordConnectGameBoardLogic> _wordConnectLogic;
    Ref<WordBoardGrid> wordBoardGrid;
    Ref<LetterWheel> letterWheel;
    Ref<SelectedLetters> selectedLetters;
    Ref<BoardHints> _hints;
    Ref<GameScreen> _gameScreen;
    Ref<GameController> _gameController;
    Ref<AnalyticsService> _analyticsService;
    Ref<SessionGameBoardInfo> _sessionGameBoardInfo;
    Ref<LevelSaveData> _levelSaveData;
    bool _isLevelPlaying = false;
    Task<> _ending; // of the level in play
};

} // namespace Quillmere
