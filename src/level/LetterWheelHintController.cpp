/*
 * Nudges a resting player by making wheel letters pump and gleam one after another. EnableHint
 * decides whether hints run for a level; OnFrame then adds up rest time and starts a hint once it
 * is long enough. While _hintActive is true OnFrame starts no second hint, and clearing it ends
 * the running one at its next letter. Initialize must run before EnableHint, which reads the
 * settings and the controller found there.
 */
#include "level/LetterWheelHintController.h"

#include "core/GameManager.h"
#include "core/configs/BalanceConfig.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/CoreRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "engine/async/Scheduler.h"
#include "engine/data/Letters.h"
#include "engine/platform/Random.h"
#include "level/GameController.h"
#include "level/GameControllerConnectWord.h"
#include "level/LetterWheel.h"
#include "level/SessionGameBoardInfo.h"
#include "level/screens/BoostersContainer.h"
#include "level/screens/GameScreen.h"
#include "ui/GUIController.h"
#include "ui/tutorial/TutorialManager.h"

#include <algorithm>

namespace Quillmere {

void LetterWheelHintController::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), LetterWheelHintController, _letterWheel, _delayBeforeNextLetterShow);
}

void LetterWheelHintController::Initialize() {
    _gameData = DataController::Instance()->GetGameData();
    _settings = RepositoryBase::ConfigRepository().Balance->_letterWheelHintFeatureSettings;
    _sessionGameBoardInfo = RepositoryBase::CoreRepository().WordConnectGameBoard.get();
    _gameScreen = GUIController::Instance()->FoundScreen<GameScreen>();
    _gameControllerConnectWord = GameManager::Instance()->GameControllerWordConnect();
}

void LetterWheelHintController::EnableHint() {
    _levelInRange = _settings->IsLevelInRange(_gameData->CurrentLevel);
    auto level = _gameControllerConnectWord->CurrentActiveLevel;
    // Levels within the range get a word hint; others get letters only if _useForLevelsOutOfRange
    // is set. Without a level, _words has no source and hints stay off.
    _enabledForLevel = _settings->_use && (_levelInRange || _settings->_useForLevelsOutOfRange) && level;
    if (_enabledForLevel) _words = level->levelData->Words();
    StopHint();
}

void LetterWheelHintController::StopHint() {
    _hintActive = false;
    _rested = 0;
}

bool LetterWheelHintController::StopConditionHandler() const {
    return _letterWheel->IsSelectedLetters() || !_gameScreen->CanUseButton() ||
           GUIController::Instance()->CurrentScreen() != _gameScreen ||
           TutorialManager::Instance()->IsShowTutorial();
}

void LetterWheelHintController::OnFrame() {
    if (!_enabledForLevel) return;
    if (StopConditionHandler()) return StopHint();
    if (_hintActive) return;
    _rested += Clock::Delta();
    if (_rested >= _settings->_durationBeforeHintEnabled) StartHint();
}

Task<> LetterWheelHintController::StartHint() {
    _hintActive = true;
    // OnFrame does not count while a hint runs, so the next one waits the full time after this one
    // ends.
    _rested = 0;
    if (_levelInRange)
        co_await ShowWordHintAsync();
    else
        co_await ShowLettersHintAsync();
    _hintActive = false;
}

Task<> LetterWheelHintController::ShowWordHintAsync() {
    // The first word in level order that is not found yet; with none left there is no hint.
    auto hidden = std::ranges::find_if(
        _words, [&](auto& word) { return !_sessionGameBoardInfo->IsWordFound(word->Word); });
    if (hidden == _words.end()) co_return;
    std::vector<Ref<LetterUI>> used;
    for (const std::string& letter : Letters::Split((*hidden)->Word)) {
        if (!used.empty()) co_await Seconds(_delayBeforeNextLetterShow);
        // The first letter shows without a wait; during a later wait StopHint may have been
        // called, and the remaining letters are dropped.
        if (!used.empty() && !_hintActive) co_return;
        auto tile = std::ranges::find_if(_letterWheel->GetLetterUis(), [&](auto& one) {
            return one->letterText->text == letter && std::ranges::find(used, one) == used.end();
        });
        if (tile == _letterWheel->GetLetterUis().end()) co_return;
        used.push_back(*tile);
        (*tile)->Pump();
        (*tile)->Blick();
    }
}

Task<> LetterWheelHintController::ShowLettersHintAsync() {
    int tiles = static_cast<int>(_letterWheel->GetLetterUis().size());
    if (tiles < 2) co_return;
    // At least one tile and never all: five tiles give a count of 1 to 4 and a start of 0 to 3.
    int count = Random::Int(1, tiles - 1), at = Random::Int(0, tiles - 2);
    for (int k = 0; k < count; ++k) {
        if (k > 0) co_await Seconds(_delayBeforeNextLetterShow);
        if (k > 0 && !_hintActive) co_return;
        auto tile = _letterWheel->GetLetterUis().at(static_cast<std::size_t>(at));
        tile->Pump();
        tile->Blick();
        // Wraps at count, which keeps the tiles distinct: count 3 from start 3 shows 3, 0, 1, and
        // from start 1 shows 1, 2, 0.
        at = at + 1 < count ? at + 1 : 0;
    }
}

} // namespace Quillmere
