#pragma once

#include "core/Quillmere.h"
#include "engine/data/Enum.h"

namespace Quillmere {

// Saves hold the numbers of all enumerations in this folder: a new member goes last.

ENUM(ProductIdentificatorType, none, shop_item_001, shop_item_002, shop_item_003, shop_item_004,
     shop_item_005, shop_item_006, shop_item_007, shop_item_008, shop_item_009, shop_item_010,
     shop_pack_starter, shop_pack_mega, shop_pack_pro, shop_pack_master, shop_pack_quillmere, piggy_bank,
     energy_max, offer_discount, offer_infinity, shop_pack1, shop_pack2, shop_pack3, shop_pack4, shop_pack5,
     offer_discount2, shop_starter, offer_energy, offer_starter_pack, discount_001, discount_002, no_ads)
STORED_ENUM("Enums.Offers.OfferProductTypeEnum", OfferProductTypeEnum, StarterPackOffer = 2,
            DiscountOffer = 4, EnergyOffer = 8, InfinityOffer = 16, WelcomeBackBonus = 32,
            StarterPackOffer2 = 64, NoAds = 128)
STORED_ENUM("Quillmere.Systems.Offers.ShowInfinityOfferCondition", ShowInfinityOfferCondition, None, Time,
            StoryLevel, GameLevel)
STORED_ENUM("Quillmere.Systems.Offers.OneButtonOffer.OneButtonOfferType", OneButtonOfferType,
            HubOneButtonOfferEnergy, HubOneButtonOfferMoney, GameOneButtonOfferDimond,
            GameOneButtonOfferBooster)
STORED_ENUM("Quillmere.Systems.Offers.OfferPlacement", OfferPlacement, Hub, LevelComplete)
// Where a rewarded video can be offered.
STORED_ENUM("Quillmere.Services.Ads.RewardVideoEntryPoint", RewardVideoEntryPoint, None, ExtraWords,
            ChapterComplete, CoreEvents, Score, StoryTaskComplete, EpisodeComplete, DailyBonus, LevelComplete,
            SmallChest, MiddleChest, BoosterHammer, BoosterLamp, BoosterFireworks, SmallBoosterHammer,
            SmallBoosterLamp, SmallBoosterFireworks, RenovationAdditionalReward)

} // namespace Quillmere
