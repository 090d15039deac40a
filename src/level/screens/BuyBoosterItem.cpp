/*
 * Fills one pack of boosters and pays it out. Init stores the terms and two callbacks, then either
 * leaves the diamond panel up or lets ShowVideo decide whether the pack is offered. Both buttons
 * lead to BuyBooster, which picks the payment by the entry point. Each successful payment credits
 * the boosters first and calls the completion action last. Init has to run before a tap, because
 * the services and callbacks come from it.
 */
#include "level/screens/BuyBoosterItem.h"

#include "core/repositories/AdsRepository.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/services/GlobalServiceBase.h"
#include "core/sound/SoundManager.h"
#include "economy/CurrencyService.h"
#include "economy/QMEnumConvertor.h"
#include "engine/platform/Localization.h"
#include "level/BoosterService.h"
#include "services/ads/AdsEntryPointService.h"
#include "services/ads/AdsMultiRewardConfig.h"
#include "services/ads/RewardVideoInfo.h"
#include "ui/GUIScreen.h"

#include <fmt/format.h>

namespace Quillmere {

void BuyBoosterItem::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), BuyBoosterItem, _bubbleMessagePrefab, _defaultPanel, _adsPanel,
           _buyBoosterButton, _boosterIcon, _boosterCountText, _boosterCostText, _adsButtonView);
}

void BuyBoosterItem::Init(BoosterType type, RewardVideoEntryPoint entryPoint,
                          const Shared<Sprite>& boosterSprite, int boosterCount, int boosterCost,
                          Action completeBuyAction, Action failBuyAction) {
    _boosterType = type;
    _entryPoint = entryPoint;
    _boosterCount = boosterCount;
    _boosterCost = boosterCost;
    _completeBuyAction = std::move(completeBuyAction);
    _failBuyAction = std::move(failBuyAction);
    _boosterService = Service<BoosterService>();
    _currencyService = Service<CurrencyService>();
    _defaultPanel->SetActive(!IsAdsCost());
    _adsPanel->SetActive(false);
    _boosterCountText->text = fmt::format("x{}", boosterCount);
    _boosterCostText->text = std::to_string(boosterCost);
    if (_boosterIcon && boosterSprite) _boosterIcon->sprite = boosterSprite;
    for (const auto& button : {_buyBoosterButton, _adsButtonView->Get<Button>()}) {
        // The screen calls Init again with each UpdateInfo. Without this removal the handlers
        // could pile up, and one tap would pay several times.
        button->clicked.Remove(this, &BuyBoosterItem::BuyBooster);
        button->clicked.Add(this, &BuyBoosterItem::BuyBooster);
    }
    // Comes last because it replaces the count text set above and may switch the whole item off.
    if (IsAdsCost()) ShowVideo();
}

// The pack is hidden while its video is not to be had.
void BuyBoosterItem::ShowVideo() {
    _pointInfo = RepositoryBase::AdsRepository().RewardVideoInfo->GetPointInfo(_entryPoint);
    _pointSettings =
        RepositoryBase::ConfigRepository().AdsReward->_rewardVideoSettings->GetPointSettings(_entryPoint);
    // Missing settings hide the pack just as an unavailable video does. They are tested first,
    // since the next term reads them.
    bool isOffered =
        _pointSettings && _pointSettings->_useAdditionalReward && _pointInfo->CanShowRewardVideo();
    // BuyBoosterScreen counts the rows still switched on to size its panel, so this has to be
    // settled before Init returns.
    Host().SetActive(isOffered);
    if (!isOffered) return;
    _adsPanel->SetActive(true);
    _adsButtonView->SetActiveStatus(true).SetLabelText(Localization::Translate("offer.free"));
    // During a cool down the pack stays visible with a countdown, and a tap that arrives brings
    // only the bubble of TakeForVideo.
    if (_pointInfo->IsCoolDownActive())
        _adsButtonView->SetActiveStatus(false).StartTimer(_pointInfo->CoolDownSeconds());
    // The count given to Init does not apply to a video: with 3 there and 1 in the settings the
    // text ends as x1, the amount TakeForVideo credits.
    _boosterCountText->text = fmt::format("x{}", _pointSettings->_additionalRewardCount);
}

// Only while its screen stands: a second tap during the way out buys nothing.
void BuyBoosterItem::BuyBooster() {
    if (!GetUp<GUIScreen>()->CanUseButton()) return;
    SoundManager::PlayEffect(ClipType::Click);
    if (IsAdsCost())
        TakeForVideo();
    else
        BuyForDiamonds();
}

void BuyBoosterItem::BuyForDiamonds() {
    // A refused payment credits nothing and leaves the next step to the caller's fail action.
    if (!_currencyService->WithoutSave().SpentApart(
            RewardTypeEnum::Diamond, _boosterCost, SpentSource::Booster, _boosterCount, NameOf(_boosterType)))
        return _failBuyAction();
    SoundManager::PlayEffect(ClipType::GemsSpend);
    _boosterService->EarnBooster(_boosterType, _boosterCount, EarnedSource::BuyBoosterItem);
    _completeBuyAction();
}

Task<> BuyBoosterItem::TakeForVideo() {
    if (_pointInfo->IsCoolDownActive()) {
        // The bubble is made at the first need and reused by later taps.
        if (!_bubbleMessage) {
            _bubbleMessage = Object::Copy(_bubbleMessagePrefab, _adsPanel);
            _bubbleMessage->Initialize(_adsPanel->WorldPosition());
        }
        _bubbleMessage->Show(Localization::Translate(_MESSAGE_ADS_RECOVERD));
        co_return;
    }
    // Without a reward the pack stays as it was, and neither callback runs.
    if (!co_await Service<AdsEntryPointService>()->HandleRewardVideoPoint(_entryPoint, "buy_booster"))
        co_return;
    _adsPanel->SetActive(false);
    // The booster type comes from the settings of the video, not from _boosterType.
    _boosterService->EarnBooster(QMEnumConvertor::RewardTypeToBoosterType(_pointSettings->_additionalReward),
                                 _pointSettings->_additionalRewardCount, "buy_booster", "ads");
    _completeBuyAction();
}

} // namespace Quillmere
