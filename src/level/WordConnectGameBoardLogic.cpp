/*
 * Runs what follows a judged word by passing it on to the animations, the reward and the tutorial
 * in a fixed order. Initialize collects the session data and the controller, then SetupGame finds
 * the game screen, connects the parts to it and shows it or an event's screen; words can be
 * handled only after both. A found word goes through gems and reward, an extra word through its
 * own flight and perhaps a tutorial.
 */
#include "level/WordConnectGameBoardLogic.h"

#include "core/GameManager.h"
#include "core/repositories/CoreRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "core/sound/SoundManager.h"
#include "engine/data/Log.h"
#include "events/ModifierViewer.h"
#include "events/screens/CoreEventInfoScreen.h"
#include "level/GameController.h"
#include "level/GameControllerConnectWord.h"
#include "level/SelectedLetters.h"
#include "level/SessionGameBoardInfo.h"
#include "level/screens/BoostersContainer.h"
#include "level/screens/GameScreen.h"
#include "ui/GUIController.h"
#include "ui/tutorial/TutorialManager.h"

namespace Quillmere {

void WordConnectGameBoardLogic::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), WordConnectGameBoardLogic, _gameBoardReward, _gameBoardAnimations,
           _gameHintPanel, _gameBoardTutorial, _modifierViewer);
}

// The tutorial gets the letter wheel here, so the controller must have its wheel by now.
void WordConnectGameBoardLogic::Initialize(Ref<GameControllerConnectWord> gameControllerConnectWord) {
    auto& core = RepositoryBase::CoreRepository();
    _gameData = DataController::Instance()->GetGameData();
    _gameController = GameManager::Instance()->GameController();
    _sessionGameBoardInfo = core.WordConnectGameBoard.get();
    _coreEventsData = core.CoreEventData.get();
    _gameControllerConnectWord = std::move(gameControllerConnectWord);
    _gameBoardTutorial->Initialize(_gameControllerConnectWord->GetLetterWheel());
}

void WordConnectGameBoardLogic::SetupGame(int currentLevelWords, Action extraWordPulse) {
    Log::Info("SetupGame");
    _extraWordPulse = std::move(extraWordPulse);
    // Stored before OnBoardCreatedSetup runs, which reads it for the reward.
    _currentLevelWords = currentLevelWords;
    _gameScreen = GUIController::Instance()->FoundScreen<GameScreen>();
    _gameScreen->SetGameLevelInfo(currentLevelWords, _gameController->GetComboWordsMax(),
                                  _gameController->IsCanShowComboBonus());
    OnBoardCreatedSetup();
}

void WordConnectGameBoardLogic::OnBoardCreatedSetup() {
    // The screen is given twice, as reward listener in Init and as combo listener after it, beside
    // the controller's combo effects. No action is passed for reward changes.
    _gameBoardReward->Init(_gameScreen, {})
        .SetLevelWordsCount(_currentLevelWords)
        .AddComboListener(_gameScreen)
        .AddComboListener(_gameController->ComboEffects());
    _gameBoardAnimations->Initialize(_gameScreen, _gameControllerConnectWord);
    if (_gameHintPanel) _gameHintPanel->Init(_gameData->CurrentLevel);
    if (_coreEventsData->IsHasEventToActivate()) // it leads on to the game screen
        GUIController::Instance()->ShowScreen<CoreEventInfoScreen>(false);
    else
        GUIController::Instance()->ShowScreen<GameScreen>(false);
}

bool WordConnectGameBoardLogic::IsExtraWordAlreadyFound(const std::string& word) const {
    return _sessionGameBoardInfo->IsExtraWordFound(word);
}

Task<> WordConnectGameBoardLogic::HandleExtraWordSelected(std::string word,
                                                          Ref<SelectedLetters> selectedLetters) {
    // A repeated extra word only pulses and sounds like a failed swipe; no letters fly and no
    // tutorial is tried.
    if (IsExtraWordAlreadyFound(word)) {
        Log::Info("Extra word already founded");
        _extraWordPulse();
        SoundManager::PlayEffect(ClipType::SwipeFail);
        co_return;
    }
    Log::Info("Extra word founded");
    co_await _gameBoardAnimations->StartAnimateExtraWord(selectedLetters);
    // Once step 0 of the lesson is complete, later extra words end here. Before that the flag is
    // set first and the screen is then asked for its tutorials.
    if (TutorialManager::Instance()->IsTutorialComplete(TutorialType::ExtraWords, 0)) co_return;
    _gameScreen->extraWordFound = true;
    _gameScreen->TryShowTutorials();
}

Task<> WordConnectGameBoardLogic::AnimateLettersToWordList(std::vector<Ref<WordBoardCell>> cells) {
    return _gameBoardAnimations->StartAnimateLetters(std::move(cells));
}

Task<> WordConnectGameBoardLogic::AnimateAwardGems(std::vector<Ref<WordBoardCell>> cells) {
    // A word without diamonds gives back an empty task, which also spares it the 0.1 second pause
    // at the start of StartAnimateAwards.
    if (WordBoardGrid::DiamondsOf(cells) == 0) return {};
    return _gameBoardAnimations->StartAnimateAwards(std::move(cells));
}

Task<> WordConnectGameBoardLogic::OnWordFoundedAsync(std::vector<Ref<WordBoardCell>> cells) {
    // The reward starts after the last gem has landed. The cells are copied into the first call
    // because the second still needs them.
    co_await AnimateAwardGems(cells);
    co_await _gameBoardReward->OnWordFounded(cells);
}

void WordConnectGameBoardLogic::OnWordFounded(const std::vector<Ref<WordBoardCell>>& cells) {
    // Neither task is awaited, so here the reward does not hold back for the gems.
    AnimateAwardGems(cells);
    _gameBoardReward->OnWordFounded(cells);
}

} // namespace Quillmere
