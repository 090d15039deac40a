#include "level/screens/BuyBoosterItem.h"

#include "core/services/GlobalServiceBase.h"
#include "core/sound/SoundManager.h"
#include "economy/CurrencyService.h"
#include "level/BoosterService.h"

#include <fmt/format.h>

namespace Quillmere {

void BuyBoosterItem::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), BuyBoosterItem, _buyBoosterButton, _boosterIcon, _boosterCountText,
           _boosterCostText);
}

void BuyBoosterItem::Init(BoosterType type, const Shared<Sprite>& boosterSprite, int boosterCount,
                          int boosterCost, Action completeBuyAction, Action failBuyAction) {
    _boosterType = type;
    _boosterCount = boosterCount;
    _boosterCost = boosterCost;
    _completeBuyAction = std::move(completeBuyAction);
    _failBuyAction = std::move(failBuyAction);
    _boosterService = Service<BoosterService>();
    _currencyService = Service<CurrencyService>();
    _boosterCountText->text = fmt::format("x{}", boosterCount);
    _boosterCostText->text = std::to_string(boosterCost);
    if (_boosterIcon && boosterSprite) _boosterIcon->sprite = boosterSprite;
    _buyBoosterButton->clicked.Remove(this, &BuyBoosterItem::BuyBooster);
    _buyBoosterButton->clicked.Add(this, &BuyBoosterItem::BuyBooster);
}

void BuyBoosterItem::BuyBooster() {
    SoundManager::PlayEffect(ClipType::Click);
    if (!_currencyService->SpentCurrency(RewardTypeEnum::Diamond, _boosterCost, SpentSource::Booster,
                                         _boosterCount, NameOf(_boosterType)))
        return _failBuyAction();
    SoundManager::PlayEffect(ClipType::GemsSpend);
    _boosterService->EarnBooster(_boosterType, _boosterCount, EarnedSource::BuyBoosterItem);
    _completeBuyAction();
}

} // namespace Quillmere
