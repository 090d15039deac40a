/*
 * Follows the found and failed words of a board, keeps the combo in the session and passes rewards
 * and progress to the listeners. Init or Begin comes first, then SetLevelWordsCount and
 * AddComboListener, since Begin drops the earlier listeners. WordFound raises the combo, and
 * WordCollected reads it to tell progress and detect completion. CollectionFail counts a mistake
 * and breaks a combo that is not yet complete.
 */
#include "level/GameBoardReward.h"

#include "core/GameManager.h"
#include "core/configs/BalanceConfig.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/CoreRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "core/services/GlobalServiceBase.h"
#include "economy/QMEnumConvertor.h"
#include "engine/data/Letters.h"
#include "level/GameController.h"
#include "level/SessionGameBoardInfo.h"
#include "services/analytics/AnalyticsService.h"

namespace Quillmere {

// Uses the session of the common game board; Begin takes whichever session it is given.
GameBoardReward& GameBoardReward::Init(Ref<IUiRewardListener> rewardListener, Action onRewardChanged) {
    Begin(RepositoryBase::CoreRepository().CommonGameBoard.get(), std::move(rewardListener),
          std::move(onRewardChanged));
    return *this;
}

void GameBoardReward::Begin(Ref<SessionGameBoardInfo> session, Ref<IUiRewardListener> rewardListener,
                            Action onRewardChanged) {
    _gameData = DataController::Instance()->GetGameData();
    _analyticsService = Service<AnalyticsService>();
    _sessionGameBoardInfo = std::move(session);
    _comboListeners.clear();
    _rewardListener = std::move(rewardListener);
    _onRewardChanged = std::move(onRewardChanged);
}

GameBoardReward& GameBoardReward::SetLevelWordsCount(int count) {
    _currentLevelWordsCount = count;
    // Read once here, so this must run before the first WordCollected, which compares the combo
    // with it.
    _comboMax = GameManager::Instance()->GameController()->GetComboWordsMax();
    return *this;
}

// A null listener is not stored, but the reward is still read again from the config and shown to
// all listeners already added.
GameBoardReward& GameBoardReward::AddComboListener(Ref<IComboListener> listener) {
    if (listener) _comboListeners.push_back(std::move(listener));
    _comboRewardValue = RepositoryBase::ConfigRepository().Balance->RewardInfo->ComboReward;
    for (const auto& one : _comboListeners) one->SetComboBonusText(_comboRewardValue);
    return *this;
}

void GameBoardReward::TellProgress(int comboValue, Vector2 wordPosition) {
    for (const auto& one : _comboListeners)
        if (one) one->OnComboProgress(comboValue, _comboMax, _comboRewardValue, wordPosition);
}

// An extra word neither raises the combo nor brings a reward here. The tiles are taken by value so
// that the coroutine owns them while it is suspended.
Task<> GameBoardReward::WordFound(bool isExtraWord, std::vector<Ref<Object>> tiles) {
    if (isExtraWord) co_return;
    _sessionGameBoardInfo->AddCombo();
    int reward = GameManager::Instance()->GameController()->GetRewardCollectWord();
    _onRewardChanged();
    if (_rewardListener) co_await _rewardListener->OnUiRewardChange(tiles.front(), {}, reward);
}

// Tells nothing below the level that opens combos, in special game types or once the combo is past
// its maximum. With _comboMax at 5, a value of 5 is told and completes the combo, while 6 returns
// early. The tiles must not be empty, as the last one gives the position.
void GameBoardReward::WordCollected(const std::vector<Ref<Object>>& tiles) {
    int openCombo = RepositoryBase::ConfigRepository().Balance->gameFeatureInfo->openCombo;
    if (_gameData->CurrentLevel < openCombo ||
        GameManager::Instance()->CurrentGameType != GameTypeEnum::None ||
        _sessionGameBoardInfo->ComboValue() > _comboMax)
        return;
    TellProgress(_sessionGameBoardInfo->ComboValue(), tiles.back()->WorldPosition());
    if (_sessionGameBoardInfo->ComboValue() != _comboMax) return;
    _sessionGameBoardInfo->ComboCompleted();
    _analyticsService->CreateEvent(Events::ComboCompleted)
        .AddParameter(Parameters::Type, "word_connect")
        .SendEvent();
}

void GameBoardReward::CollectionFail(const std::string& word) {
    // A single letter is no mistake. The length is taken in UTF-16 units because a letter such as
    // "é" already has two bytes in UTF-8.
    if (Letters::ToUtf16(word).size() < 2) return;
    _sessionGameBoardInfo->AddMistake();
    std::string gameType = QMEnumConvertor::GameTypeEnumToString(GameManager::Instance()->CurrentGameType);
    _analyticsService->CreateEvent(Events::Mistake)
        .AddParameter(Parameters::Word, word)
        .AddParameter(Parameters::GameType, gameType)
        .SendEvent();
    // A completed combo survives a mistake, though the mistake itself has been counted and
    // reported above.
    if (_sessionGameBoardInfo->IsComboCompleted()) return;
    _sessionGameBoardInfo->ClearCombo();
    for (const auto& one : _comboListeners)
        if (one) one->OnFailCombo();
    _analyticsService->CreateEvent(Events::ComboReseted)
        .AddParameter(Parameters::GameType, gameType)
        .SendEvent();
}

} // namespace Quillmere
