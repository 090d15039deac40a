/*
 * Builds the booster buttons, keeps their look in step with lock, stock and price, and carries a
 * click through to the board. Initialize creates the buttons and listens for mistakes and changed
 * counts; Setup then gives each button its look for the present game. A click on a locked booster
 * opens a small panel. Otherwise the game type decides: word connect draws on stock, a video, a
 * purchase or the buying screen, while a daily level asks for diamonds unless the use is free.
 * FirstCost supplies the price for both the look and the payment.
 */
#include "level/screens/BoostersContainer.h"

#include "core/GameManager.h"
#include "core/data/Data.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/CoreRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "core/services/GlobalServiceBase.h"
#include "economy/CurrencyService.h"
#include "engine/async/Scheduler.h"
#include "engine/data/Letters.h"
#include "engine/platform/Localization.h"
#include "level/BoosterService.h"
#include "level/GameController.h"
#include "level/GameControllerConnectWord.h"
#include "level/SessionGameBoardInfo.h"
#include "level/screens/BoosterLockPanel.h"
#include "level/screens/BuyBoosterScreen.h"
#include "services/ads/ZampAdsManager.h"
#include "shop/screens/ShopGemsScreen.h"
#include "ui/GUIController.h"
#include "ui/tutorial/SmartHintArrow.h"

#include <algorithm>

namespace Quillmere {

static bool IsDailyLevel() { return GameManager::Instance()->CurrentGameType == GameTypeEnum::DailyLevel; }

void BoostersContainer::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), BoostersContainer, _boosterPrefab, _lockPanelPrefab,
           _shiftedLockPanelPrefab, lockPanelParent, _boosterContainers, _smartHintArrow, _lastButton);
}

void BoostersContainer::Initialize() {
    _settingData = DataController::Instance()->GetSettingData();
    _boostersConfig = RepositoryBase::ConfigRepository().Boosters;
    _sessionGameBoardInfo = RepositoryBase::CoreRepository().WordConnectGameBoard.get();
    _boosterService = Service<BoosterService>();
    _currencyService = Service<CurrencyService>();
    _sessionGameBoardInfo->Mistake.Add(this, &BoostersContainer::OnMistake);
    _boosterService->BoosterCountChanged.Add(this, &BoostersContainer::OnBoosterCountChanged);
    CreateBoosters();
}

void BoostersContainer::CreateBoosters() {
    auto sprites = RepositoryBase::ConfigRepository().Sprites();
    for (const auto& info : _boostersConfig->boosterInfo) {
        auto slot = std::ranges::find(_boosterContainers, info->BoosterType, &BoosterContainer::_type);
        // An entry gets a button only if it is switched on and the screen has a slot of its type.
        if (!info->IsCreateBooster || slot == _boosterContainers.end()) continue;
        auto button = Object::Copy(_boosterPrefab, slot->_container);
        button->Initialize(info->BoosterType, sprites->GetSprite(info->BoosterSpriteKey));
        button->ButtonClick.Add(this, &BoostersContainer::OnBoosterButtonClicked);
        _boosterButtons.push_back(button);
    }
    // A last button that is already set stays. Otherwise the one created last takes the part,
    // which decides the kind of lock panel in CreateBoosterLockPanel.
    if (!_lastButton && !_boosterButtons.empty()) _lastButton = _boosterButtons.back()->GetButton();
}

void BoostersContainer::Setup() {
    _isTutorialBoosterFree = false;
    // A run from an earlier Setup must end first, or both would switch the same effects.
    _effects.Stop();
    _effects = ShowEffects();
    for (const auto& button : _boosterButtons) SetupBoosterButtonView(button);
}

Routine BoostersContainer::ShowEffects() {
    for (const auto& button : _boosterButtons)
        if (button->EffectObject()) button->EffectObject()->SetActive(false);
    // Walks over a copy, because the list could change during a pause and leave the loop with
    // invalid iterators. With three buttons the effects come on at 0, 0.8 and 1.6 seconds.
    for (const auto& button : std::vector(_boosterButtons)) {
        if (button->EffectObject()) button->EffectObject()->SetActive(true);
        co_await Seconds(0.8);
    }
}

// Gives an empty reference for a type without a button, so callers have to check.
Ref<HintButton> BoostersContainer::GetButton(BoosterType type) const {
    auto found = std::ranges::find_if(_boosterButtons, [=](auto& one) { return one->BoosterType() == type; });
    return found == _boosterButtons.end() ? Ref<HintButton>() : *found;
}

Ref<Object> BoostersContainer::GetBoosterTransform(BoosterType type) const {
    auto button = GetButton(type);
    return button ? Ref<Object>(&button->Host()) : Ref<Object>();
}

// The order of the cases matters. A lock hides all else, a daily level shows the price whatever
// the stock, and free use goes before the count. A count of 3 shows as 3, while 0 leads on to
// ShowWithoutAny.
void BoostersContainer::SetupBoosterButtonView(const Ref<HintButton>& button) {
    BoosterType type = button->BoosterType();
    bool isLocked = !_boosterService->IsBoosterUnlocked(type);
    button->EnableLock(isLocked);
    if (isLocked) return;
    if (IsDailyLevel()) {
        ShowCost(button);
    } else if (_boosterService->IsBoosterFree(type)) {
        button->EnableAmountBadje(false);
        button->EnablePlusBadje(false);
        button->EnableCostPanel(false);
    } else if (int count = _boosterService->GetBoosterCount(type); count > 0) {
        button->EnableAmountBadje(true);
        button->SetAmount(count);
    } else {
        ShowWithoutAny(button);
    }
}

// What an empty stock offers, in order: a video if one may be used, the plus sign when a buying
// screen exists to open, else the price on the button.
void BoostersContainer::ShowWithoutAny(const Ref<HintButton>& button) {
    if (IsBoosterAdsUseEnabled(button->BoosterType())) return button->EnableAdsUseState(true);
    if (_boostersConfig->_useBuyPopup) return button->EnablePlusBadje(true);
    ShowCost(button);
}

void BoostersContainer::ShowCost(const Ref<HintButton>& button) {
    button->EnableCostPanel(true);
    auto* cost = FirstCost(button->BoosterType());
    if (!cost) return;
    auto& configs = RepositoryBase::ConfigRepository();
    if (cost->IsAdsCost)
        button->SetCost(configs.Sprites()->GetSprite(_ADS_ICON_KEY),
                        Localization::Translate(_ADS_LABEL_TEXT_KEY));
    else
        button->SetCost(configs.RewardSprites()->GetRewardSprite(RewardTypeEnum::Diamond),
                        std::to_string(cost->BoosterCost));
}

// Only the first option counts. The result is null when the list is missing or empty, and
// otherwise points into the config, which keeps ownership.
const BuyBoosterInformation::BoosterCostInfo* BoostersContainer::FirstCost(BoosterType type) const {
    auto* options = _boostersConfig->GetBoosterCostInfo(type);
    return options && !options->empty() ? &options->front() : nullptr;
}

// Needs the setting, enough mistakes and a video ready to show. With _mistakesCount at 3, two
// mistakes are too few and the third opens the offer. They are counted under the name of the
// booster's type.
bool BoostersContainer::IsBoosterAdsUseEnabled(BoosterType type) const {
    auto* settings = _boostersConfig->GetBoosterAdsSettings(type);
    return settings && settings->_use &&
           _sessionGameBoardInfo->GetMistakesCountByKey(NameOf(type)) >= settings->_mistakesCount &&
           ZampAdsManager::Instance()->IsAvailableRewarded();
}

void BoostersContainer::OnBoosterCountChanged(BoosterType type, int) {
    auto button = GetButton(type);
    // A daily level shows prices and not counts, so a changed count needs no new look there.
    if (button && IsRunning() && !IsDailyLevel()) SetupBoosterButtonView(button);
}

void BoostersContainer::OnMistake() {
    if (!IsRunning()) return;
    // Mistakes matter to a button only through the video offer, so just those that now qualify are
    // drawn again.
    for (const auto& button : _boosterButtons)
        if (IsBoosterAdsUseEnabled(button->BoosterType())) SetupBoosterButtonView(button);
}

void BoostersContainer::OnBoosterButtonClicked(Ref<HintButton> button, BoosterType type) {
    if (!GUIController::Instance()->CurrentScreen()->CanUseButton()) return;
    GameManager::Instance()->GameController()->OnHideDropSettingAction.Raise();
    // A locked booster still vibrates and closes the drop-down settings; the jump and the use come
    // only after the lock check.
    _settingData->Vibrate(_boostersConfig->GetBoosterInfo(type)->vibrationType);
    if (!_boosterService->IsBoosterUnlocked(type)) return CreateBoosterLockPanel(button);
    button->Jump();
    if (GameManager::Instance()->CurrentGameType == GameTypeEnum::None) UseOnWordConnect(button, type);
    if (IsDailyLevel()) UseOnDailyLevel(button, type);
}

void BoostersContainer::UseOnWordConnect(const Ref<HintButton>& button, BoosterType type) {
    // Free use and stock go first, so nobody is asked for a video or diamonds while there is a
    // booster to spend.
    if (_boosterService->IsBoosterFree(type) || _boosterService->CanSpent(type, 1)) return Use(button, type);
    // Follows what the button shows, not a new check of the offer, so the click does what the
    // player saw.
    if (button->AdsView()) return UseForVideo(button, type);
    if (!_boostersConfig->_useBuyPopup) return Buy(button, type);
    auto screen = GUIController::Instance()->FoundScreen<BuyBoosterScreen>();
    screen->UpdateInfo(_boostersConfig->GetBoosterInfo(type));
    GUIController::Instance()->ShowScreen(screen, false);
}

void BoostersContainer::UseForVideo(Ref<HintButton> button, BoosterType type) {
    if (!Device::IsOnline()) {
        button->ShowNoInternetConnectionPanel();
        return;
    }
    // Runs when the video has earned its reward. Clearing the mistakes means that the next offer
    // has to build up again, the booster is credited before its use, and the button is drawn last,
    // when the stock has settled.
    Action watched(this, [=, this] {
        _sessionGameBoardInfo->ClearMistakesByKey(NameOf(type));
        _boosterService->EarnBooster(type, 1, EarnedSource::Ads);
        Use(button, type);
        SetupBoosterButtonView(button);
    });
    ZampAdsManager::Instance()->ShowRewarded(watched, {}, "ads_booster_" + Letters::Lower(NameOf(type)));
}

void BoostersContainer::Buy(const Ref<HintButton>& button, BoosterType type) {
    auto* cost = FirstCost(type);
    // No price means no purchase. When diamonds are short, CanPay has already opened the shop, and
    // nothing is granted or spent.
    if (!cost || !CanPay(cost->BoosterCost)) return;
    _boosterService->WithoutSave().EarnBooster(type, 1, EarnedSource::Level);
    _currencyService->SpentCurrency(RewardTypeEnum::Diamond, cost->BoosterCost, SpentSource::Level);
    Use(button, type);
}

// More than a question: with 50 diamonds and a cost of 60 it opens the gem shop and returns false.
// Call it only when the player wants to buy.
bool BoostersContainer::CanPay(int cost) const {
    if (_currencyService->CanSpentCurrency(RewardTypeEnum::Diamond, cost)) return true;
    GUIController::Instance()->ShowScreen<ShopGemsScreen>(false, {}, false, true);
    return false;
}

// It is paid for only when the board had something to do for it.
void BoostersContainer::UseOnDailyLevel(const Ref<HintButton>& button, BoosterType type) {
    bool isFree = _boosterService->IsBoosterFree(type) || _isTutorialBoosterFree;
    auto* cost = FirstCost(type);
    // A free use passes without a price, so cost may be null below. It is read there only when the
    // use is not free, and then it has been checked here.
    if (!isFree && (!cost || !CanPay(cost->BoosterCost))) return;
    button->ClickEffect();
    _boosterService->EarnBooster(type, 1, EarnedSource::DailyLevel);
    // BoosterUse has to stand first in the condition. With !isFree in front, a free booster would
    // be skipped and not used at all.
    if (GameManager::Instance()->GameController()->BoosterUse(type) && !isFree)
        _currencyService->SpentCurrency(RewardTypeEnum::Diamond, cost->BoosterCost, SpentSource::DailyLevel);
}

void BoostersContainer::StopSmartHint() {
    if (_smartHintArrow) _smartHintArrow->Disappearance();
}

void BoostersContainer::Use(const Ref<HintButton>& button, BoosterType type) {
    button->ClickEffect();
    GameManager::Instance()->GameControllerWordConnect()->BoosterUse(type);
}

void BoostersContainer::CreateBoosterLockPanel(const Ref<HintButton>& target) {
    // Another click on the same locked button leaves its open panel alone; a click on a different
    // one replaces it.
    if (currentPanel && _previousTarget == target) return;
    TryHideInfoPanel();
    _previousTarget = target;
    // The shifted panel serves the last button alone, and only if there is such a prefab.
    bool isLast = _shiftedLockPanelPrefab && target->GetButton() == _lastButton;
    currentPanel = Object::Copy(isLast ? _shiftedLockPanelPrefab : _lockPanelPrefab, lockPanelParent);
    currentPanel->Host().SetWorldPosition(target->Host().WorldPosition());
    // On a daily level no number is filled in, so the panel keeps its general words.
    if (!IsDailyLevel())
        currentPanel->SetLevel(_boostersConfig->GetBoosterInfo(target->BoosterType())->TutorialShowLevel);
    currentPanel->Appearance();
}

void BoostersContainer::TryHideInfoPanel() {
    // The field is emptied before End is called, so nothing that End sets off can find the old
    // panel in it.
    if (auto panel = std::exchange(currentPanel, {})) panel->End();
}

} // namespace Quillmere
