/*
 * Lets the player get back the best combo of the level after a mistake. ShowAsync plays the offer
 * step by step, Setup puts it on screen at once, HideWhenNotNeeded withdraws it when a new combo
 * has grown long enough, and Clear resets it. A click is paid for by a tutorial, a video or
 * currency and then ends in Restore, which rebuilds the combo and animates it. The best and the
 * present combo live in the shared board info, and Initialize must run first because it fills the
 * references used by the rest.
 */
#include "level/screens/ComboRestoreOffer.h"

#include "core/GameManager.h"
#include "core/configs/BalanceConfig.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/CoreRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/services/GlobalServiceBase.h"
#include "economy/CurrencyService.h"
#include "economy/QMEnumConvertor.h"
#include "economy/hints/CoinsHintScreen.h"
#include "engine/platform/Device.h"
#include "level/SessionGameBoardInfo.h"
#include "level/screens/BoostersContainer.h"
#include "level/screens/ComboDropContainer.h"
#include "level/screens/GameScreen.h"
#include "services/ads/ZampAdsManager.h"
#include "services/analytics/AnalyticsService.h"
#include "services/restore/RestoreService.h"
#include "shop/screens/ShopGemsScreen.h"
#include "ui/GUIController.h"
#include "ui/tutorial/TutorialManager.h"

#include <cmath>

namespace Quillmere {

namespace {

// Asked both when the button is shown and when it is clicked, so a click after the lesson has
// ended costs the normal price. Without a tutorial manager nothing is free.
bool IsFree() {
    auto tutorials = TutorialManager::Instance();
    return tutorials && tutorials->IsShowTutorial() &&
           tutorials->CurrentStepType() == TutorialType::ComboRestoreAds;
}

} // namespace

void ComboRestoreOffer::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), ComboRestoreOffer, _comboRestoredProgress, _failComboRedPanel,
           _comboRestoreButton, _failComboRecoverDropStart, dropContainer, _redPanelFlashDuration,
           _comboRecoverDropMovementDuration);
}

void ComboRestoreOffer::Initialize() {
    _panel = Host().Get<ComboPanel>();
    _screen = GetUp<GameScreen>();
    _sessionGameBoardInfo = RepositoryBase::CoreRepository().WordConnectGameBoard.get();
    _gameFeature = RepositoryBase::ConfigRepository().Balance->gameFeatureInfo;
    _comboRestoreButton->Initialize();
    _comboRestoreButton->ButtonClicked.Add(this, &ComboRestoreOffer::OnComboRestoreButtonClicked);
}

// The limit is held against the best combo, not the present one: with a limit of 3, a best of 5
// keeps this true after the combo has fallen to 0.
bool ComboRestoreOffer::IsOpen() const {
    return _gameFeature->IsRestoreComboFeatureEnable() &&
           _sessionGameBoardInfo->MaxReachedComboProgress() >= _gameFeature->_comboCountToEnableRecover;
}

bool ComboRestoreOffer::CanRestore() const {
    return IsOpen() &&
           _sessionGameBoardInfo->MaxReachedComboProgress() != _sessionGameBoardInfo->ComboValue();
}

// A best of 3 words on a bar of 5 gives 0.6. Both numbers are cast first, since dividing the
// integers would give 0.
float ComboRestoreOffer::BestPart() const {
    return static_cast<float>(_sessionGameBoardInfo->MaxReachedComboProgress()) /
           static_cast<float>(_panel->ComboWordsMax());
}

void ComboRestoreOffer::Clear() {
    _offer.Drop();
    // Stopped before the value is reset, as a running slide would write over the 0.
    _restoredSlide.Kill();
    _comboRestoredProgress->SetValue(0);
    _comboRestoreButton->HideInstantly();
}

void ComboRestoreOffer::Setup() {
    if (!CanRestore() || _panel->ComboWordsMax() <= 0) return;
    // Tutorials go first because IsFree looks at the running step: a restore lesson that starts
    // here makes the button appear as free.
    _screen->TryShowTutorials();
    _comboRestoreButton->ShowInstantly(IsFree());
    _comboRestoredProgress->SetValue(BestPart());
}

Task<> ComboRestoreOffer::ShowAsync() {
    bool isForVideo = _gameFeature->_comboRestorePrice->rewardType == RewardTypeEnum::Ads;
    // A video needs a connection, so an offer priced in ads is dropped offline. One priced in
    // currency is still made.
    if (!CanShowComboRestoreButton() || (isForVideo && !Device::IsOnline())) co_return;
    FlashRedPanel();
    SlideRestoredProgress(BestPart());
    co_await _panel->ProgressSlide();
    co_await dropContainer->VerticalFlyAsync(_failComboRecoverDropStart->WorldPosition(),
                                             _comboRestoreButton->ButtonCenter(),
                                             _comboRecoverDropMovementDuration);
    co_await _screen->UntilWordEnds(); // the lesson comes before the button
    _screen->TryShowTutorials();
    _comboRestoreButton->Show(IsFree());
}

void ComboRestoreOffer::FlashRedPanel() {
    Tween::Fade(_failComboRedPanel, 1, _redPanelFlashDuration).Loops(2, true);
}

// Jumps straight to the part unless a slide is running. A running one, such as the fall to 0 from
// HideWhenNotNeeded, is stopped and led on from the value it has reached.
void ComboRestoreOffer::SlideRestoredProgress(float part) {
    if (!_restoredSlide.IsActive()) return _comboRestoredProgress->SetValue(part);
    _restoredSlide.Kill();
    float now = _comboRestoredProgress->value;
    // From 0.2 to 0.6 on a bar of 5 words this is 0.4 * 0.5 / 5 = 0.04 seconds.
    float seconds = std::abs(part - now) * 0.5f / static_cast<float>(_panel->ComboWordsMax());
    _restoredSlide = Tween::Value(this, now, part, seconds,
                                  [this](float value) { _comboRestoredProgress->SetValue(value); });
}

// Once the present combo reaches the limit by itself, the old best is given up and the offer goes
// away.
void ComboRestoreOffer::HideWhenNotNeeded() {
    if (!_comboRestoreButton->IsActive() || !_gameFeature->IsRestoreComboFeatureEnable() ||
        _sessionGameBoardInfo->ComboValue() < _gameFeature->_comboCountToEnableRecover)
        return;
    _restoredSlide.Kill();
    _comboRestoreButton->Hide();
    // The fraction serves as the duration: 3 of 5 words take 0.6 seconds to drain. It has to be
    // read before the best combo is synced with the present one below.
    float seconds = BestPart();
    _restoredSlide = Tween::Value(this, _comboRestoredProgress->value, 0, seconds,
                                  [this](float value) { _comboRestoredProgress->SetValue(value); });
    _sessionGameBoardInfo->SyncMaxRechedComboProgressWithCurrentProgress();
}

void ComboRestoreOffer::SendRestoreEvents() {
    _screen->SendButtonPressed("combo_restore");
    std::string gameType = QMEnumConvertor::GameTypeEnumToString(GameManager::Instance()->CurrentGameType);
    Service<AnalyticsService>()
        ->CreateEvent(Events::ComboRestored)
        .AddParameter(Parameters::GameType, gameType)
        .SendEvent();
}

void ComboRestoreOffer::OnComboRestoreButtonClicked() {
    if (!_screen->CanUseButton()) return;
    SendRestoreEvents();
    auto currency = Service<CurrencyService>();
    RewardTypeEnum kind = _gameFeature->_comboRestorePrice->rewardType;
    int cost = _gameFeature->_comboRestorePrice->rewardValue;
    // The order of the cases sets the price: the lesson is free, then a video is considered, then
    // payment. A shop screen opens when the payment fails.
    if (IsFree()) {
        Restore();
    } else if (kind == RewardTypeEnum::Ads ||
               (_gameFeature->_useAdsIfCurrencyNotEnough && Device::IsOnline() &&
                !currency->CanSpentCurrency(kind, cost))) {
        // Also reached with a currency price, if the config allows it, the device is online and
        // the balance is too low. Offline the same player falls through to the payment and the
        // shop screens.
        RestoreForVideo();
    } else if (currency->SpentApart(kind, cost, SpentSource::Level)) {
        // The condition above is the payment itself, so it must stay behind the free and video
        // cases.
        Restore();
    } else if (kind == RewardTypeEnum::Money) {
        GUIController::Instance()->ShowScreen<CoinsHintScreen>(false, {}, false, true);
    } else {
        GUIController::Instance()->ShowScreen<ShopGemsScreen>(false, {}, false, true);
    }
}

void ComboRestoreOffer::RestoreForVideo() {
    ZampAdsManager::Instance()->ShowRewarded({this, [this] { Restore(); }},
                                             {this, [this] { _comboRestoreButton->ShowNoInternetPanel(); }},
                                             "combo_restore");
}

// The combo is rebuilt and saved before the first co_await, so the saved state does not depend on
// the animation that follows.
Task<> ComboRestoreOffer::Restore() {
    // Kept in a local, because the calls below change the combo state it is read from.
    int best = _sessionGameBoardInfo->MaxReachedComboProgress();
    _sessionGameBoardInfo->ClearCombo();
    for (int i = 0; i < best; ++i) {
        _sessionGameBoardInfo->AddCombo();
        // Words are added one at a time so that a full bar is completed on the way. With a bar of
        // 5 and a best of 7, the fifth pass completes it and two more passes follow.
        if (_sessionGameBoardInfo->ComboValue() != _panel->ComboWordsMax()) continue;
        _sessionGameBoardInfo->ComboCompleted();
        _panel->ShowComboComplete();
    }
    _sessionGameBoardInfo->SyncWordInRowWithCombo();
    Service<RestoreService>()->SaveRestoredData();
    // Taken before the button hides, so the drop starts where the button stood.
    Vector2 start = _comboRestoreButton->ButtonCenter();
    co_await _comboRestoreButton->HideAsync();
    co_await dropContainer->VerticalFlyAsync(start, _failComboRecoverDropStart->WorldPosition(),
                                             _comboRecoverDropMovementDuration);
    _panel->SetComboProgress();
}

} // namespace Quillmere
