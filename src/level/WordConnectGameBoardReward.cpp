/*
 * Answers a found word on the word connect board in two steps: it tells the combo progress at the
 * cell before the last, then has the listener show the reward between that cell and the last one.
 * Init hands the session and the listener to the base class and has to precede the first word.
 */
#include "level/WordConnectGameBoardReward.h"

#include "core/GameManager.h"
#include "core/configs/BalanceConfig.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/CoreRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "engine/data/Log.h"
#include "level/GameController.h"
#include "level/SessionGameBoardInfo.h"

namespace Quillmere {

GameBoardReward& WordConnectGameBoardReward::Init(Ref<IUiRewardListener> rewardListener,
                                                  Action onRewardChanged) {
    Log::Info("GameBoardReward INIT");
    Begin(RepositoryBase::CoreRepository().WordConnectGameBoard.get(), std::move(rewardListener),
          std::move(onRewardChanged));
    return *this;
}

Task<> WordConnectGameBoardReward::OnWordFounded(std::vector<Ref<WordBoardCell>> cells) {
    // A single cell has no cell before it, so such a list brings neither combo nor reward.
    if (cells.size() < 2) return {};
    const WordBoardCell &beforeLast = *cells[cells.size() - 2], &last = *cells.back();
    ShowCombo(cells, beforeLast);
    return SetReward(beforeLast, last);
}

// It was counted when the word was found.
void WordConnectGameBoardReward::ShowCombo(const std::vector<Ref<WordBoardCell>>& cells,
                                           const WordBoardCell& from) {
    std::string word;
    for (const auto& cell : cells) word += cell->letterText->text;
    int value = _sessionGameBoardInfo->ComboWith(word);
    // With _comboMax at 5, values from 1 to 5 are told, while 0 and 6 pass in silence.
    if (value > 0 && value <= _comboMax) TellProgress(value, from.Host().WorldPosition());
}

Task<> WordConnectGameBoardReward::SetReward(const WordBoardCell& start, const WordBoardCell& end) {
    int reward = GameManager::Instance()->GameController()->GetRewardCollectWord();
    // Without a listener the caller gets an empty task to await.
    return _rewardListener ? _rewardListener->OnUiRewardChange(&start.Host(), &end.Host(), reward) : Task<>();
}

} // namespace Quillmere
