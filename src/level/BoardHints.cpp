/*
 * Opens letters and words on the board for the boosters. BoosterUse picks the action: a letter, a
 * whole word or a shuffle happens at once, while the hammer only switches on a mode that ends with
 * a tap on a cell. Single letters go through ShowLetterForHint, which writes the save data first,
 * then looks for words that are now full, and then shows the letter. OnBoosterUsed follows a
 * successful action, to play the sound, take the booster and report to the controller. The
 * selecting flag and the current level are shared with the controller.
 */
#include "level/BoardHints.h"

#include "core/GameManager.h"
#include "core/StringParser.h"
#include "core/ZampUnifiedControl.h"
#include "core/repositories/CoreRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/services/GlobalServiceBase.h"
#include "core/sound/SoundManager.h"
#include "engine/async/Scheduler.h"
#include "engine/data/Log.h"
#include "engine/platform/Random.h"
#include "level/BoosterService.h"
#include "level/GameController.h"
#include "level/GameControllerConnectWord.h"
#include "level/LetterWheel.h"
#include "level/SessionGameBoardInfo.h"
#include "level/WordConnectGameBoardLogic.h"
#include "level/screens/BoostersContainer.h"
#include "level/screens/GameScreen.h"
#include "services/analytics/AnalyticsService.h"
#include "ui/tutorial/TutorialManager.h"

#include <algorithm>

namespace Quillmere {

using SelectedType = WordBoardCell::SelectedType;

// The index must not be negative: -1 would turn into a huge position.
static std::size_t At(int index) { return static_cast<std::size_t>(index); }

void BoardHints::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), BoardHints, numToShowForMultiHint, _secondsBeforeShowLettersInWordBooster);
}

void BoardHints::Initialize(Ref<GameControllerConnectWord> controller) {
    _controller = std::move(controller);
    _boosterService = Service<BoosterService>();
    _sessionGameBoardInfo = RepositoryBase::CoreRepository().WordConnectGameBoard.get();
}

void BoardHints::BoosterUse(BoosterType type) {
    if (!_controller->GetGameScreen()->CanUseButton()) return;
    auto tutorials = TutorialManager::Instance();
    if (!ZampUnifiedControl::Instance()->IsDisableTutorial() && tutorials->IsShowTutorial())
        tutorials->BreakCurrentStep();
    switch (type) {
    case BoosterType::Shuffle: {
        bool shuffled = _controller->GetLetterWheel()->Scramble();
        Service<AnalyticsService>()
            ->CreateEvent(Events::ShuffleUsed)
            .AddParameter(Parameters::Type,
                          StringParser::NameFormation(
                              NameOf(GameManager::Instance()->GameController()->CurrentGameType())))
            .SendEvent();
        // The event above is sent for each tap, but the sound is kept for a wheel that did change.
        if (shuffled) OnBoosterUsed(type);
        return;
    }
    case BoosterType::Letter:
        TutorialManager::Instance()->SetComplete(TutorialType::Booster, 0);
        ShowHint(_controller->CurrentActiveLevel);
        return OnBoosterUsed(type);
    case BoosterType::Hammer: return TogglePlayerSelectingHint(); // spent when a cell is picked
    case BoosterType::Fireworks:
        // With no word left to open nothing happens, and the booster is kept.
        if (ShowRandomWord()) OnBoosterUsed(type);
        return;
    default: return OnBoosterUsed(type);
    }
}

void BoardHints::OnBoosterUsed(BoosterType type) {
    Log::Info("Booster Used: {}", NameOf(type));
    if (type == BoosterType::Shuffle)
        return SoundManager::PlayEffect(ClipType::BoosterShuffle); // it costs nothing
    if (type == BoosterType::Letter) SoundManager::PlayEffect(ClipType::BoosterBulp);
    if (type == BoosterType::Hammer) SoundManager::PlayEffect(ClipType::BoosterHammer);
    if (type == BoosterType::Fireworks) SoundManager::PlayEffect(ClipType::BoosterFireworks);
    _boosterService->SpentBooster(type, 1, SpentSource::Level);
    // Raised last, when the booster has acted and been taken, since it also tells whether the
    // board is now complete.
    _controller->BoosterUsed.Raise(_controller->IsBoardComplete(*_controller->CurrentActiveLevel));
}

static bool IsHidden(const ActiveLevel& level, const WordData& word, int letter) {
    return level.levelSaveData->LetterAt(word, letter) == LevelSaveData::Hidden;
}

// Any hidden letter of the word without a hint; -1 when there is none.
int BoardHints::GetHintIndex(const ActiveLevel& level, const WordData& word) const {
    if (level.levelSaveData->IsFound(word.Word)) return -1;
    const auto& hints = level.levelSaveData->hintIndicesUsed[word.Word];
    std::vector<int> candidates;
    // The list of hints can be shorter than the word, and is empty before the first hint; a letter
    // past its end counts as not hinted. In a word of five letters with 0 and 3 open and no hints,
    // the choice is among 1, 2 and 4.
    for (int i = 0; i < word.Length(); ++i)
        if (IsHidden(level, word, i) && !(At(i) < hints.size() && hints[At(i)])) candidates.push_back(i);
    return candidates.empty() ? -1 : Random::OneOf(candidates);
}

void BoardHints::ShowHint(const Shared<ActiveLevel>& level) {
    Shared<WordData> chosen;
    int position = -1;
    for (const auto& word : level->levelData->Words()) {
        int index = GetHintIndex(*level, *word);
        // The lowest position wins, and on a tie the earlier word stays: picks of 2, 0 and 0 give
        // the second word's first letter. As each word's pick is random, this need not be the
        // lowest hidden position of all.
        if (index == -1 || (chosen && index >= position)) continue;
        chosen = word;
        position = index;
    }
    if (chosen) ShowLetterForHint(level, chosen, position);
}

void BoardHints::SetHintLetterWithoutWordShowAnimation(const ActiveLevel& level, const WordData& word,
                                                       int letterIndex) {
    auto& hints = level.levelSaveData->hintIndicesUsed[word.Word];
    // Must come before the write below, as the list may still be empty; it grows to the number of
    // letters and is never cut.
    hints.resize(std::max(hints.size(), word.Letters.size()));
    hints[At(letterIndex)] = true;
    level.levelSaveData->Reveal(word, letterIndex);
}

void BoardHints::ShowLetterForHint(const Shared<ActiveLevel>& level, const Shared<WordData>& word,
                                   int letterIndex) {
    // The letter has to be in the save data before the next line looks for words that it has
    // filled.
    SetHintLetterWithoutWordShowAnimation(*level, *word, letterIndex);
    _controller->EndAfter(ShowFilledWords(word));
    _controller->GetWordBoardGrid()->ShowLetterForHint(*word, letterIndex);
    _controller->BoosterHintShowed.Raise(word, letterIndex);
}

// The word and those that cross it, as far as their last letter has come.
Task<> BoardHints::ShowFilledWords(Shared<WordData> word) {
    std::vector<Task<>> rewards;
    // These checks run during the call, as this is no coroutine; only the rewards are left for the
    // caller to wait for.
    if (_controller->CheckIsFoundWord(*word))
        rewards.push_back(_controller->GetWordConnectLogic()->OnWordFoundedAsync(
            _controller->GetWordBoardGrid()->ShowWord(*word, SelectedType::Hint)));
    // Done even if the word itself is not full, because one letter can complete a crossing word.
    rewards.push_back(_controller->CheckNewFoundWords(word));
    return All(std::move(rewards));
}

void BoardHints::ShowMultiHint(const Shared<ActiveLevel>& level, int numberOfHints) {
    std::vector<std::pair<int, int>> hidden;
    const auto& grid = level->levelSaveData->characterGrid;
    for (std::size_t row = 0; row < grid.size(); ++row)
        for (std::size_t col = 0; col < grid[row].size(); ++col)
            if (grid[row][col] == LevelSaveData::Hidden)
                hidden.push_back({static_cast<int>(row), static_cast<int>(col)});
    Random::Shuffle(hidden);
    // Cutting the shuffled list gives a random choice without repeats. With 3 hidden cells and 5
    // hints all 3 are opened; a negative number opens none.
    hidden.resize(std::min(hidden.size(), At(std::max(numberOfHints, 0))));
    for (auto [row, col] : hidden) {
        int letter = 0;
        // A cell for which the level has no word is passed over, so fewer letters than asked for
        // may open.
        if (auto word = level->levelData->GetLevelWordData(row, col, letter))
            ShowLetterForHint(level, word, letter);
    }
}

bool BoardHints::ShowRandomWord() {
    auto level = _controller->CurrentActiveLevel;
    std::vector<Shared<WordData>> open;
    for (const auto& word : level->levelData->Words())
        if (!_sessionGameBoardInfo->IsWordFound(word->Word)) open.push_back(word);
    if (open.empty()) return false;
    _controller->EndAfter(ShowLetterByLetter(level, Random::OneOf(open)));
    return true;
}

// Found at once, like a swiped word; only its letters take their time.
Task<> BoardHints::ShowLetterByLetter(Shared<ActiveLevel> level, Shared<WordData> word) {
    // Level and word are taken by value, so they stay alive through the waits below. The positions
    // are collected here because, once marked, the letters can no longer be told from those that
    // were open before.
    std::vector<int> hidden;
    for (int i = 0; i < word->Length(); ++i) {
        if (!IsHidden(*level, *word, i)) continue;
        hidden.push_back(i);
        // All letters are marked before the first wait, so whatever reads the save data during the
        // animation finds them open.
        SetHintLetterWithoutWordShowAnimation(*level, *word, i);
    }
    _controller->AddFoundWord(*word);
    auto board = _controller->GetWordBoardGrid();
    std::vector<Task<>> rewards;
    for (int letter : hidden) {
        board->ShowLetterForHint(*word, letter);
        co_await Seconds(_secondsBeforeShowLettersInWordBooster);
        // A crossing word is looked for after its letter has had time to appear. The rewards are
        // only collected here, so a long one does not hold up the next letter: four letters take
        // four waits.
        rewards.push_back(_controller->CheckNewFoundWords(word, letter));
    }
    rewards.push_back(
        _controller->GetWordConnectLogic()->OnWordFoundedAsync(board->ShowWord(*word, SelectedType::None)));
    co_await All(std::move(rewards));
}

void BoardHints::SetPlayerSelectingHint(bool isSelecting) {
    _controller->PlayerSelectingHint = isSelecting;
    // The highlight changes together with the flag, so the board shows whether a tap on a cell
    // will be taken as a pick.
    _controller->GetWordBoardGrid()->HighlightAllNotFoundCells(
        _controller->CurrentActiveLevel,
        _controller->GetGameScreen()->GetBoosterTransform(BoosterType::Hammer), isSelecting);
}

void BoardHints::TogglePlayerSelectingHint() {
    if (!_controller->CurrentActiveLevel) return;
    // A second tap on the booster leaves the mode again without spending anything.
    if (_controller->PlayerSelectingHint) return EndPlayerSelectingHint();
    SetPlayerSelectingHint(true);
    _controller->GetGameScreen()->TryShowTutorialBoosterHammer(0.1f);
}

void BoardHints::EndPlayerSelectingHint() {
    SetPlayerSelectingHint(false);
    auto tutorials = TutorialManager::Instance();
    if (!ZampUnifiedControl::Instance()->IsDisableTutorial() && tutorials->IsShowTutorial() &&
        tutorials->CurrentStepType() == TutorialType::Booster_Hammer)
        tutorials->CompleteCurrentStep();
}

void BoardHints::OnWordGridCellClicked(int row, int col) {
    GameManager::Instance()->GameController()->OnHideDropSettingAction.Raise();
    auto level = _controller->CurrentActiveLevel;
    // The grid is read only when a level is there and a pick is awaited. A tap on a cell that is
    // not hidden leaves the mode on, so the player can choose another.
    if (!level || !_controller->PlayerSelectingHint ||
        level->levelSaveData->characterGrid.at(At(row)).at(At(col)) != LevelSaveData::Hidden)
        return;
    int letter = 0;
    auto word = level->levelData->GetLevelWordData(row, col, letter);
    // The mode ends before the letter opens, so handlers called by the reveal find no pick
    // pending.
    EndPlayerSelectingHint();
    ShowLetterForHint(level, word, letter);
    OnBoosterUsed(BoosterType::Hammer);
}

void BoardHints::ShowLetterForTargetHint(const Shared<WordData>& wordData, int letterIndex) {
    EndPlayerSelectingHint();
    // OnBoosterUsed is not called on this path, so no booster is taken here.
    ShowLetterForHint(_controller->CurrentActiveLevel, wordData, letterIndex);
}

} // namespace Quillmere
