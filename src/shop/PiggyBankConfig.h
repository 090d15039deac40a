#pragma once

#include "shop/PurchaseInfo.h"

namespace Quillmere {

// The piggy bank that fills with each won level, and is sold. It holds coins or, with `useGems`, diamonds.
struct PiggyBankConfig : Record {
    int startReward = 720; // with the first level
    int maxCoinsCount = 1920;
    int neededLevelForShowPiggyBank = 15; // open above it
    int neededMoneyForDiamondBonus = 1320, diamondBonusCount = 100;
    int levelRewardProcent = 5; // of the coins that the level's words paid
    Shared<PurchaseInfo> _purchaseInfo = MakeShared<PurchaseInfo>();
    bool useGems = false;
    int startRewardGems = 720; // the same as `startReward`, on the fill screen
    int minCountGems = 720;    // less is not sold
    int maxCountGems = 720;
    int gemsRewardForLevel = 50;
    bool _useFillScreen = false; // a screen of its own after each level, in place of the widget
    std::string _userCardProperty;

    static void Describe(TypeBuilder& type);
};

} // namespace Quillmere
