/*
 * Plays a level to its end on demand and edits the record and the boosters around it. The base
 * class calls IsDue on its frames, and that rests on CurrentLevelScreen and the state of the
 * level. Both win buttons go through BeginWin, which keeps one running win in _winning; the win
 * with the maximum score fills the record first and then joins the plain win. The booster buttons
 * act on _activeBooster, which the switches set, and the bottom panel lists the words still to be
 * found, gathered anew at each opening.
 */
#include "cheats/views/GameBoardCheatsView.h"

#include "core/GameManager.h"
#include "core/configs/BalanceConfig.h"
#include "core/configs/SharedConfigs.h"
#include "core/data/Data.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/CoreRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "core/services/GlobalServiceBase.h"
#include "daily/DailyLevelInfo.h"
#include "daily/GameBoardLogic.h"
#include "daily/grid/GameBoardTutorial.h"
#include "economy/CurrencyService.h"
#include "level/BoosterService.h"
#include "level/ExtraWordsConfig.h"
#include "level/GameController.h"
#include "level/GameControllerConnectWord.h"
#include "level/screens/GameScreen.h"
#include "ui/GUIController.h"

#include <algorithm>

namespace Quillmere {

constexpr int BoosterPortion = 10, MostBoosters = 9998;

void GameBoardCheatsView::Describe(TypeBuilder& type) {
    FIELDS(type.Base<ScreenCheatsView>(), GameBoardCheatsView, _win, _winWithMaxScore, _clearMistakes,
           _completeExtraWords, _openBottomPanel, _closeBottomPanel, _addBoosterButton, _resetBoosterButton,
           _contentPanel, _boosterSwitchPrefab, _boosterSwitchContainer, _boosterCountLabel, _wordLabelPrefab,
           _wordsContainer);
}

void GameBoardCheatsView::OnInitialized() {
    _winning.Drop();
    _gameController = GameManager::Instance()->GameController();
    _gameControllerWordConnect = GameManager::Instance()->GameControllerWordConnect();
    _sessionGameBoardInfo = RepositoryBase::CoreRepository().WordConnectGameBoard.get();
    _boosterService = Service<BoosterService>();
    _currencyService = Service<CurrencyService>();
}

// Subscribe and Unsubscribe both walk this one table, so a button added here is attached and
// detached alike.
std::vector<std::pair<Ref<Button>, GameBoardCheatsView::Press>> GameBoardCheatsView::Buttons() const {
    return {{_win, &GameBoardCheatsView::OnWinButtonClicked},
            {_winWithMaxScore, &GameBoardCheatsView::OnWinWithMaxScoreButtonClicked},
            {_clearMistakes, &GameBoardCheatsView::OnClearMistakesClicked},
            {_completeExtraWords, &GameBoardCheatsView::OnCompleteExtraWordsClicked},
            {_openBottomPanel, &GameBoardCheatsView::OnOpenBottomPanelClicked},
            {_closeBottomPanel, &GameBoardCheatsView::OnCloseBottomPanelClicked},
            {_addBoosterButton, &GameBoardCheatsView::OnAddBoosterButtonClicked},
            {_resetBoosterButton, &GameBoardCheatsView::OnResetBoosterButtonClicked}};
}

void GameBoardCheatsView::Subscribe() {
    for (const auto& [button, press] : Buttons()) button->clicked.Add(this, press);
}
void GameBoardCheatsView::Unsubscribe() {
    for (const auto& [button, press] : Buttons()) button->clicked.Remove(this, press);
}

void GameBoardCheatsView::Show() {
    SetupBoosterPanel();
    BaseCheatsView::Show();
}

void GameBoardCheatsView::Hide() {
    // The word list is closed along with the view, so that it does not come back with words from
    // an earlier moment.
    _contentPanel->SetActive(false);
    BaseCheatsView::Hide();
}

// The small level inside the story is none of these.
Ref<LevelScreen> GameBoardCheatsView::CurrentLevelScreen() const {
    auto type = _gameController->CurrentGameType();
    // Any other game type gives an empty reference, which makes both IsDue and CanPress false.
    if (type != GameTypeEnum::None && type != GameTypeEnum::DailyLevel) return {};
    return GUIController::Instance()->CurrentScreen().As<LevelScreen>();
}

// A completed level hides the view even while its screen is still the current one.
bool GameBoardCheatsView::IsDue() const {
    return CurrentLevelScreen() && _gameController->GameLevelState != GameLevelStateEnum::Completed;
}

bool GameBoardCheatsView::IsDaily() const {
    return GameManager::Instance()->CurrentGameType == GameTypeEnum::DailyLevel;
}

bool GameBoardCheatsView::CanPress() const {
    auto screen = CurrentLevelScreen();
    return screen && screen->CanUseButton();
}

void GameBoardCheatsView::BeginWin(Task<> (GameBoardCheatsView::*win)()) {
    // An unfinished _winning refuses a second press while the first win still waits in one of its
    // Until steps; without that the rewards could be earned twice.
    if (!CanPress() || !_winning.Finished() ||
        _gameController->GameLevelState == GameLevelStateEnum::Completed)
        return;
    Hide();
    _winning = (this->*win)();
}

// A daily puzzle has no score, and leaves the record of the other level alone.
Task<> GameBoardCheatsView::WinWithMaxScore() {
    // The record is filled before the win, and the extra words come last because they are the step
    // that has to be waited for.
    if (!IsDaily()) {
        _sessionGameBoardInfo->ClearMistakes();
        _sessionGameBoardInfo->ResetStartTime();
        CompleteComboDirty();
        co_await CompleteExtraWordsAsync();
    }
    co_await WinCurrentLevel();
}

Task<> GameBoardCheatsView::WinCurrentLevel() {
    // CanPress reads this same flag, so from here on neither a win nor the word list can be
    // started from the view.
    CurrentLevelScreen()->SetCanUseButton(false);
    _gameController->CurrentGameLogic()->GameBoardTutorial()->StopTutorial(false);
    if (!IsDaily()) _gameControllerWordConnect->LeaveLevel(); // a word in flight would win it once more
    // The combo that is still flying has to land before the rewards are counted and the level is
    // closed. The lambda holds its own copy of the screen reference, as it is asked again after
    // this statement has suspended.
    co_await Until(
        [screen = _gameControllerWordConnect->GetGameScreen()] { return !screen->IsAnimateFlyCombo(); });
    // The rewards are stored in the controller and earned before LevelComplete or
    // DailyLevelComplete runs.
    SetLevelReward();
    if (_gameController->IsCanShowComboBonus() && _gameController->CurrentGameType() == GameTypeEnum::None)
        SetComboReward();
    // This is the state that IsDue and BeginWin test, so the view stays away and no further win
    // begins once it is set.
    _gameController->GameLevelState = GameLevelStateEnum::Completed;
    if (!IsDaily()) co_return _gameController->LevelComplete();
    // The day is passed here only if the board was not solved already; the daily completion
    // follows in both cases.
    if (!_gameController->CurrentGameLogic()->IsLevelComplete()) _gameController->PassDay();
    _gameController->DailyLevelComplete();
}

void GameBoardCheatsView::SetLevelReward() {
    // The reward is counted for all the words of the level, however many were found: 2 coins a
    // word and 15 words give 30.
    int coins = _gameController->GetRewardCollectWord() * _gameController->CurrentWordsCount;
    _gameController->CoinsReceivedForLevel = coins;
    _currencyService->EarnCurrency(RewardTypeEnum::Money, coins, EarnedSource::Cheats);
}

void GameBoardCheatsView::SetComboReward() {
    const auto& rewards = *RepositoryBase::ConfigRepository().Balance->RewardInfo;
    int level = DataController::Instance()->GetGameData()->CurrentLevel;
    int length = _gameController->GetComboWordsMax();
    // Whole combos only: 17 words with a combo length of 5 make 3, and at a prize of 20 they bring
    // 60 coins. A length of zero means no combos and also avoids dividing by zero.
    int combos = length == 0 ? 0 : _gameController->CurrentWordsCount / length;
    int coins = combos * rewards.GetLevelReward(level)->comboPrizeMoney;
    _gameController->CoinsComboReceived = coins;
    _currencyService->EarnCurrency(RewardTypeEnum::Money, coins, EarnedSource::Cheats);
}

void GameBoardCheatsView::OnClearMistakesClicked() { _sessionGameBoardInfo->ClearMistakes(); }

void GameBoardCheatsView::CompleteExtraWords() {
    auto& record = *_sessionGameBoardInfo;
    int needed = RepositoryBase::ConfigRepository().ExtraWords->GetRewardExtraWordsCount(
        record.RewardExtraWordsFoundCountIndex());
    // With 10 needed and 7 found, TEST0, TEST1 and TEST2 are added. When enough are found already
    // the difference is zero or less and the loop does nothing.
    int missing = needed - record.FoundsExtraWordCount();
    for (int i = 0; i < missing; ++i) record.AddFoundExtraWord("TEST" + std::to_string(i));
}

Task<> GameBoardCheatsView::CompleteExtraWordsAsync() {
    auto level = CurrentLevelScreen();
    CompleteExtraWords();
    // Filling the jar may bring up another screen, so the win goes on only when the same level
    // screen is current again, showed and open to presses.
    co_await Until([level] {
        return GUIController::Instance()->CurrentScreen() == level && level->IsShowed() &&
               level->CanUseButton();
    });
}

void GameBoardCheatsView::CompleteComboDirty() {
    // Tops the combo up to its full length before completing it: a maximum of 5 and a value of 2
    // take three more.
    int missing = _gameController->GetComboWordsMax() - _sessionGameBoardInfo->ComboValue();
    for (int i = 0; i < missing; ++i) _sessionGameBoardInfo->AddCombo();
    _sessionGameBoardInfo->ComboCompleted();
}

// Those that are counted; the others are free or belong to the daily board.
void GameBoardCheatsView::SetupBoosterPanel() {
    // The switches are made once and kept, so later shows leave the list and the chosen booster as
    // they are.
    if (!_boosterSwitchList.empty()) return;
    auto sprites = RepositoryBase::ConfigRepository().Sprites();
    for (const auto& booster : RepositoryBase::ConfigRepository().Boosters->boosterInfo) {
        auto type = booster->BoosterType;
        if (type == BoosterType::Shuffle || type == BoosterType::Shake || type == BoosterType::Rocket ||
            type == BoosterType::Flashlight)
            continue;
        auto choice =
            _boosterSwitchList.emplace_back(Object::Copy(_boosterSwitchPrefab, _boosterSwitchContainer));
        choice->Initialize(type, sprites->GetSprite(booster->BoosterSpriteKey));
        // The handler is attached before Select is called below, so that a selection made there
        // can reach it and set _activeBooster.
        choice->BoosterSelected.Add(this, &GameBoardCheatsView::BoosterSwitchHandler);
    }
    if (!_boosterSwitchList.empty()) _boosterSwitchList.back()->Select();
}

void GameBoardCheatsView::BoosterSwitchHandler(BoosterType type) {
    _activeBooster = type;
    // The add and reset buttons call this handler too, which reads the count again from the
    // service instead of working it out.
    _boosterCountLabel->text = std::to_string(_boosterService->GetBoosterCount(type));
}

void GameBoardCheatsView::OnAddBoosterButtonClicked() {
    // A portion that would pass the limit is refused whole, not cut down: 9988 still goes up to
    // 9998, while 9989 stays.
    if (_boosterService->GetBoosterCount(_activeBooster) + BoosterPortion > MostBoosters) return;
    _boosterService->EarnBooster(_activeBooster, BoosterPortion, EarnedSource::Cheats);
    BoosterSwitchHandler(_activeBooster);
}

void GameBoardCheatsView::OnResetBoosterButtonClicked() {
    // Spending the entire count brings the booster to zero through the same service that earns it.
    int count = _boosterService->GetBoosterCount(_activeBooster);
    _boosterService->SpentBooster(_activeBooster, count, SpentSource::Cheats);
    BoosterSwitchHandler(_activeBooster);
}

void GameBoardCheatsView::OnOpenBottomPanelClicked() {
    // An open panel is left as it is; to see a fresh list it has to be closed and opened again.
    if (!CanPress() || _contentPanel->IsSwitchedOn()) return;
    SetupWordsPanel();
    _contentPanel->SetActive(true);
}

void GameBoardCheatsView::SetupWordsPanel() {
    // The exchange empties the member first, so the list never holds labels that are already
    // destroyed.
    for (const auto& label : std::exchange(_activeWordLabels, {})) label->Destroy();
    for (const auto& word : WordsLeft()) {
        auto label = _activeWordLabels.emplace_back(Object::Copy(_wordLabelPrefab, _wordsContainer));
        label->GetDown<Text>()->text = word;
    }
}

std::vector<std::string> GameBoardCheatsView::WordsLeft() const {
    std::vector<std::string> words;
    // The two kinds of level keep their found words in different places: the daily board answers
    // for itself, while a word-connect level is checked against the session record.
    if (IsDaily()) {
        auto board = _gameController->CurrentGameLogic();
        std::ranges::copy_if(board->ActiveLevelData()->Words(), std::back_inserter(words),
                             [&](auto& word) { return !board->IsWordFoundForKey(word); });
        return words;
    }
    for (const auto& word : _gameControllerWordConnect->CurrentActiveLevel->levelData->Words())
        if (!_sessionGameBoardInfo->IsWordFound(word->Word)) words.push_back(word->Word);
    return words;
}

} // namespace Quillmere
