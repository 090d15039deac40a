#pragma once

#include "core/Quillmere.h"
#include "engine/data/Enum.h"

namespace Quillmere {

// Saves hold the numbers of all enumerations in this folder: a new member goes last.

// Kind of any reward or price. Infinite energy counts in seconds; Ads is paid by watching a video.
ENUM(RewardTypeEnum, None, Money, Diamond, Energy, Stars, EnergyInfinity, BoosterShuffle, BoosterLamp,
     BoosterLoop, BoosterFirework, BoosterHammer, Tickets, Ads)
// Reward kind of a purchase line.
ENUM(GameRewardTypeEnum, None, Money, BoosterLoop, BoosterLetter, BoosterShuffle, BoosterFireworks,
     BoosterHammer, Energy, Diamond, EnergyInfinity, Stars, NoAds)
ENUM(CurrencyType, Money, Diamond, Ticket, Energy, EnergyInfinite)
ENUM(EconomicOperation, Spent, Bought, Earned)
ENUM(SpentSource, StoryLevel, StoryChapter, Energy, RenovationLevel, RenovationDecor, DailyLevel, Level,
     Booster, Cheats, CleanRenovationLevel, StartStoryLevel, Shop, OpenChest, Chests, ChestsShop, LevelReplay,
     Package)
ENUM(EarnedSource, Chest, DailyReward, LevelCompleted, Ads, ExtraWords, ComboWords, OneButtonOffer, Offer,
     RateUs, RenovationLevelAborting, StoryLevelAborting, Cheats, Gift, DimondsShop, BonusLevel, DailyLevel,
     Level, Shop, WelcomeBackBonus, BuyBoosterItem, Tutorial, EnergyBuyScreen, Package, Offerwall)
ENUM(BoughtSource, Offer, Shop, PiggyBank, EnergyBuyScreen, Package)
ENUM(ChestType, small = 1, middle, big)
// Icon, flying object and sound of a reward on its way.
ENUM(TypeMaterialReward, COINS, TILE, LETTER, SHUFFLE, STAR, GEMS, ENERGY, Particle, GreenDrop, FIREWORK,
     HAMMER, EMPTY, TICKET)

} // namespace Quillmere
