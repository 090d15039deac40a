/*
 * Declares a pack whose way of payment is fixed by the entry point given to Init: None means
 * diamonds, another value a rewarded video. The item keeps that choice, the terms and the
 * callbacks until the next Init, and a tap works from them.
 */
#pragma once

#include "core/data/GameEnums.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "services/ads/RewardVideoPointInfo.h"
#include "ui/AdsButtonView.h"
#include "ui/tutorial/HintBubbleMessage.h"

namespace Quillmere {

class BoosterService;
class CurrencyService;

// A pack of boosters with its price in diamonds, or a free one for a rewarded video.
class BuyBoosterItem : public Component {
public:
    static void Describe(TypeBuilder& type);
    // Without an entry point it costs diamonds.
    void Init(BoosterType type, RewardVideoEntryPoint entryPoint, const Shared<Sprite>& boosterSprite,
              int boosterCount, int boosterCost, Action completeBuyAction, Action failBuyAction);
    void BuyBooster();

protected:
    // ShowVideo may have left a countdown in this view, so it is disposed when the item is
    // disabled.
    void OnDisable() override { _adsButtonView->Dispose(); }

private:
    static constexpr const char* _MESSAGE_ADS_RECOVERD = "booster.ads.recovered";

    bool IsAdsCost() const { return _entryPoint != RewardVideoEntryPoint::None; }
    void ShowVideo();
    void BuyForDiamonds();
    Task<> TakeForVideo();

    Ref<HintBubbleMessage> _bubbleMessagePrefab, _bubbleMessage;
    Ref<Object> _defaultPanel, _adsPanel;
    Ref<Button> _buyBoosterButton;
    Ref<Image> _boosterIcon;
    Ref<Text> _boosterCountText, _boosterCostText;
    Ref<AdsButtonView> _adsButtonView;
    BoosterType _boosterType = BoosterType::None;
    RewardVideoEntryPoint _entryPoint{};
    // BuyForDiamonds charges and credits these; a video pays out by _pointSettings.
    int _boosterCost = 0, _boosterCount = 0;
    // A diamond purchase ends in one of the two.
    Action _completeBuyAction, _failBuyAction;
    Ref<BoosterService> _boosterService;
    Ref<CurrencyService> _currencyService;
    // Both are filled by ShowVideo alone, so read them only where IsAdsCost() holds.
    Ref<RewardVideoPointInfo> _pointInfo;
    Shared<RewardVideoPointSettings> _pointSettings;
};

} // namespace Quillmere
