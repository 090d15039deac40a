/*
 * Runs the item through a level: picks a letter for it, saves that choice, watches found words and
 * hints, and brings the next item after one is collected. Event and level signals lead to
 * StartModifier, which drops the old tasks and starts PlayLevel; that loads or builds the cell
 * records, places an item and opens the panel. CheckCollected and OnHintShown then change the
 * records, and Collect goes back to PlaceItem. The records in _data, the list _words and the pair
 * _currentWordData and _currentCell are shared by these steps, and UpdateRecord brings the saved
 * data in line with them.
 */
#include "events/ButterflyModifier.h"

#include "core/GameManager.h"
#include "core/configs/SharedConfigs.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/CoreRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "engine/async/Scheduler.h"
#include "engine/data/Log.h"
#include "events/DrawIndex.h"
#include "events/ModifierViewer.h"
#include "level/GameController.h"
#include "level/GameControllerConnectWord.h"
#include "level/SessionGameBoardInfo.h"
#include "level/WordConnectGameBoardLogic.h"
#include "level/screens/GameScreen.h"
#include "ui/GUIController.h"

#include <algorithm>

namespace Quillmere {

void ButterflyModifier::Initialize() {
    Construct();
    Subscribe();
}

void ButterflyModifier::Construct() {
    auto& core = RepositoryBase::CoreRepository();
    auto& configs = RepositoryBase::ConfigRepository();
    _coreEventsData = core.CoreEventData.get();
    _wordConnectSessionGameBoardInfo = core.WordConnectGameBoard.get();
    _gameControllerConnectWord = GameManager::Instance()->GameControllerWordConnect();
    _grid = _gameControllerConnectWord->GetWordBoardGrid();
    _butterflyAnimation = MakeOwned<ButterflyAnimation>();
    _butterflyAnimation->Initialize();
    _modifierViewer = _gameControllerConnectWord->GetWordConnectLogic()->GetModifierViewer();
    _butterflyPanel = _modifierViewer->GetButterflyView();
    _coreEventsConfig = configs.CoreEvents;
    _spritesConfig = configs.Sprites();
}

void ButterflyModifier::Subscribe() {
    auto& level = *_wordConnectSessionGameBoardInfo;
    auto& game = *_gameControllerConnectWord;
    // StartModifier can call Initialize again, and a subscription left from before would then call
    // its handler twice.
    for (auto& one : _subscriptions) one.Dispose();
    _subscriptions = {_coreEventsData->EventStarted.Add(this, &ButterflyModifier::StartModifier),
                      _coreEventsData->EventCompleted.Add(this, &ButterflyModifier::ExitLevel),
                      level.LevelStarted.Add(this, &ButterflyModifier::StartModifier),
                      level.LevelCompleted.Add(this, &ButterflyModifier::ExitLevel),
                      level.LevelExit.Add(this, &ButterflyModifier::ExitLevel),
                      level.WordFound.Add(this, &ButterflyModifier::CheckCollected),
                      game.BoosterHintShowed.Add(this, &ButterflyModifier::OnHintShown),
                      game.GameScreenActive.Add(this, &ButterflyModifier::SetPanelActive)};
}

void ButterflyModifier::Dispose() {
    for (auto& one : _subscriptions) one.Dispose();
    EndTasks();
    _butterflyAnimation->Dispose();
}

void ButterflyModifier::StartModifier() {
    Log::Info("StartModifier");
    if (!_grid) Initialize(); // the scene was loaded anew
    EndTasks();
    _tasks.push_back(PlayLevel());
}

void ButterflyModifier::EndTasks() {
    for (const auto& task : std::exchange(_tasks, {})) task.Drop();
}

Task<> ButterflyModifier::PlayLevel() {
    _includeModifier = _isPlaying = false;
    _currentWordData = {};
    _currentCell = {};
    _level = _gameControllerConnectWord->CurrentActiveLevel;
    _gameScreen = GUIController::Instance()->FoundScreen<GameScreen>();
    co_await Until([screen = _gameScreen] { return screen->Host().IsActiveInScene(); });
    if (!_coreEventsData->IsEventActive() || !_level) co_return;
    _butterflyPanel->SetActive(false);
    LoadData();
    if (!co_await PlaceItem()) co_return;
    _butterflyPanel->StartModifier(ItemSprite(), this);
    _gameScreen->TryShowModifierTutorial(false);
}

void ButterflyModifier::LoadData() {
    auto type = GameManager::Instance()->CurrentGameType;
    auto data = DataController::Instance();
    int level = data->GetGameData()->CurrentLevel;
    const auto& run = _coreEventsData->ActiveEvent()->UniqId();
    _data = data->ModifierData()->butterflyData->GetButterflyInfo(type);
    _words.clear();
    for (const auto& word : _level->levelData->Words()) _words.push_back(word->Word);
    // Saved cells are used again only for the same level number in the same run of the event;
    // level 12 of a later run gets new ones.
    bool isSameLevel = _data->GameLevel == level && _data->LinkedEventUniqId == run;
    if (isSameLevel && !_data->CellInfos.empty()) {
        _currentWordData = LevelWord(_data->SelectedWord);
    } else {
        data->ModifierData()->butterflyData->SetNewLevelInfo(type, level, run);
        GenerateCells();
    }
    UpdateRecord();
}

void ButterflyModifier::GenerateCells() {
    _data->Clear(false);
    for (const auto& word : _level->levelData->Words())
        for (const auto& cell : _grid->GetWordBoardCells(*word)) {
            // Crossing words share a cell, which gets one record: words of 5 and 4 letters that
            // cross once give 8.
            if (InfoOf(*cell)) continue;
            auto info = _data->CellInfos.emplace_back(MakeShared<CellInfo>());
            info->Row = cell->Row;
            info->Col = cell->Col;
            // A cell with a coin, or in any state but Blank, cannot hold the item.
            info->IsAvailable = !cell->HasCoin && cell->CurrentState == WordBoardCell::State::Blank;
        }
}

void ButterflyModifier::UpdateRecord() {
    // Found words are gone through again at each call; RemoveWord returns at once for those
    // already taken out of _words.
    for (const auto& word : _level->levelSaveData->foundWords) RemoveWord(word);
    MarkHintedCells();
    // An empty word tells FindCell that nothing is selected and a new draw is due.
    _data->SelectedWord = _currentWordData ? _currentWordData->Word : std::string();
    DataController::Instance()->Save();
}

void ButterflyModifier::RemoveWord(const std::string& word) {
    if (std::erase(_words, word) == 0) return;
    for (const auto& cell : _grid->GetWordBoardCells(*LevelWord(word))) CloseCell(*cell);
}

void ButterflyModifier::MarkHintedCells() {
    const auto& hints = _level->levelSaveData->hintIndicesUsed;
    for (const auto& word : _words) {
        auto hinted = hints.find(word);
        if (hinted == hints.end()) continue;
        auto cells = _grid->GetWordBoardCells(*LevelWord(word));
        // The flags and the cells are paired by index, and the shorter list sets the end: 3 flags
        // for 5 cells test the first 3.
        for (std::size_t i = 0; i < std::min(cells.size(), hinted->second.size()); ++i)
            if (hinted->second[i]) CloseCell(*cells[i]);
    }
}

void ButterflyModifier::CloseCell(const WordBoardCell& cell) {
    if (auto info = InfoOf(cell)) info->IsAvailable = info->IsSelected = false;
}

Task<bool> ButterflyModifier::PlaceItem() {
    co_await Seconds(0.15);
    FindCell();
    // During the delay the event may have ended; a missing cell means that no word has a free
    // letter left.
    if (!_currentCell || !_coreEventsData->IsEventActive()) co_return false;
    _includeModifier = _isPlaying = true; // who is quick collects it before it has shown up
    co_await _butterflyAnimation->CreateButterflyObject(_grid->GetAdditionalContainer(), _currentCell,
                                                        ItemSprite());
    UpdateRecord();
    co_return true;
}

// The saved word and its marked cell come first. Failing that, words are drawn until one has a
// free letter, and each that has none leaves _words, so the loop ends at the latest when the list
// is empty and RandomWord gives none. With CAT full and DOG free, drawing CAT first removes it and
// the next draw takes DOG.
void ButterflyModifier::FindCell() {
    Log::Info("Find Cell Spawned");
    if (_data->SelectedWord.empty()) {
        Log::Info("Not selected");
    } else {
        Log::Info("selected word - {}", _data->SelectedWord);
        _currentWordData = LevelWord(_data->SelectedWord);
        if (_currentWordData) _currentCell = SelectedCell(*_currentWordData);
    }
    while (!_currentCell && !TryRandomCell() && _currentWordData) std::erase(_words, _currentWordData->Word);
}

bool ButterflyModifier::TryRandomCell() {
    _currentWordData = RandomWord();
    _currentCell = _currentWordData ? FreeCell(*_currentWordData, true) : Ref<WordBoardCell>();
    return _currentCell.Present();
}

Shared<WordData> ButterflyModifier::RandomWord() const {
    Log::Info("Find random word data. Words count - {}", _words.size());
    auto word = _words.empty() ? Shared<WordData>() : LevelWord(_words[DrawIndex(_words.size())]);
    Log::Info("Founded Word Data - {}", word ? "True" : "False");
    return word;
}

Ref<WordBoardCell> ButterflyModifier::SelectedCell(const WordData& word) const {
    for (const auto& cell : _grid->GetWordBoardCells(word)) {
        auto info = InfoOf(*cell);
        if (!info || !info->IsSelected) continue;
        Log::Info("Found Cell In Word");
        return cell;
    }
    return {};
}

Ref<WordBoardCell> ButterflyModifier::FreeCell(const WordData& word, bool isRandom) {
    Log::Info("wordData - {}", word.Word);
    auto cells = _grid->GetWordBoardCells(word), free = cells;
    std::erase_if(free, [this](const auto& cell) {
        auto info = InfoOf(*cell);
        return !info || !info->IsAvailable || info->IsSelected;
    });
    Log::Info("Founded available cells - {}", free.size());
    // At most one cell is marked, so the old marks go once the filter above has read them.
    for (const auto& info : _data->CellInfos) info->IsSelected = false;
    if (free.empty()) {
        Log::Info("Fail find cell. cells - {}. cellAvailable - {}", cells.size(), free.size());
        return {};
    }
    // A fresh item goes to a drawn cell; one that gives way to a hint takes the first free one, so
    // with cells 0 and 1 closed it goes to cell 2.
    auto cell = free[isRandom ? DrawIndex(free.size()) : 0];
    InfoOf(*cell)->IsSelected = true;
    return cell;
}

void ButterflyModifier::CheckCollected(std::string word) {
    if (!_isPlaying || !_coreEventsData->IsEventActive()) return;
    RemoveWord(word);
    auto found = LevelWord(word);
    // Any word over the cell collects the item, also one that crosses the word it was placed for.
    bool isCollected = found && _currentCell && found->Covers(_currentCell->Row, _currentCell->Col);
    if (isCollected) {
        ++_data->ItemCollectedCount; // saved together with the word
        // Cleared before UpdateRecord, so that an empty word is saved and the next FindCell does
        // not look for the old one.
        _currentWordData = {};
        _currentCell = {};
    }
    UpdateRecord();
    // Kept in _tasks so that ExitLevel or a new level can drop it midway.
    if (isCollected) _tasks.push_back(Collect());
}

// The next item comes while this one flies.
Task<> ButterflyModifier::Collect() {
    // The flight starts before PlaceItem, since it copies the object that PlaceItem then moves to
    // the next cell.
    auto flight = _butterflyAnimation->StartCollectedAnimationAsync(_butterflyPanel->GetIconRectTransform());
    bool isPlaced = co_await PlaceItem();
    co_await flight;
    ButterflyReceived.Raise();
    // With no cell left this turns false, and CheckCollected and OnHintShown then return at once.
    _isPlaying = _currentCell.Present();
    if (isPlaced) _gameScreen->TryShowModifierTutorial(true);
}

// The item moves off a letter that a hint has opened, as long as its word has another.
void ButterflyModifier::OnHintShown(Shared<WordData> word, int letterIndex) {
    if (!_isPlaying || _level->levelSaveData->IsFound(word->Word)) return;
    auto hinted = _grid->GetWordBoardCells(*word).at(static_cast<std::size_t>(letterIndex));
    CloseCell(*hinted);
    UpdateRecord();
    if (hinted != _currentCell) return;
    // The search goes through the item's own word, which may differ from the hinted one where two
    // words cross.
    if (auto free = FreeCell(*_currentWordData, false)) {
        _currentCell = free;
        _butterflyAnimation->StartAnimationAsync(free->GetModifierContainer());
    } else if (auto info = InfoOf(*hinted)) {
        info->IsSelected = true;
    }
}

void ButterflyModifier::ExitLevel() {
    // A placement still waiting is dropped first, so that it cannot bring the item back after it
    // is hidden.
    EndTasks();
    _butterflyPanel->Disable();
    _butterflyAnimation->Dispose();
    _isPlaying = false;
}

void ButterflyModifier::SetPanelActive(bool isActive) {
    // _includeModifier is off from the start of PlayLevel until PlaceItem has found a cell, so the
    // screen coming up before that does not bring out the panel.
    _butterflyPanel->SetActive(isActive && _includeModifier);
}

Shared<WordData> ButterflyModifier::LevelWord(const std::string& word) const {
    return _level->levelData->GetLevelWordData(word);
}

Shared<ButterflyModifier::CellInfo> ButterflyModifier::InfoOf(const WordBoardCell& cell) const {
    // Records are matched by row and column, the two values that GenerateCells gave them.
    for (const auto& info : _data->CellInfos)
        if (info->Row == cell.Row && info->Col == cell.Col) return info;
    return {};
}

// An event must be active: PlaceItem checks this before its call, and ExitLevel drops the tasks
// when the event completes.
Shared<Sprite> ButterflyModifier::ItemSprite() const {
    return _spritesConfig->GetSprite(
        _coreEventsConfig->GetEventById(_coreEventsData->ActiveEvent()->Id())->IconItemKey());
}

} // namespace Quillmere
