/*
 * Shows a screen that offers a video in return for a currency or a booster. TryShowFor checks the
 * offer, hands over its data and puts the screen in place of the one being left. A watched video
 * earns the reward at once, then its icon flies to the top bar or to the play button, and the
 * landing closes the screen. HideScreenAsync is the common way out and puts back what the visit
 * switched on. Buttons are locked during the fades and from the end of the video onwards.
 */
#include "shop/screens/OutOfCurrencyScreen.h"

#include "core/data/Data.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "core/services/GlobalServiceBase.h"
#include "economy/CurrencyService.h"
#include "economy/QMEnumConvertor.h"
#include "engine/animation/Tween.h"
#include "level/BoosterService.h"
#include "services/ads/ZampAdsManager.h"
#include "ui/FlyCurrencyAfterCollect.h"
#include "ui/GUIController.h"
#include "ui/TopBar.h"

#include <fmt/format.h>

namespace Quillmere {

void OutOfCurrencyScreen::Describe(TypeBuilder& type) {
    FIELDS(type.Base<GUIScreen>(), OutOfCurrencyScreen, _canvasGroup, _fadeDuration, _titleIcon,
           _currencyIcon, _titleLabel, _descriptionLabel, _rewardCountLabel, _closeButton, _getButton,
           _offerwallObj, _playButtonTransform, _playButtonLeftPoint, _playButtonRightPoint,
           _playButtonAnimationDuration, _rewardGlow);
}

bool OutOfCurrencyScreen::TryShowFor(Ref<GUIScreen> left, Ref<AdsOfferInfo> adsOfferInfo,
                                     Shared<AdsOfferSettings> adsOfferSettings) {
    if (!adsOfferInfo) return false;
    // Conditions that are due for a reset must be reset before they are judged on the next line.
    adsOfferInfo->TryResetConditions();
    if (!adsOfferInfo->IsAchievementCondition()) return false;
    auto screens = GUIController::Instance();
    // Taken out of the history so that leaving this screen does not lead back to the one just
    // left. This happens only once the offer is certain, so a false result leaves the history
    // untouched.
    screens->RemoveScreenFromHistory(left);
    auto screen = screens->FoundScreen<OutOfCurrencyScreen>();
    // Has to come before ShowScreen, since OnShow reads the offer and its settings.
    screen->Initialize(std::move(adsOfferInfo), std::move(adsOfferSettings));
    screens->ShowScreen(screen, false);
    return true;
}

void OutOfCurrencyScreen::Initialize(Ref<AdsOfferInfo> adsOfferInfo,
                                     Shared<AdsOfferSettings> adsOfferSettings, RewardTypeEnum rewardType) {
    _adsOfferInfo = std::move(adsOfferInfo);
    _adsOfferSettings = std::move(adsOfferSettings);
    _rewardType = rewardType;
}

void OutOfCurrencyScreen::OnScreenCreated() {
    SetCanUseButton(false);
    InitTopBar();
    // These three stay hidden until they are needed: the glow on showing, the bar for a currency,
    // the play button for a booster.
    for (Object* hidden : {&topBar->Host(), &_rewardGlow->Host(), &*_playButtonTransform})
        hidden->SetActive(false);
    _closeButton->clicked.Add(this, &OutOfCurrencyScreen::OnCloseButtonClicked);
    _getButton->clicked.Add(this, &OutOfCurrencyScreen::OnGetButtonClicked);
}

void OutOfCurrencyScreen::OnShow() {
    SetupView();
    _adsOfferInfo->IncreaseShownCount();
    ShowAsync();
}

void OutOfCurrencyScreen::SetupView() {
    // Locked until ShowAsync has faded the screen in.
    SetCanUseButton(false);
    _canvasGroup->alpha = 0;
    _titleLabel->text = _adsOfferSettings->Title();
    _descriptionLabel->text = _adsOfferSettings->Description();
    _rewardCountLabel->text = fmt::format("+{}", _adsOfferSettings->_rewardCount);
    auto& configs = RepositoryBase::ConfigRepository();
    const auto& titleIcon = _adsOfferSettings->_titleIconKey;
    _currencyIcon->sprite = configs.RewardSprites()->GetRewardSprite(_rewardType);
    // Without an icon key of its own, the title borrows the currency's sprite, which therefore has
    // to be set first.
    _titleIcon->sprite = titleIcon.empty() ? _currencyIcon->sprite : configs.Sprites()->GetSprite(titleIcon);
    _rewardGlow->Host().SetActive(true);
    // HideScreenAsync leaves the speed at 6, so a screen shown again needs it set back.
    _rewardGlow->speed = 1;
    _rewardGlow->Play("stars_1_begin");
    // The offerwall button belongs to Diamond offers alone and is refreshed only when it is
    // visible.
    bool hasOfferwall = _rewardType == RewardTypeEnum::Diamond;
    _offerwallObj->Host().SetActive(hasOfferwall);
    if (hasOfferwall) _offerwallObj->CheckView();
}

Task<> OutOfCurrencyScreen::ShowAsync() {
    co_await Tween::Fade(_canvasGroup, 1, _fadeDuration);
    _rewardGlow->Play("stars_2_loop");
    SetCanUseButton(true);
    DataController::Instance()->Save();
}

void OutOfCurrencyScreen::OnGetButtonClicked() {
    if (!CanUseButton()) return;
    // The first callback pays out; the second just makes the buttons usable again.
    ZampAdsManager::Instance()->ShowRewarded({this, [this] { OnRewardedVideoCompleted(); }},
                                             {this, [this] { SetCanUseButton(true); }}, ScreenName);
}

Task<> OutOfCurrencyScreen::OnRewardedVideoCompleted() {
    SetCanUseButton(false);
    bool isCurrency = CurrencyService::IsCurrency(_rewardType);
    // A type that is neither a currency nor a booster has no place to fly to, so the screen closes
    // without earning anything.
    if (!isCurrency && QMEnumConvertor::RewardTypeToBoosterType(_rewardType) == BoosterType::None) {
        HideScreenAsync();
        co_return;
    }
    // Earned before any animation, so the reward does not depend on the flight being finished.
    EarnReward(isCurrency);
    co_await MoveToPointPlayButtonAsync(true);
    FlyCurrencyAfterCollect::Instance()->FlyReward(_rewardType, &_currencyIcon->Host(),
                                                   isCurrency ? topBar->OpenPlaceFor(_rewardType)
                                                              : _playButtonTransform,
                                                   {this, &OutOfCurrencyScreen::OnFlyCompleted});
}

void OutOfCurrencyScreen::EarnReward(bool isCurrency) {
    int count = _adsOfferSettings->_rewardCount;
    if (isCurrency) {
        topBar->Host().SetActive(true);
        topBar->ShowAnimation();
        // The bar is not told yet; OnFlyCompleted does that when the icon arrives, so the number
        // does not jump ahead of it.
        Service<CurrencyService>()->WithoutNotifications().EarnCurrency(_rewardType, count, EarnedSource::Ads,
                                                                        ScreenName);
    } else {
        _playButtonTransform->SetActive(true);
        Service<BoosterService>()->EarnBooster(QMEnumConvertor::RewardTypeToBoosterType(_rewardType), count,
                                               EarnedSource::Ads, ScreenName);
    }
}

void OutOfCurrencyScreen::OnFlyCompleted() {
    // Only currencies were earned silently, so boosters have nothing left to announce.
    if (CurrencyService::IsCurrency(_rewardType))
        Service<CurrencyService>()->NotifyArrived(_rewardType, _adsOfferSettings->_rewardCount);
    HideScreenAsync();
}

void OutOfCurrencyScreen::OnCloseButtonClicked() {
    if (CanUseButton()) HideScreenAsync();
}

Task<> OutOfCurrencyScreen::HideScreenAsync() {
    SetCanUseButton(false);
    // The ending clip plays at six times the speed to keep up with the short fade.
    _rewardGlow->speed = 6;
    _rewardGlow->Play("stars_3_end");
    if (topBar->IsRunning()) topBar->HideAnimation();
    // The play button is on only after a booster was earned; it slides back before the fade, and
    // closing without a reward skips that wait.
    if (_playButtonTransform->IsSwitchedOn()) {
        co_await MoveToPointPlayButtonAsync(false);
        _playButtonTransform->SetActive(false);
    }
    co_await Tween::Fade(_canvasGroup, 0, _fadeDuration);
    // Switched off after the fade, so that nothing vanishes abruptly and the next visit starts as
    // OnScreenCreated left it.
    topBar->Host().SetActive(false);
    _rewardGlow->Host().SetActive(false);
    GUIController::Instance()->ExitToPreviousScreen(this, true);
}

Task<> OutOfCurrencyScreen::MoveToPointPlayButtonAsync(bool leftPoint) {
    // Only x comes from the marker; the button keeps its own height, so the markers need not be
    // level with it.
    float x = (leftPoint ? _playButtonLeftPoint : _playButtonRightPoint)->WorldPosition().x;
    co_await Tween::Move(_playButtonTransform, {x, _playButtonTransform->WorldPosition().y},
                         _playButtonAnimationDuration);
}

} // namespace Quillmere
