/*
 * Declares the reward for the word connect board, whose private steps both run from OnWordFounded,
 * the combo first and the reward second, once Init has supplied the listener.
 */
#pragma once

#include "level/GameBoardReward.h"

namespace Quillmere {

class WordConnectGameBoardReward : public GameBoardReward {
public:
    static void Describe(TypeBuilder& type) { type.Base<GameBoardReward>(); }
    GameBoardReward& Init(Ref<IUiRewardListener> rewardListener, Action onRewardChanged) override;
    Task<> OnWordFounded(std::vector<Ref<WordBoardCell>> cells) override;

private:
    void ShowCombo(const std::vector<Ref<WordBoardCell>>& cells, const WordBoardCell& from);
    Task<> SetReward(const WordBoardCell& start, const WordBoardCell& end);
};

} // namespace Quillmere
