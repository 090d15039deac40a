/*
 * Judges the words selected on the wheel and takes the level to its end. A right word not found
 * before is recorded, its letters fly to the board, and crossing words that are now filled are
 * recorded too. The save data and the counter of flying words are shared by these steps and decide
 * when CompleteLevel calls back. Initialize must run before SetupGame, which already sends an
 * event through the analytics service.
 */
#include "minigames/wordconnect/MiniLevelConnectLogic.h"

#include "core/GameManager.h"
#include "core/services/GlobalServiceBase.h"
#include "engine/async/AtExit.h"
#include "engine/data/Letters.h"
#include "engine/data/Log.h"
#include "level/MainConfig.h"
#include "services/analytics/AnalyticsService.h"

namespace Quillmere {

void MiniLevelConnectLogic::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), MiniLevelConnectLogic, _connectAnimations, _gameBoardTutorial,
           wordBoardGrid, letterWheel, selectedLetters);
}

void MiniLevelConnectLogic::Initialize(Action levelCompleted) {
    _gameBoardTutorial->Initialize(letterWheel);
    _levelCompleted = std::move(levelCompleted);
    if (wordBoardGrid) wordBoardGrid->Initialize();
    letterWheel->Initialize();
    letterWheel->OnWordSelected.Add(this, [this](std::string word) { OnWordSelected(std::move(word)); });
    letterWheel->OnSelectedLettersUpdated.Add(this, &MiniLevelConnectLogic::OnSelectedLettersUpdated);
    _analyticsService = Service<AnalyticsService>();
}

void MiniLevelConnectLogic::SetupGame(const Shared<ActiveLevel>& level) {
    Log::Info("SetupGame");
    // The active level only borrows the save data, which is owned here and replaced by the next
    // SetupGame.
    _levelSaveData = MakeOwned<LevelSaveData>(*level->levelData);
    level->levelSaveData = _levelSaveData.get();
    _currentActiveLevel = level;
    _numMovingLetters = 0;
    wordBoardGrid->Setup(level);
    letterWheel->Setup(level);
    _connectAnimations->SetSelectedLetters(selectedLetters);
    _isLevelPlaying = true;
    // Comes last because the event reads the current level set above.
    SendEvent(Events::MiniLevelStarted);
}

void MiniLevelConnectLogic::SendEvent(Events event, const std::string& foundWord) const {
    auto builder = _analyticsService->CreateEvent(event);
    // AddFoundWord stores the word before it sends, so the number includes it: the first word
    // found sends 1.
    if (!foundWord.empty())
        builder.AddParameter(Parameters::Word, foundWord)
            .AddParameter(Parameters::Number, static_cast<int>(_levelSaveData->foundWords.size()));
    auto language = LanguageTag(GameManager::Instance()->CurrentLanguageType);
    // The level needs at least one word, as the first one names it: "Key" gives
    // "mini_level_find_key".
    const std::string& first = _currentActiveLevel->levelData->Words().front()->Word;
    builder.AddParameter(Parameters::Type, _MINI_LEVE_ANALYTIC_NAME + Letters::Lower(first, language))
        .SendEvent();
}

// The first rule that fits decides.
Task<> MiniLevelConnectLogic::OnWordSelected(std::string word) {
    auto levelWord = _currentActiveLevel->levelData->GetLevelWordData(word);
    // While a tutorial asks for one word, others are refused here even if they are on the board.
    if (_gameBoardTutorial->IsTutorialActive() && !_gameBoardTutorial->IsCurrentTutorialWord(word)) {
        letterWheel->SelectedWrong();
        selectedLetters->SetWrong();
        co_return;
    }
    if (levelWord && !_levelSaveData->IsFound(levelWord->Word)) co_return co_await AcceptWord(levelWord);
    // Reached both by board words found earlier and by words that the level lacks; only the former
    // have a place to shake.
    selectedLetters->SetAlreadyFound();
    if (levelWord) wordBoardGrid->ShakeWord(*levelWord);
}

Task<> MiniLevelConnectLogic::AcceptWord(Shared<WordData> word) {
    AdditionActionWordSelected();
    selectedLetters->SetCorrect();
    {
        // Counts the word as flying until the block ends, which is before the check for
        // completion. If two words overlap, the first to land still sees 1 and leaves the level
        // open; the second sees 0 and can complete it.
        ++_numMovingLetters;
        AtExit landed([this] { --_numMovingLetters; });
        // Recorded before the wait, so the same word selected again during the flight counts as
        // already found.
        AddFoundWord(word->Word);
        // The letters must be placed before the search for crossing words, which tests whether a
        // word is filled.
        _levelSaveData->PlaceWord(*word);
        co_await _connectAnimations->StartAnimateLetters(
            wordBoardGrid->ShowWord(*word, WordBoardCell::SelectedType::Swipe));
        for (const auto& crossing : FindCrossingWords(*word))
            wordBoardGrid->ShowWord(*crossing, WordBoardCell::SelectedType::None);
    }
    if (_numMovingLetters <= 0 && IsBoardComplete(*_currentActiveLevel)) CompleteLevel();
}

void MiniLevelConnectLogic::AddFoundWord(const std::string& word) {
    _levelSaveData->foundWords.push_back(word);
    SendEvent(Events::WordFound, word);
    if (IsLastWord()) letterWheel->allWordsFounded = true;
}

// Those that the letters of this one have filled.
std::vector<Shared<WordData>> MiniLevelConnectLogic::FindCrossingWords(const WordData& word) {
    std::vector<Shared<WordData>> found;
    for (int i = 0; i < word.Length(); ++i) {
        // The orientation is negated to find a word that runs the other way through letter i.
        auto crossing = _currentActiveLevel->levelData->GetLevelWordData(!word.IsVerticalOnBoard,
                                                                         word.RowOf(i), word.ColOf(i));
        // A word crossed at letters 0 and 3 has two candidates; if the one at 3 still lacks a
        // letter, only the one at 0 is taken.
        if (!crossing || _levelSaveData->IsFound(crossing->Word) || !_levelSaveData->IsFilled(*crossing))
            continue;
        AddFoundWord(crossing->Word);
        found.push_back(crossing);
    }
    return found;
}

bool MiniLevelConnectLogic::IsLastWord() const {
    // Comparing counts relies on no word being added twice, which the IsFound tests ahead of
    // AddFoundWord ensure.
    return _levelSaveData->foundWords.size() == _currentActiveLevel->levelData->Words().size();
}

bool MiniLevelConnectLogic::IsBoardComplete(const ActiveLevel& level) const {
    bool complete = std::ranges::all_of(
        level.levelData->Words(), [&](const auto& word) { return _levelSaveData->IsFound(word->Word); });
    Log::Info("IsBoardComplete {}", complete);
    return complete;
}

void MiniLevelConnectLogic::CompleteLevel() {
    Log::Info("CompleteLevel");
    // Only the first call after SetupGame gets past this, so the callback runs once per level.
    if (!std::exchange(_isLevelPlaying, false)) return;
    letterWheel->allWordsFounded = true;
    _gameBoardTutorial->StopTutorial(false);
    // Depends on the wheel's current selection, so it stands before Reset.
    if (letterWheel->IsSelectedLetters()) selectedLetters->SetCorrect();
    SendEvent(Events::MiniLevelEnded);
    letterWheel->Reset();
    _levelCompleted();
}

} // namespace Quillmere
