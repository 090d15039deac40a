/*
 * Runs a word-connect level from loading its data to reporting its win to GameController. A swiped
 * word enters through OnWordSelected; an accepted one is recorded and paid before its animation,
 * and the crossing words it filled follow. EndAfter waits for this and calls CompleteLevel when no
 * word is in flight and the board is complete. CurrentActiveLevel and _levelSaveData are shared by
 * these steps, and _isLevelPlaying lets a level end just once. Initialize has to run before
 * StartLevel, since it restores the record and creates the hints.
 */
#include "level/GameControllerConnectWord.h"

#include "core/GameManager.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/CoreRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "core/services/GlobalServiceBase.h"
#include "economy/CurrencyService.h"
#include "engine/async/AtExit.h"
#include "engine/async/Scheduler.h"
#include "engine/data/Letters.h"
#include "engine/data/Log.h"
#include "engine/platform/Device.h"
#include "level/BoardHints.h"
#include "level/ExtraWordSet.h"
#include "level/GameController.h"
#include "level/LetterWheel.h"
#include "level/MainConfig.h"
#include "level/ScoreData.h"
#include "level/SelectedLetters.h"
#include "level/WordConnectGameBoardLogic.h"
#include "level/screens/BoostersContainer.h"
#include "level/screens/ExtraWordsButton.h"
#include "level/screens/GameScreen.h"
#include "services/analytics/AnalyticsService.h"
#include "services/restore/RestoreService.h"
#include "ui/GUIController.h"

namespace Quillmere {

using SelectedType = WordBoardCell::SelectedType;

void GameControllerConnectWord::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), GameControllerConnectWord, _wordConnectLogic, wordBoardGrid, letterWheel,
           selectedLetters);
}

void GameControllerConnectWord::Initialize() {
    wordBoardGrid->Initialize();
    _wordConnectLogic->Initialize(this);
    _wordConnectLogic->Host().SetActive(true);
    letterWheel->Initialize();
    letterWheel->OnWordSelected.Add(this, &GameControllerConnectWord::OnWordSelected);
    letterWheel->OnSelectedLettersUpdated.Add(this, &GameControllerConnectWord::OnSelectedLettersUpdated);
    Construct();
    // The hints must exist before the two board events below can be bound to them.
    _hints = Host().GetOrAdd<BoardHints>();
    _hints->Initialize(this);
    wordBoardGrid->OnWordBoardCellClicked.Add(_hints.Find(), &BoardHints::OnWordGridCellClicked);
    wordBoardGrid->OnClickMissingForSelectingHint.Add(_hints.Find(), &BoardHints::EndPlayerSelectingHint);
    auto restore = Service<RestoreService>();
    // Restore first, then fetch: the record taken here is the one StartLevel continues from.
    restore->Restore();
    _levelSaveData = restore->GetRestoredObject<LevelSaveData>();
}

void GameControllerConnectWord::Construct() {
    auto& core = RepositoryBase::CoreRepository();
    _gameController = GameManager::Instance()->GameController();
    _sessionGameBoardInfo = core.WordConnectGameBoard.get();
    _analyticsService = Service<AnalyticsService>();
    _gameScreen = GUIController::Instance()->FoundScreen<GameScreen>();
    // Paired with the Remove in OnDestroy; the record belongs to the repository and would
    // otherwise keep a handler of a destroyed component.
    core.GeneralCoreInfo->LevelPaid.Add(this, &GameControllerConnectWord::OnLevelPaidSuccess);
}

void GameControllerConnectWord::OnDestroy() {
    RepositoryBase::CoreRepository().GeneralCoreInfo->LevelPaid.Remove(
        this, &GameControllerConnectWord::OnLevelPaidSuccess);
}

Shared<LevelData> GameControllerConnectWord::LoadLevelData(int levelNumber) const {
    // Level numbers start at 1 and the files at 0, so level 1 asks for index 0. The result may be
    // null, and both callers leave for the hub then.
    auto data = RepositoryBase::ConfigRepository().MainLevels()->GetWordConnectLevelFile(
        GameManager::Instance()->CurrentLanguageType, levelNumber - 1);
    if (data) data->GameLevelNumber = levelNumber;
    return data;
}

Shared<ActiveLevel> GameControllerConnectWord::MakeLevel(Shared<LevelData> data) const {
    auto level = MakeShared<ActiveLevel>();
    level->levelData = std::move(data);
    // The same record, not a fresh one: words placed through _levelSaveData are what
    // IsBoardComplete later checks through the level.
    level->levelSaveData = _levelSaveData;
    level->selectedColor = RepositoryBase::ConfigRepository().MainLevels()->_wordConnectColor;
    return level;
}

// A replay pays no coin words, also when it is left and continued.
static void TakeCoinsOff(LevelData& data) {
    for (const auto& word : data.Words()) word->DisableAwardCoins();
}

void GameControllerConnectWord::StartLevel(int gameLevelNumber) {
    auto data = LoadLevelData(gameLevelNumber);
    Log::Info("StartLevel {}", gameLevelNumber);
    if (!data) { // nothing to play: back to the hub
        Log::Error("Level {} has no file", gameLevelNumber);
        return _gameScreen->Exit();
    }
    if (_gameController->IsReplay(gameLevelNumber)) TakeCoinsOff(*data);
    auto level = MakeLevel(data);
    // A record that is already initialized holds a level in progress and is kept, so the player
    // continues where they left.
    if (!_levelSaveData->Initialized()) _levelSaveData->Initialize(*data);
    StartLevel(level);
    // Needs CurrentActiveLevel and the session that the other StartLevel has just set up.
    FindFilledWords();
}

// The game may have been closed between a word and those that it filled: nothing would be left to swipe.
void GameControllerConnectWord::FindFilledWords() {
    for (const auto& word : CurrentActiveLevel->levelData->Words())
        if (!_levelSaveData->IsFound(word->Word)) CheckIsFoundWord(*word);
    // AddFoundWord pays without notifying because the display normally waits for landing letters.
    // No letters fly here, so the held changes are released at once.
    Service<CurrencyService>()->NotifyCachedChanges();
}

void GameControllerConnectWord::StartLevel(const Shared<ActiveLevel>& level) {
    // An ending still waiting from the previous level must not go on to complete this one.
    _ending.Drop();
    _isLevelPlaying = true;
    // Set before the board and wheel are set up, as handlers such as OnSelectedLettersUpdated look
    // at it.
    CurrentActiveLevel = level;
    int words = static_cast<int>(level->levelData->Words().size());
    wordBoardGrid->Setup(level); // first: it may drop a record that is not of this level
    letterWheel->Setup(level);
    _gameController->InitGameWordConnect(GameManager::Instance()->CurrentGameType, words);
    Action pulse(this, [this] {
        if (auto button = _gameScreen->GetExtraWordsButton()) button->Pulse();
    });
    _wordConnectLogic->SetupGame(words, pulse);
    _gameController->OnStartedGameWordConnect();
    _gameScreen->SetStatePlayingLevel(true);
    _sessionGameBoardInfo->Started();
}

void GameControllerConnectWord::Replay() {
    // Loaded before the record is reset, so a missing file leaves the saved progress as it was.
    auto data = LoadLevelData(DataController::Instance()->GetGameData()->CurrentLevel);
    if (!data) return _gameScreen->Exit();
    // Unlike StartLevel, this wipes the record even when it is initialized, so the level begins
    // with no words found.
    _levelSaveData->Reset();
    _levelSaveData->Initialize(*data);
    TakeCoinsOff(*data);
    StartLevel(MakeLevel(data));
}

void GameControllerConnectWord::BoosterUse(BoosterType type) { _hints->BoosterUse(type); }
void GameControllerConnectWord::LockWheelInterectable() { letterWheel->allWordsFounded = true; }
void GameControllerConnectWord::LeaveLevel() {
    // With the flag cleared, a word still being animated can finish but its CompleteLevel does
    // nothing. Dropping _ending covers an ending that is already waiting.
    EndPlay();
    _ending.Drop();
}

bool GameControllerConnectWord::EndPlay() {
    if (PlayerSelectingHint) _hints->EndPlayerSelectingHint(); // the next level would open in the dark
    // Tells whether the level was still playing and clears that in one step, so of several callers
    // only the first gets true.
    return std::exchange(_isLevelPlaying, false);
}

void GameControllerConnectWord::GameScreenHided() {
    if (PlayerSelectingHint) _hints->EndPlayerSelectingHint(); // its dark would lie over the window
    if (letterWheel->IsSelectedLetters()) selectedLetters->SetAlreadyFound(); // nobody will judge them
    letterWheel->ChangeInteractable(false);
    GameScreenActive.Raise(false);
    wordBoardGrid->StopCellsAnimations();
}

void GameControllerConnectWord::GameScreenShowed() {
    letterWheel->ChangeInteractable(true);
    GameScreenActive.Raise(true);
}

void GameControllerConnectWord::OnSelectedLettersUpdated(std::string letters) {
    // Null until the first level starts; letters before that are ignored.
    if (CurrentActiveLevel) selectedLetters->SetSelectedLetters(letters);
}

bool GameControllerConnectWord::IsBoardComplete(const ActiveLevel& level) const {
    // Judged by the save record, where IsLastWord compares counts of the session.
    return std::ranges::all_of(level.levelData->Words(),
                               [&](const auto& word) { return level.levelSaveData->IsFound(word->Word); });
}

bool GameControllerConnectWord::IsLastWord() const {
    // Valid only after the session has counted the word, which is why AddFoundWord asks at its
    // end.
    return static_cast<int>(CurrentActiveLevel->levelData->Words().size()) ==
           _sessionGameBoardInfo->FoundsWordCount();
}

// The first rule that fits decides.
void GameControllerConnectWord::OnWordSelected(std::string word) {
    auto levelWord = CurrentActiveLevel->levelData->GetLevelWordData(word);
    // Comes first, so during the tutorial even a correct word of the level counts as wrong unless
    // it is the one being taught.
    if (_wordConnectLogic->IsTutorialWordActive() && !_wordConnectLogic->IsCurrentTutorialWord(word))
        return OnWrongWord(word);
    // Covers extra words too, since FoundExtraWord puts them in the same list; levelWord is null
    // for those and no word on the board is shaken.
    if (_levelSaveData->IsFound(word)) return OnAlreadyFound(levelWord);
    if (!levelWord && _sessionGameBoardInfo->IsExtraWordFound(word)) {
        selectedLetters->SetAlreadyFound();
        _wordConnectLogic->HandleExtraWordSelected(word, selectedLetters);
        return;
    }
    if (levelWord) return AcceptWord(levelWord);
    // Counted in UTF-16 units because bytes would mislead: a three-letter Cyrillic word has 6
    // bytes but 3 units. Two letters fail the test and three pass.
    bool isLong = Letters::ToUtf16(word).size() > 2;
    if (isLong && GameManager::Instance()->IsExtraWord(word)) return FoundExtraWord(word);
    OnWrongWord(word);
}

void GameControllerConnectWord::OnAlreadyFound(const Shared<WordData>& levelWord) {
    selectedLetters->SetAlreadyFound();
    if (levelWord) wordBoardGrid->ShakeWord(*levelWord);
}

void GameControllerConnectWord::OnWrongWord(const std::string& word) {
    letterWheel->SelectedWrong();
    selectedLetters->SetWrong();
    _wordConnectLogic->OnWordFail(word);
}

void GameControllerConnectWord::FoundExtraWord(const std::string& word) {
    DataController::Instance()->GetSettingData()->Vibrate(Haptic::Medium);
    _wordConnectLogic->HandleExtraWordSelected(word, selectedLetters); // first: it asks whether it is known
    // Kept in both the save record and the session; OnWordSelected consults the two of them to
    // recognise a repeat.
    _levelSaveData->foundWords.push_back(word);
    _sessionGameBoardInfo->AddFoundExtraWord(word);
    _analyticsService->CreateEvent(Events::ExtraWordFound)
        .AddParameter(Parameters::Word, word)
        .AddParameter(Parameters::Type, "word_connect")
        .SendEvent();
}

void GameControllerConnectWord::AcceptWord(const Shared<WordData>& word) {
    AdditionActionWordSelected();
    selectedLetters->SetCorrect();
    EndAfter(ShowAcceptedWord(word));
}

Task<> GameControllerConnectWord::ShowAcceptedWord(Shared<WordData> word) {
    // Placing, showing and paying stand before the first co_await, so the word is already recorded
    // while its letters fly. Placing also has to precede CheckNewFoundWords, which asks which
    // crossing words are filled.
    _levelSaveData->PlaceWord(*word);
    auto cells = wordBoardGrid->ShowWord(*word, SelectedType::Swipe);
    AddFoundWord(*word);
    co_await _wordConnectLogic->AnimateLettersToWordList(cells);
    auto own = _wordConnectLogic->OnWordFoundedAsync(cells);
    // Waits for the word's own reward and for those of the crossing words together, so EndAfter
    // does not go on before both are done.
    co_await All(own, CheckNewFoundWords(word));
}

Task<> GameControllerConnectWord::EndAfter(Task<> showing) {
    // Holds the level itself, because CurrentActiveLevel may be another one by the time the waits
    // are over.
    auto level = CurrentActiveLevel;
    {
        // Counts the words being shown. If two overlap, the first to finish sees 1 and leaves the
        // ending to the second, which sees 0. The inner block matters: its end lowers the count
        // before the test below. Should both see 0 after the combo wait, EndPlay still lets only
        // one through.
        ++level->inFlight;
        AtExit finished([level] { --level->inFlight; }); // a lost one would lock the level for good
        co_await showing;
    }
    while (_gameScreen->IsAnimateFlyCombo()) co_await NextFrame();
    if (level->inFlight == 0 && IsBoardComplete(*level)) co_await CompleteLevel(level);
}

void GameControllerConnectWord::AddFoundWord(const WordData& found) {
    const std::string& word = found.Word;
    _levelSaveData->foundWords.push_back(word);
    // The session must learn of the word after this and before AddToCombo, which reads the words
    // in a row.
    _gameController->PayWord(WordBoardGrid::DiamondsOf(wordBoardGrid->GetWordGridCells(found)));
    _sessionGameBoardInfo->AddFoundWord(word);
    _gameController->AddToCombo();
    _analyticsService->CreateEvent(Events::WordFound)
        .AddParameter(Parameters::Word, word)
        .AddParameter(Parameters::Number, _sessionGameBoardInfo->FoundsWordCount())
        .AddParameter(Parameters::Type, "word_connect")
        .SendEvent();
    if (!IsLastWord()) return;
    // Locks the wheel as soon as the last word is counted, though its animation still runs.
    letterWheel->allWordsFounded = true;
    _gameScreen->SetStatePlayingLevel(false); // nothing else opens over the end
}

bool GameControllerConnectWord::CheckIsFoundWord(const WordData& word) {
    // More than a question: a filled word is recorded and paid here. Callers check IsFound first,
    // or it would be paid twice.
    if (!_levelSaveData->IsFilled(word)) return false;
    AddFoundWord(word);
    return true;
}

// The word that crosses there, when it is filled by now and was not found before.
Shared<WordData> GameControllerConnectWord::FindCrossing(const WordData& word, int letter) {
    // Looks at the cell of this letter in the other direction: for a horizontal word it finds the
    // vertical one through that cell, or null if none crosses.
    auto crossing = CurrentActiveLevel->levelData->GetLevelWordData(!word.IsVerticalOnBoard,
                                                                    word.RowOf(letter), word.ColOf(letter));
    // The order counts. CheckIsFoundWord pays, so it comes last and is reached only for an
    // existing word that was not found before.
    bool isNew = crossing && !_levelSaveData->IsFound(crossing->Word) && CheckIsFoundWord(*crossing);
    return isNew ? crossing : Shared<WordData>();
}

Task<> GameControllerConnectWord::ShowCrossing(const WordData& word) {
    return _wordConnectLogic->OnWordFoundedAsync(wordBoardGrid->ShowWord(word, SelectedType::None));
}

Task<> GameControllerConnectWord::CheckNewFoundWords(Shared<WordData> word, int letter) {
    // For a single opened letter; without a newly filled crossing word the returned task is empty.
    auto crossing = FindCrossing(*word, letter);
    return crossing ? ShowCrossing(*crossing) : Task<>();
}

Task<> GameControllerConnectWord::CheckNewFoundWords(Shared<WordData> word) {
    // Two passes: every crossing word is recorded and paid first, and only then are they shown. If
    // letters 1 and 3 of a word each complete a crossing, both are in the record before either
    // animation starts, and the last line waits for the two together.
    std::vector<Shared<WordData>> found;
    for (int i = 0; i < word->Length(); ++i)
        if (auto crossing = FindCrossing(*word, i)) found.push_back(crossing);
    std::vector<Task<>> rewards;
    for (const auto& crossing : found) rewards.push_back(ShowCrossing(*crossing));
    co_await All(std::move(rewards));
}

Task<> GameControllerConnectWord::CompleteLevel(Shared<ActiveLevel> level) {
    // False when the level was left or has already ended, and then nothing more happens.
    if (!EndPlay()) return {};
    // Kept in _ending so that StartLevel and LeaveLevel can drop it during its waits.
    return _ending = EndLevel(std::move(level));
}

Task<> GameControllerConnectWord::EndLevel(Shared<ActiveLevel> level) {
    _gameScreen->SetStatePlayingLevel(false);
    letterWheel->allWordsFounded = true;
    // CurrentLevel is still the level being ended, since LevelComplete raises it only at the
    // bottom.
    if (DataController::Instance()->GetGameData()->CurrentLevel == 1)
        _wordConnectLogic->GameBoardTutorial()->StopTutorial(false);
    if (letterWheel->IsSelectedLetters()) selectedLetters->SetCorrect();
    letterWheel->Reset();
    Log::Info("[GameController] Level {} complete", level->levelData->GameLevelNumber);
    co_await RealSeconds(0.5);
    // A window may have opened over the board meanwhile; LevelComplete hides the game screen, so
    // it waits until that screen is the current one and fully shown.
    co_await Until([this] {
        return GUIController::Instance()->CurrentScreen() == _gameScreen && _gameScreen->IsShowed();
    });
    _gameController->LevelComplete();
}

} // namespace Quillmere
