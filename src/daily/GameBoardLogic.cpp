/*
 * Runs one word board from setup to the end of its level. SetupGame keeps the saved board if its
 * letters still match the words, or else has a new one laid out; both ways meet in
 * OnBoardCreatedSetup and BeginPlay. Once moved tiles have settled, AwaitMovingCoroutine searches
 * again and either resumes play or has ShuffleBoard lay out the remaining words. The board in the
 * save is what the search reads, so it must be stored before UpdateSelectableWords runs.
 * IsCanSelected locks the player's input, and a path that closes it has to see it opened again.
 */
#include "daily/GameBoardLogic.h"

#include "core/GameManager.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/CoreRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "core/services/GlobalServiceBase.h"
#include "daily/BoardCreator.h"
#include "daily/DailyLevelInfo.h"
#include "daily/GameBoardBoosters.h"
#include "daily/GameHintPanel.h"
#include "daily/SelectableWordSearch.h"
#include "daily/grid/GameBoardAnimations.h"
#include "daily/grid/GameBoardTutorial.h"
#include "daily/grid/SelectedWordHandler.h"
#include "daily/grid/WordListHandler.h"
#include "daily/screens/DailyGameScreen.h"
#include "engine/data/Letters.h"
#include "engine/data/Log.h"
#include "level/GameBoardReward.h"
#include "level/GameController.h"
#include "level/MainConfig.h"
#include "services/analytics/AnalyticsService.h"
#include "ui/GUIController.h"

#include <algorithm>

namespace Quillmere {

constexpr double LongestCoinFlight = 4; // seconds; a level also ends when its last coins get lost
constexpr int VerticalWordsLevel = 4, ReverseWordsLevel = 14; // from which on there are any

void GameBoardLogic::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), GameBoardLogic, gridHandler, selectedWordHandler, gameBoardAnimations,
           gameBoardReward, gameBoardTutorial, gameBoardBoosters, _wordListHandler, gameHintPanel);
}

// Looked up afresh through the game controller on each call, so callers get whichever board is
// current.
Ref<GameBoardLogic> GameBoardLogic::Current() {
    return GameManager::Instance()->GameController()->CurrentGameLogic();
}

void GameBoardLogic::Initialize(Ref<GameController> gameController) {
    _gameController = std::move(gameController);
    _gameData = DataController::Instance()->GetGameData();
    _boardSettings = RepositoryBase::ConfigRepository().MainLevels()->DefaultBoardSettings;
    _analyticsService = Service<AnalyticsService>();
    InitGame();
    _sessionGameBoardInfo = &RepositoryBase::CoreRepository().DailyLevelInfo();
    _wordListHandler->Initialize();
    selectedWordHandler->Initialize();
    gridHandler->Initialize();
    gridHandler->OnSelectedWordChanged.Add(this, &GameBoardLogic::OnGridHandlerSelectedWordChanged);
    gridHandler->OnWordSelected.Add(this, &GameBoardLogic::OnGridHandlerWordSelected);
    gameBoardAnimations->CreateAnimationContainer();
}

void GameBoardLogic::OnGridHandlerSelectedWordChanged(std::string text) {
    selectedWordHandler->SetSelectedLetters(text);
}

void GameBoardLogic::InitGame() {
    _foundedWords.clear();
    _selectableWords.clear();
    _foundHideLetters.clear();
    ActivateGrid();
    IsCanSelected = true;
}

void GameBoardLogic::ActivateGrid() {
    gridHandler->Host().SetActive(true);
    gridHandler->SetEnabled(true);
}

// Returns early when a board has to be created; the rest of the setup then happens in
// OnBoardCreated.
void GameBoardLogic::SetupGame(Shared<Daily::LevelData> levelData, Shared<Daily::LevelSaveData> levelSaveData,
                               Shared<GameLevelInformation>, bool) {
    dailyGameScreen = GUIController::Instance()->FoundScreen<DailyGameScreen>();
    _activeLevelData = std::move(levelData);
    _activeLevelSaveData = std::move(levelSaveData);
    // Hooked up before the grid is cleared or filled, so that changes of the selecting state reach
    // the screen from the start.
    gridHandler->OnSetStateSelectingWordsAction = {dailyGameScreen.Find(),
                                                   &DailyGameScreen::SetStateSelectingWords};
    BeginBoard();
    if (IsNullBoardData(_activeLevelSaveData->boardData, _activeLevelData->Words()))
        return CreateInitialBoardData();
    UpdateSelectableWords();
    gridHandler->Setup(_activeLevelSaveData, false);
    OnBoardCreatedSetup();
}

void GameBoardLogic::BeginBoard() {
    _wordsToFoundCount = static_cast<int>(_activeLevelData->Words().size());
    _foundedWords.clear();
    _foundHideLetters.clear();
    ActivateGrid();
    gridHandler->Clear(false);
    _wordListHandler->Setup(_activeLevelData, _activeLevelSaveData);
}

// The save is emptied first, because BeginBoard hands it to the word list. A new board is then
// laid out without looking at the old one.
void GameBoardLogic::Refresh() {
    _activeLevelSaveData->Reset();
    BeginBoard();
    CreateInitialBoardData();
}

void GameBoardLogic::ClearGameBoard() {
    gameBoardTutorial->StopTutorial(false);
    gridHandler->Clear(false);
    // BeginBoard switches the grid back on through ActivateGrid, but this object's own host isn't
    // switched on there.
    gridHandler->Host().SetActive(false);
    _wordListHandler->Clear();
    gameBoardAnimations->ChangeBoardContainerVisual(false, false);
    Host().SetActive(false);
}

// True when the board can't be reused: it is missing, has no size, or its letters aren't those of
// the words. Only the letters and their number count, not their places or their case.
bool GameBoardLogic::IsNullBoardData(const Shared<BoardData>& boardData,
                                     const std::vector<std::string>& currentWords) {
    if (!boardData || (boardData->rows == 0 && boardData->cols == 0)) return true;
    std::u16string onBoard, inWords;
    for (const auto& row : boardData->board)
        std::ranges::copy_if(row.boardChars, std::back_inserter(onBoard),
                             [](char16_t one) { return one != 0; });
    for (const auto& word : currentWords) inWords += Letters::ToUtf16(word);
    for (auto* letters : {&onBoard, &inWords}) {
        *letters = Letters::Lower(*letters);
        // Sorting makes the order irrelevant. The words cat and dog give acdgot, which matches any
        // board of just those six letters; with dig in place of dog it would be acdgit, and the
        // board is laid out anew.
        std::ranges::sort(*letters);
    }
    return onBoard != inWords;
}

void GameBoardLogic::CreateInitialBoardData() {
    const auto& words = _activeLevelData->Words();
    int count = static_cast<int>(words.size()), longest = _activeLevelData->MaxWordLength();
    // Five words of at most 7 letters give sizes 7 and 9; ten words of at most 6 give 10 and 10.
    // The board arrives through the callback, so whatever needs it belongs in OnBoardCreated.
    BoardCreator::CreateBoardAsync(words, std::max(count, longest), std::max(count, longest + 2),
                                   {this, &GameBoardLogic::OnBoardCreated},
                                   _boardSettings->DefaultMaxVerticalWordsCount,
                                   _boardSettings->DefaultMaxReverseWordsCount);
}

void GameBoardLogic::OnBoardCreated(Shared<BoardData> boardData) {
    // Stored first, since both the search and the grid take the board from the save.
    _activeLevelSaveData->boardData = std::move(boardData);
    UpdateSelectableWords();
    gridHandler->Setup(_activeLevelSaveData, true);
    OnBoardCreatedSetup();
}

// Common end of setup for saved and new boards. Play begins either straight away or once the cells
// have made their appearance.
void GameBoardLogic::OnBoardCreatedSetup() {
    gameBoardReward->Init(dailyGameScreen, {_gameController.Find(), &GameController::RewardChange})
        .SetLevelWordsCount(_gameController->CurrentWordsCount);
    gameHintPanel->Init(_activeLevelData->Hint());
    if (gameBoardAnimations) gameBoardAnimations->StopTweenAnimations();
    if (gameBoardAnimations && GameManager::Instance()->CurrentGameType == GameTypeEnum::None) {
        // BeginPlay runs as the callback of this animation, hence the return: falling through
        // would begin play a second time.
        gameBoardAnimations->StartAppearanceCells({this, &GameBoardLogic::BeginPlay});
        return;
    }
    if (gameBoardAnimations) gameBoardAnimations->ChangeBoardContainerVisual(true, false);
    gridHandler->ActiveAllCells();
    BeginPlay();
}

// ShowGameScreen is virtual, so a derived board can prepare its panels here. Selection opens last,
// after the screen is up and any tutorial has stopped.
void GameBoardLogic::BeginPlay() {
    ShowGameScreen();
    gameBoardTutorial->StopTutorial(false);
    IsCanSelected = true;
}

void GameBoardLogic::ShowGameScreen() {
    GUIController::Instance()->ShowScreen<DailyGameScreen>(true, {}, false, true);
}

std::vector<std::string> GameBoardLogic::WordsToFind() const {
    std::vector<std::string> words;
    std::ranges::copy_if(_activeLevelData->Words(), std::back_inserter(words),
                         [&](const auto& word) { return !IsWordFoundForKey(word); });
    return words;
}

// Must follow every change of the board or of the found words. The founded words are dropped as
// well, because they stem from the search before.
void GameBoardLogic::UpdateSelectableWords() {
    _foundedWords.clear();
    _selectableWords = SelectableWordSearch(*_activeLevelSaveData->boardData, WordsToFind()).Run();
    gridHandler->SetSelectableWords(_selectableWords);
}

// Waits until no tile is moving, then decides how play goes on. With a findable word left it
// resumes, unless that is a last upright word; otherwise the letters are laid out anew.
Routine GameBoardLogic::AwaitMovingCoroutine() {
    co_await EndOfFrame();
    co_await Until([grid = gridHandler] { return grid->GetMovingTiles() == 0; });
    UpdateSelectableWords();
    co_await EndOfFrame();
    if (!_selectableWords.empty() && !CheckLastVertical()) co_return MovingAnimationComplete();
    // A false result means that no new board is coming, so the lock is opened here. After a true
    // one, MovingAnimationComplete opens it.
    if (!ShuffleBoard()) IsCanSelected = true;
}

// A last word that stands upright is a reason to shuffle: with one word left ShuffleBoard allows
// no upright words.
bool GameBoardLogic::CheckLastVertical() const {
    return WordsToFind().size() <= 1 && _selectableWords.size() == 1 && _selectableWords[0]->isVertical;
}

void GameBoardLogic::MovingAnimationComplete() {
    gridHandler->UpdateTileHints(false, false);
    IsCanSelected = true;
}

// Lays out the words still to be found and reports whether a new board was asked for. It refuses
// when the level isn't being played or no word is left, and then leaves the lock as it was.
bool GameBoardLogic::ShuffleBoard() {
    if (_gameController->GameLevelState != GameLevelStateEnum::Playing) return false;
    auto words = WordsToFind();
    if (words.empty()) return false;
    // Two words of at most 6 letters give a size of 6, and so a board of 7 by 6.
    int count = static_cast<int>(words.size()), size = std::max(count, Daily::LongestOf(words));
    auto limits = _activeLevelSaveData->boardData->boardSaveSettings;
    if (!limits) limits = _boardSettings->Limits();
    // Limits chosen for the puzzle hold from the first level on; others wait for the given level.
    auto isOpenFrom = [&](int level) {
        return _gameData->CurrentLevel >= level || limits->IsSetBoardSettings;
    };
    IsCanSelected = false; // until the letters have changed places
    // Upright words need at least three words, reversed ones at least two, whatever the settings
    // say. At level 10 with three words and ordinary limits of 2, this gives 2 upright and 0
    // reversed.
    int verticalWords = count >= 3 && isOpenFrom(VerticalWordsLevel) ? limits->MaxVerticalWordsCount : 0;
    int reverseWords = count > 1 && isOpenFrom(ReverseWordsLevel) ? limits->MaxReverseWordsCount : 0;
    BoardCreator::CreateBoardAsync(words, size + 1, size, {this, &GameBoardLogic::OnNewBoardCreated},
                                   verticalWords, reverseWords);
    return true;
}

void GameBoardLogic::OnNewBoardCreated(Shared<BoardData> boardData) {
    auto& current = _activeLevelSaveData->boardData;
    // Carried over before the old board is replaced; otherwise a puzzle's own limits would be lost
    // with its first shuffle.
    boardData->boardSaveSettings =
        current->boardSaveSettings ? current->boardSaveSettings : MakeShared<BoardData::BoardSaveSettings>();
    current = std::move(boardData);
    UpdateSelectableWords();
    // The callback reopens the selection that ShuffleBoard closed, once the grid has finished with
    // the new board.
    gridHandler->NotifyNewBoardData({this, &GameBoardLogic::MovingAnimationComplete});
    ViewHidedLetter();
}

// Goes by the level's full word list and not by the search, so words that can't be selected at
// present still count as missing. An empty list counts as complete.
bool GameBoardLogic::IsLevelComplete() const {
    return std::ranges::all_of(_activeLevelData->Words(),
                               [&](const auto& word) { return IsWordFoundForKey(word); });
}

Task<> GameBoardLogic::LevelComplete(Task<> wordFoundTask) {
    Log::Info("LevelComplete");
    return EndLevel(std::move(wordFoundTask), {_gameController.Find(), &GameController::LevelComplete});
}

// Ends the level once the word's task is done, with the final step passed in so that derived
// boards can end differently.
Task<> GameBoardLogic::EndLevel(Task<> wordFoundTask, Action end) {
    dailyGameScreen->SetCanUseButton(false);
    gameBoardTutorial->StopTutorial(false);
    // A level that is already completed gets no second ending, though the buttons stay off and the
    // tutorial stays stopped.
    if (_gameController->GameLevelState == GameLevelStateEnum::Completed) co_return;
    double latest = Clock::Time() + LongestCoinFlight;
    // Checks the task against a deadline: one that finishes after 1.5 seconds ends the level then,
    // and one that hangs ends it after 4.
    co_await Until([=] { return wordFoundTask.Finished() || Clock::Time() >= latest; });
    end();
}

} // namespace Quillmere
