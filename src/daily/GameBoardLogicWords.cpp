/*
 * Judges a finished swipe and sends it down one of three paths: a word of the level, an extra
 * word, or a mistake. A level word is entered in the save data first; a coroutine then flies its
 * letters, blanks their cells, repositions the tiles, and either completes the level or starts
 * waiting for the movement to end. Boosters and hints reveal letters over _selectableWords, and
 * the progress of hints is kept by word, as the last index revealed.
 */
#include "daily/GameBoardLogic.h"

#include "core/GameManager.h"
#include "core/save/DataController.h"
#include "core/sound/SoundManager.h"
#include "daily/GameBoardBoosters.h"
#include "daily/grid/GameBoardAnimations.h"
#include "daily/grid/SelectedWordHandler.h"
#include "daily/grid/WordListHandler.h"
#include "daily/screens/DailyGameScreen.h"
#include "economy/QMEnumConvertor.h"
#include "engine/data/Letters.h"
#include "engine/data/Log.h"
#include "engine/platform/Device.h"
#include "level/ExtraWordSet.h"
#include "level/GameBoardReward.h"
#include "level/GameController.h"
#include "level/SessionGameBoardInfo.h"
#include "level/screens/ExtraWordsButton.h"
#include "services/analytics/AnalyticsService.h"
#include "ui/tutorial/TutorialManager.h"

#include <algorithm>
#include <limits>

// What the player swipes on a daily board, and what boosters reveal.
namespace Quillmere {

namespace {

// On level 1 a swipe that is no word of the level is therefore a mistake, whatever it spells.
constexpr int ExtraWordsLevel = 2; // from which on they count
constexpr int ShortestExtraWord = 3;

// A missing tile stays in the list as a null, so the objects keep the count and order of the
// tiles.
std::vector<Ref<Object>> ObjectsOf(const std::vector<Ref<GridLetterTile>>& tiles) {
    std::vector<Ref<Object>> objects;
    for (const auto& tile : tiles) objects.push_back(tile ? &tile->Host() : nullptr);
    return objects;
}

} // namespace

bool GameBoardLogic::IsExtraWord(const std::string& word) {
    return GameManager::Instance()->IsExtraWord(word);
}

void GameBoardLogic::OnGridHandlerWordSelected(std::string word, GridPositions positions,
                                               GridHandler::Cells hiddenCells) {
    // The level is asked first, so a word that is also an extra word counts for the level.
    if (_activeLevelData->IsWordInLevel(word)) {
        // The routine is not awaited, so the steps below do not wait for the letters to land.
        HandleWordInLevelSelected(word, positions);
        ViewHidedLetter(hiddenCells);
        AdditionActionWordSelected();
    } else if (Daily::LengthOf(word) >= ShortestExtraWord && _gameData->CurrentLevel >= ExtraWordsLevel &&
               IsExtraWord(word)) {
        bool wordIsAlreadyFound = false;
        HandleExtraWordSelected(word, positions, wordIsAlreadyFound);
        ViewHidedLetter(hiddenCells);
        ExtraWordFound.Raise(word, positions);
        AdditionActionExtraWordSelected();
    } else {
        OnMistake(word, positions);
    }
}

// Gives feedback only; the counting of mistakes is left to OnMistake.
void GameBoardLogic::HandleInvalidWordSelected(const GridPositions& positions) {
    SoundManager::PlayEffect(ClipType::SwipeFail);
    selectedWordHandler->ShakeAndFadeOut();
    gridHandler->NotifyWordNotValid(positions);
}

// A swipe refused for its length or for the low level ends here too, and counts like an unknown
// word.
void GameBoardLogic::OnMistake(const std::string& word, const GridPositions& positions) {
    HandleInvalidWordSelected(positions);
    gameBoardReward->CollectionFail(word);
    _sessionGameBoardInfo->AddMistake();
    _analyticsService->CreateEvent(Events::Mistake)
        .AddParameter(Parameters::Word, word)
        .AddParameter(Parameters::GameType,
                      QMEnumConvertor::GameTypeEnumToString(GameManager::Instance()->CurrentGameType))
        .SendEvent();
}

// Word and positions are taken by value, since the coroutine still needs them after the caller has
// gone on.
Routine GameBoardLogic::HandleWordInLevelSelected(std::string word, GridPositions positions) {
    Log::Info("HandleWordInLevelSelected");
    selectedWordHandler->FadeOut();
    // The insertion is also the test for a repeat: it fails for a word already in the set, so the
    // counter below goes down once for each word.
    if (!_activeLevelSaveData->foundLevelWords.insert(word).second) {
        gridHandler->NotifyWordAlreadyFound(positions);
        co_return;
    }
    // This happens before the letters fly, so with one word left the count drops to 0 and the
    // buttons are locked during the last flight.
    if (--_wordsToFoundCount <= 0) {
        dailyGameScreen->SetCanUseButton(false);
        OnLastWordFound();
    }
    // Collected before the cells are blanked, because WordCollected needs the same objects
    // afterwards.
    auto tiles = ObjectsOf(gridHandler->GetLetterTiles(positions));
    auto wordFoundTask = gameBoardReward->WordFound(false, tiles);
    // Must come before the wait below, or another word could be swiped while the letters fly.
    IsCanSelected = false;
    DataController::Instance()->GetSettingData()->Vibrate(Haptic::Success);

    int minCol = 0, maxCol = 0, minRow = 0, maxRow = 0;
    auto cells = gridHandler->GetFlyingGridCells(positions, minCol, maxCol, minRow, maxRow);
    // Cells and bounds were taken before this wait and are used after it; without animations the
    // steps simply follow at once.
    if (gameBoardAnimations) co_await gameBoardAnimations->StartAnimateLetters(word, positions);
    gridHandler->SetBlank(cells);
    _wordListHandler->NotifyWordFound(word, false);
    gridHandler->RepositionTiles(minCol, maxCol, minRow, maxRow);
    gameBoardReward->WordCollected(tiles);
    // Ends the wait begun by the word before, so that two of them do not run side by side.
    _awaitMovingCoroutine.Stop();
    if (IsLevelComplete())
        LevelComplete(wordFoundTask);
    else
        _awaitMovingCoroutine = AwaitMovingCoroutine();
}

// Notes which letters of which words have been uncovered, then applies all notes to the grid.
// Hidden cells at indexes 0 and 2 of one word end up in a single entry holding {0, 2}. Each cell
// passed in must have a tile.
void GameBoardLogic::ViewHidedLetter(const GridHandler::Cells& hiddenCells) {
    for (const auto& cell : hiddenCells) {
        auto tile = cell->Tile();
        auto found = std::ranges::find(_foundHideLetters, tile->Word, &FoundHideLetters::word);
        // The insertion may move the vector's storage, so the iterator it returns replaces the old
        // one.
        if (found == _foundHideLetters.end()) found = _foundHideLetters.insert(found, {tile->Word, {}});
        found->letterIndexes.insert(tile->HideLetterInIndexWord);
    }
    ViewHidedLetter();
}

// Tiles are matched by word and letter index, not by position, so the notes still hold after tiles
// have moved. Running it again changes nothing that is already uncovered.
void GameBoardLogic::ViewHidedLetter() {
    for (const auto& found : _foundHideLetters)
        for (const auto& row : gridHandler->Grid())
            for (const auto& cell : row)
                if (auto tile = cell->Tile(); tile && tile->Word == found.word &&
                                              found.letterIndexes.contains(tile->HideLetterInIndexWord))
                    tile->SetHideLetter(false);
}

// The flag is set before any return, as the caller passes it in to be filled; the caller raises
// ExtraWordFound in either case.
void GameBoardLogic::HandleExtraWordSelected(const std::string& word, const GridPositions& positions,
                                             bool& wordIsAlreadyFound) {
    selectedWordHandler->FadeOut();
    wordIsAlreadyFound = IsExtraWordAlreadyFound(word);
    if (wordIsAlreadyFound) {
        // With the effects off, a repeat does no more than fade out the swiped word.
        if (!_enableExtraWordFoundedEffects) return;
        dailyGameScreen->GetExtraWordsButton()->Pulse();
        gridHandler->NotifyWordAlreadyFound(positions);
        SoundManager::PlayEffect(ClipType::SwipeFail);
        return;
    }
    auto tiles = gridHandler->GetLetterTiles(positions);
    gameBoardReward->WordFound(true, ObjectsOf(tiles));
    DataController::Instance()->GetSettingData()->Vibrate(Haptic::Medium);
    gameBoardAnimations->StartAnimateLettersToExtraWord(word, positions, tiles);
    if (GameManager::Instance()->CurrentGameType != GameTypeEnum::DailyLevel &&
        !TutorialManager::Instance()->IsTutorialComplete(TutorialType::ExtraWords, 0))
        dailyGameScreen->TryShowTutorials();
}

bool GameBoardLogic::IsExtraWordAlreadyFound(const std::string& word) const {
    return _sessionGameBoardInfo->IsExtraWordFound(word);
}

bool GameBoardLogic::BoosterUse(BoosterType type) {
    // Without a boosters component the answer is false and nothing is used.
    return gameBoardBoosters && gameBoardBoosters->TryUseBooster(type, _selectableWords, _foundedWords);
}

void GameBoardLogic::UseHammerEditor() {
    if (_gameController->GameLevelState != GameLevelStateEnum::Playing || !_activeLevelSaveData) return;
    for (const auto& word : _selectableWords)
        if (std::ranges::find(_foundedWords, word) == _foundedWords.end()) ShowWord(*word);
}

int GameBoardLogic::ShowWord(const SelectableWord& word) {
    int shown = 0;
    for (int i = 0; i < word.Length(); ++i) shown += gridHandler->ShowHint(word, i);
    return shown;
}

// More than a question: on success the letter is entered in the save data as revealed, so each
// call moves on by one.
bool GameBoardLogic::IsCanInSelectHint(bool isReverse, Shared<SelectableWord>& hintWord, int& hintIndex,
                                       bool wordMustBeWithAutoHint) {
    return SelectHint(_activeLevelSaveData->letterHints, hintWord, hintIndex, isReverse,
                      wordMustBeWithAutoHint);
}

// Takes the first word in list order that still has a letter to reveal and passes the filters, so
// one word is finished before the next begins. For a word of 3 letters, no entry gives index 0, an
// entry of 1 gives 2, and an entry of 2 gives 3, which is past the end, so the word is skipped. On
// failure hintWord is empty, hintIndex is the greatest int and the map is unchanged.
bool GameBoardLogic::SelectHint(std::map<std::string, int>& hintIndicies, Shared<SelectableWord>& hintWord,
                                int& hintIndex, bool isReverseTutorial, bool wordMustBeWithAutoHint) {
    hintWord = {};
    hintIndex = std::numeric_limits<int>::max();
    for (const auto& word : _selectableWords) {
        auto last = hintIndicies.find(word->word);
        int next = last != hintIndicies.end() ? last->second + 1 : 0;
        if (next >= word->Length()) continue;
        if (wordMustBeWithAutoHint && !HasAutoHint(*word)) continue;
        // Lets through only words whose two flags differ: horizontal and reversed, or vertical and
        // not reversed.
        if (isReverseTutorial && word->isVertical == word->isReversed) continue;
        hintWord = word;
        // The index operator creates the entry for a word that had no hint yet.
        hintIndex = hintIndicies[word->word] = next;
        return true;
    }
    return false;
}

// One letter that shows an automatic hint is enough; positions without a tile are passed over.
bool GameBoardLogic::HasAutoHint(const SelectableWord& word) const {
    for (int i = 0; i < word.Length(); ++i)
        if (auto tile = gridHandler->GetLetterCell(word, i);
            tile && tile->IsHintDisplayed() && tile->IsAutoHint())
            return true;
    return false;
}

} // namespace Quillmere
