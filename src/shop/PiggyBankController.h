#pragma once

#include "core/Singleton.h"
#include "core/data/RewardItemInfo.h"
#include "shop/PiggyBankConfig.h"

namespace Quillmere {

// What is in the piggy bank, what a won level adds to it, and what its buyer gets. The level that was won is
// the one before the current level.
class PiggyBankController : public Singleton<PiggyBankController> {
public:
    struct LevelShare {
        int added = 0;
        bool isFull = false; // too full for all of it
    };

    static void Describe(TypeBuilder& type) { type.Base<Component>(); }

    bool IsPiggyBankOpen(int currentLevel) const {
        return currentLevel > _config->neededLevelForShowPiggyBank;
    }
    int GetCurrentBalance() const;
    bool UseGems() const { return _config->useGems; }
    bool UseFillScreen() const { return _config->_useFillScreen; }
    int MaxCoinsCount() const { return _config->maxCoinsCount; }
    int MaxGemsCount() const { return _config->maxCountGems; }
    int MaxBalance() const { return UseGems() ? MaxGemsCount() : MaxCoinsCount(); }
    int MinGemsCount() const { return _config->minCountGems; }
    int NeededLevelForShowPiggyBank() const { return _config->neededLevelForShowPiggyBank; }
    float LevelRewardProcent() const { return static_cast<float>(_config->levelRewardProcent); }
    int GemsRewardForLevel() const { return _config->gemsRewardForLevel; }

    bool IsFillScreenDue() const; // after the level that was won
    int RewardForLevel() const;
    int LevelFill(int firstReward); // what the level adds; the first one begins with an empty bank
    bool Fill(int value);           // true when it is full then
    bool FillWithoutCoinsLimit(int value);

    void PutLevelShare(bool isReplay); // before the save that ends the level
    LevelShare TakeLevelShare();       // for the screen that shows it; nothing the second time

    bool CanBuy() const;
    std::vector<Shared<RewardItemInfo>> TakeOut(); // for its buyer

protected:
    void OnCreate() override;

private:
    LevelShare FillForLevel();

    Shared<PiggyBankConfig> _config;
    LevelShare _levelShare; // is in the bank, but was not shown yet
};

} // namespace Quillmere
