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
    if (cells.size() < 2) return {};
    const WordBoardCell &beforeLast = *cells[cells.size() - 2], &last = *cells.back();
    ChangeProgressCombo(beforeLast);
    return SetReward(beforeLast, last);
}

void WordConnectGameBoardReward::ChangeProgressCombo(const WordBoardCell& cell) {
    const auto& rules = *RepositoryBase::ConfigRepository().Balance->gameFeatureInfo;
    auto& session = *_sessionGameBoardInfo;
    auto manager = GameManager::Instance();
    if (_gameData->CurrentLevel < rules.openCombo ||
        session.WordsInRow() < rules.showingComboAfterCollectingWords + 1 ||
        manager->CurrentGameType != GameTypeEnum::None ||
        manager->GameController()->CurrentWordsCount < _comboMax)
        return;
    session.AddCombo();
    if (session.ComboValue() > _comboMax) return; // completed before
    TellProgress(cell.Host().WorldPosition());
    if (session.ComboValue() == _comboMax) session.ComboCompleted();
}

Task<> WordConnectGameBoardReward::SetReward(const WordBoardCell& start, const WordBoardCell& end) {
    int reward = GameManager::Instance()->GameController()->GetRewardCollectWord();
    return _rewardListener ? _rewardListener->OnUiRewardChange(&start.Host(), &end.Host(), reward) : Task<>();
}

} // namespace Quillmere
