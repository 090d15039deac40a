#pragma once

#include "core/data/GameData.h"
#include "daily/BoardSettings.h"
#include "daily/FoundHideLetters.h"
#include "daily/GameLevelInformation.h"
#include "daily/LevelData.h"
#include "daily/grid/GridHandler.h"

namespace Quillmere {

class AnalyticsService;
class DailyGameScreen;
class GameBoardAnimations;
class GameBoardBoosters;
class GameBoardReward;
class GameBoardTutorial;
class GameController;
class GameHintPanel;
class SelectedWordHandler;
class SessionGameBoardInfo;
class WordListHandler;

// Runs one daily board: which words can be swiped, what a swiped word is, when letters are laid out anew.
class GameBoardLogic : public Component {
public:
    Event<std::string, GridPositions> ExtraWordFound; // also when it was found before
    Action AdditionActionWordSelected, AdditionActionExtraWordSelected;
    bool IsCanSelected = false; // not while letters fly and fall

    static void Describe(TypeBuilder& type);
    static Ref<GameBoardLogic> Current();                        // the board of the running game
    virtual void Initialize(Ref<GameController> gameController); // once
    virtual void SetupGame(Shared<Daily::LevelData> levelData, Shared<Daily::LevelSaveData> levelSaveData,
                           Shared<GameLevelInformation> gameLevelInfo, bool isEditor);
    void Refresh(); // begins the same board again
    void ClearGameBoard();
    bool ShuffleBoard(); // lays out the words that are left
    bool BoosterUse(BoosterType type);
    void UseHammerEditor();                   // shows every word that can be swiped
    int ShowWord(const SelectableWord& word); // how many of its letters did not show yet

    // Whether its letters are not those of the words, so that it cannot be played.
    static bool IsNullBoardData(const Shared<BoardData>& boardData,
                                const std::vector<std::string>& currentWords);
    // Chooses the next letter to reveal, and counts it as revealed.
    bool SelectHint(std::map<std::string, int>& hintIndicies, Shared<SelectableWord>& hintWord,
                    int& hintIndex, bool isReverseTutorial, bool wordMustBeWithAutoHint);
    bool IsCanInSelectHint(bool isReverse, Shared<SelectableWord>& hintWord, int& hintIndex,
                           bool wordMustBeWithAutoHint);
    virtual bool IsLevelComplete() const; // all words are found; the last one may still fly
    bool IsWordFoundForKey(const std::string& word) const {
        return _activeLevelSaveData->foundLevelWords.contains(word);
    }

    Ref<Quillmere::GridHandler> GridHandler() const { return gridHandler; }
    Ref<Quillmere::WordListHandler> WordListHandler() const { return _wordListHandler; }
    Ref<Quillmere::GameBoardTutorial> GameBoardTutorial() const { return gameBoardTutorial; }
    Ref<Quillmere::GameBoardAnimations> GameBoardAnimations() const { return gameBoardAnimations; }
    Ref<GameHintPanel> GetGameHintPanel() const { return gameHintPanel; }
    const Shared<Daily::LevelData>& ActiveLevelData() const { return _activeLevelData; }
    const Shared<Daily::LevelSaveData>& ActiveLevelSaveData() const { return _activeLevelSaveData; }

protected:
    virtual void InitGame();
    virtual void OnNewBoardCreated(Shared<BoardData> boardData);
    virtual void OnGridHandlerWordSelected(std::string word, GridPositions positions,
                                           GridHandler::Cells hiddenCells);
    virtual Routine HandleWordInLevelSelected(std::string word, GridPositions positions);
    virtual void OnLastWordFound() {} // before it is paid
    virtual Task<> LevelComplete(Task<> wordFoundTask);
    virtual void MovingAnimationComplete();
    virtual void ShowGameScreen();
    virtual void HandleExtraWordSelected(const std::string& word, const GridPositions& positions,
                                         bool& wordIsAlreadyFound);
    virtual bool IsExtraWordAlreadyFound(const std::string& word) const;
    virtual void OnBoardCreatedSetup();

    void HandleInvalidWordSelected(const GridPositions& positions);
    Task<> EndLevel(Task<> wordFoundTask, Action end); // once the coins of the last word are there

    Ref<Quillmere::GridHandler> gridHandler;
    Ref<SelectedWordHandler> selectedWordHandler;
    Ref<Quillmere::GameBoardAnimations> gameBoardAnimations;
    Ref<GameBoardReward> gameBoardReward;
    Ref<Quillmere::GameBoardTutorial> gameBoardTutorial;
    Ref<GameBoardBoosters> gameBoardBoosters;
    Ref<Quillmere::WordListHandler> _wordListHandler;
    Ref<GameHintPanel> gameHintPanel;

    Ref<GameController> _gameController;
    Ref<DailyGameScreen> dailyGameScreen;
    SelectableWords _selectableWords, _foundedWords; // the latter were revealed whole
    bool _enableExtraWordFoundedEffects = true;      // for a word that was found before

private:
    void OnGridHandlerSelectedWordChanged(std::string text);
    void ActivateGrid();
    void BeginBoard();
    void CreateInitialBoardData();
    void OnBoardCreated(Shared<BoardData> boardData);
    void BeginPlay();
    std::vector<std::string> WordsToFind() const;
    void UpdateSelectableWords();
    Routine AwaitMovingCoroutine();
    bool CheckLastVertical() const;
    static bool IsExtraWord(const std::string& word);
    void OnMistake(const std::string& word, const GridPositions& positions);
    void ViewHidedLetter(const GridHandler::Cells& hiddenCells);
    void ViewHidedLetter();
    bool HasAutoHint(const SelectableWord& word) const;

    std::vector<FoundHideLetters> _foundHideLetters;
    int _wordsToFoundCount = 0;
    Ref<AnalyticsService> _analyticsService;
    Ref<SessionGameBoardInfo> _sessionGameBoardInfo;
    Shared<BoardSettings> _boardSettings;
    Shared<GameData> _gameData;
    Shared<Daily::LevelData> _activeLevelData;
    Shared<Daily::LevelSaveData> _activeLevelSaveData;
    Routine _awaitMovingCoroutine;
};

} // namespace Quillmere
