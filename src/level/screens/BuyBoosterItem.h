#pragma once

#include "core/data/GameEnums.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"

namespace Quillmere {

class BoosterService;
class CurrencyService;

// One pack of boosters and its price.
class BuyBoosterItem : public Component {
public:
    static void Describe(TypeBuilder& type);
    void Init(BoosterType type, const Shared<Sprite>& boosterSprite, int boosterCount, int boosterCost,
              Action completeBuyAction, Action failBuyAction);
    void BuyBooster();

private:
    Ref<Button> _buyBoosterButton;
    Ref<Image> _boosterIcon;
    Ref<Text> _boosterCountText, _boosterCostText;
    BoosterType _boosterType = BoosterType::None;
    int _boosterCost = 0, _boosterCount = 0;
    Action _completeBuyAction, _failBuyAction;
    Ref<BoosterService> _boosterService;
    Ref<CurrencyService> _currencyService;
};

} // namespace Quillmere
