/*
 * Fills the piggy bank after a won level, keeps the share of that level until a screen shows it,
 * and empties the bank for its buyer. The balance lives in the game data, as coins or gems
 * depending on the config, and the methods change it in place without saving.
 */
#include "shop/PiggyBankController.h"

#include "core/GameManager.h"
#include "core/Numbers.h"
#include "core/SingletonBody.h"
#include "core/data/Data.h"
#include "core/data/GameData.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "level/GameController.h"

namespace Quillmere {

template class Singleton<PiggyBankController>;

static GameData& Game() { return *DataController::Instance()->GetGameData(); }

// Returns a reference into the game data, so writing to it changes the balance itself.
static int& BalanceOf(const PiggyBankConfig& config) {
    return config.useGems ? Game().CurrentPiggyBankGems : Game().CurrentPiggyBankMoney;
}

void PiggyBankController::OnCreate() {
    Host().KeepOnSceneChange();
    _config = RepositoryBase::ConfigRepository().PiggyBank;
}

int PiggyBankController::GetCurrentBalance() const { return BalanceOf(*_config); }

bool PiggyBankController::IsFillScreenDue() const { return _config->_useFillScreen && _levelShare.added > 0; }

int PiggyBankController::RewardForLevel() const {
    if (_config->useGems) return _config->gemsRewardForLevel;
    auto game = GameManager::Instance()->GameController();
    int levelCoins = game->GetRewardCollectWord() * game->CurrentWordsCount;
    float part = LevelRewardProcent() * 0.01f;
    // With 5 percent, 10 coins a word and 8 words the share is 4. With 1 coin and 6 words it is
    // 0.3, which rounds to 0 and is raised to 1.
    return std::max(RoundToEven(static_cast<double>(part * static_cast<float>(levelCoins))), 1);
}

int PiggyBankController::LevelFill(int firstReward) {
    // With a needed level of 15 the first share falls at current level 16, the first at which the
    // bank is open.
    if (Game().CurrentLevel != _config->neededLevelForShowPiggyBank + 1) return RewardForLevel();
    Game().CurrentPiggyBankMoney = 0;
    return firstReward;
}

bool PiggyBankController::Fill(int value) {
    int& balance = BalanceOf(*_config);
    Increase(balance, value);
    // Landing exactly on the limit is not yet full. With a limit of 1920, 1900 and 20 give false,
    // while 1900 and 30 give true and leave 1920.
    if (balance <= MaxBalance()) return false;
    balance = MaxBalance();
    return true;
}

bool PiggyBankController::FillWithoutCoinsLimit(int value) {
    Increase(BalanceOf(*_config), value);
    int& gems = Game().CurrentPiggyBankGems;
    // Coins may pass their limit here. Gems are capped, and unlike in Fill, reaching the cap
    // exactly counts as full.
    if (gems < _config->maxCountGems) return false;
    gems = _config->maxCountGems;
    return true;
}

PiggyBankController::LevelShare PiggyBankController::FillForLevel() {
    int added = LevelFill(UseFillScreen() ? _config->startRewardGems : _config->startReward);
    return {added, UseFillScreen() ? FillWithoutCoinsLimit(added) : Fill(added)};
}

// A replay adds nothing: it shows the share of the first play, if the game was not closed since.
void PiggyBankController::PutLevelShare(bool isReplay) {
    if (!isReplay) _levelShare = IsPiggyBankOpen(Game().CurrentLevel) ? FillForLevel() : LevelShare();
}

PiggyBankController::LevelShare PiggyBankController::TakeLevelShare() {
    return std::exchange(_levelShare, {});
}

bool PiggyBankController::CanBuy() const {
    int balance = GetCurrentBalance();
    // Coins can be sold from 1 upwards, gems only from the configured minimum.
    return balance > 0 && (!_config->useGems || balance >= _config->minCountGems);
}

std::vector<Shared<RewardItemInfo>> PiggyBankController::TakeOut() {
    // The bank is emptied before the rewards are built, so a second call yields a reward of 0.
    // With 1320 needed, 1400 coins bring the diamond bonus and 1300 do not.
    int balance = std::exchange(BalanceOf(*_config), 0);
    if (_config->useGems) return {MakeShared<RewardItemInfo>(RewardTypeEnum::Diamond, balance)};
    std::vector rewards{MakeShared<RewardItemInfo>(RewardTypeEnum::Money, balance)};
    if (balance >= _config->neededMoneyForDiamondBonus)
        rewards.push_back(MakeShared<RewardItemInfo>(RewardTypeEnum::Diamond, _config->diamondBonusCount));
    return rewards;
}

} // namespace Quillmere
