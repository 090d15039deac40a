/*
 * Carries one timed offer from its conditions to its popup, with the saved OfferGameData record as
 * the state that outlives a run. Load finds or makes that record and ActivateOffer puts it in use,
 * after which the timer and the last chance are read from it. Update turns the time left into
 * listener calls and moves an expired offer into its last chance. TryShowScreen hands the same
 * record to the popup for the offer's kind.
 */
#include "shop/offers/OfferDataHandler.h"

#include "core/TimeConverter.h"
#include "core/data/Data.h"
#include "core/data/Dates.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "economy/energy/EnergyManager.h"
#include "engine/platform/Localization.h"
#include "shop/OffersConfig.h"
#include "shop/screens/DiscountOfferPopup.h"
#include "shop/screens/EnergyOfferPopup.h"
#include "shop/screens/StarterPackOfferPopup.h"
#include "ui/PopupController.h"
#include "ui/tutorial/TutorialManager.h"

#include <cmath>

namespace Quillmere {

static std::vector<Shared<OfferGameData>>& Records() {
    return DataController::Instance()->GetOffersData()->standardOffersData;
}

Shared<OfferGameData> OfferDataHandler::Record() const {
    for (const auto& one : Records())
        if (one->offerIdentificator == _offer->_offerConfiguration._offerIdentificator) return one;
    return {};
}

// An old save may have begun to sell energy, which nobody needs while it does not count.
static bool IsNeeded(OfferProductTypeEnum type) {
    return type != OfferProductTypeEnum::EnergyOffer || EnergyManager::Instance().IsEnergyActive();
}

// A found record skips the conditions, so an offer that has begun goes on even when they no longer
// hold. The start time is written only with a new record, which keeps a restart from giving the
// offer its full time again.
void OfferDataHandler::Load() {
    if (!_offer->SellsSomething() || !IsNeeded(Type())) return;
    if (!Record()) {
        if (!CheckActivateOffer()) return;
        auto begun = MakeShared<OfferGameData>();
        begun->offerIdentificator = _offer->_offerConfiguration._offerIdentificator;
        begun->offerStartTime = DateText(DateTime::Now());
        Records().push_back(begun);
    }
    ActivateOffer();
}

void OfferDataHandler::ActivateOffer() {
    auto record = Record();
    // A closed record ends it here: Load found it and made no new one, so the offer does not begin
    // again.
    if (record->offerClosed) return;
    _offerGameData = record;
    _setActiveOffer(_offer);
    _offerActive = true;
    OfferPanelEnable(true);
}

// Offers that wait for their last chance count too, so that they can block others.
bool OfferDataHandler::CheckActivateOffer() const {
    // Each open record adds at most one offer, the first in the config with its identificator. A
    // record without a match adds none.
    std::vector<Shared<OfferBase>> active;
    for (const auto& record : Records())
        for (const auto& offer : RepositoryBase::ConfigRepository().Offers->standardOffers)
            if (!record->offerClosed && IsNeeded(offer->_offerConfiguration._offerProductType) &&
                offer->_offerConfiguration._offerIdentificator == record->offerIdentificator) {
                active.push_back(offer);
                break;
            }
    return _offer->IsAchievementCondition(active);
}

void OfferDataHandler::TryActivateOffer() {
    if (IsLastChance()) return ShowLastChance();
    if (!_offerActive && CheckActivateOffer()) Load();
}

float OfferDataHandler::GetTimerSeconds() const {
    if (!_offerGameData || _offerGameData->offerStartTime.empty()) return 0;
    // A clock set back before the start would give a negative span, which counts as 0. Fractions
    // of a passed second are dropped: with 3600 seconds to run and 10.7 passed, 3590 are left.
    double passed =
        std::max(SecondsBetween(DateFromText(_offerGameData->offerStartTime), DateTime::Now()), 0.0);
    return std::max(0.0f,
                    static_cast<float>(_offer->_offerConfiguration._timeWorkSeconds - std::trunc(passed)));
}

std::string OfferDataHandler::TimerText() const {
    return TimeConverter::GetTimeString(static_cast<double>(GetTimerSeconds()), true);
}

void OfferDataHandler::Update() {
    if (!IsRunning()) return;
    if (GetTimerSeconds() > 0) return _timerListeners.ChangeTimer(TimerText());
    // At 0 seconds the first call sets the flag and saves. Later calls only repeat the text, so
    // the save is not repeated every second.
    if (_offerGameData->isLastChance) return ShowLastChance();
    SetLastChanceOfferData();
}

void OfferDataHandler::SetLastChanceOfferData() {
    _offerGameData->isLastChance = true;
    ShowLastChance();
    DataController::Instance()->Save();
}

void OfferDataHandler::ShowLastChance() const {
    _timerListeners.ChangeTimer(Localization::Translate(_LAST_CHANCE_KEY_LOCALIZATION));
}

void OfferDataHandler::OfferPanelEnable(bool isEnable) {
    _timerListeners.ChangeTimer(TimerText());
    _timerListeners.EnableIcon(isEnable);
}

void OfferDataHandler::AddListener(const Ref<IOfferTimer>& listener) {
    if (!_timerListeners.Add(listener)) return;
    // A new listener gets the present state at once instead of waiting for the next Update. One
    // that is there already gets nothing.
    listener->OnTimerChange(TimerText());
    listener->OnIconEnable(IsRunning());
}

template <class Popup> Ref<GUIScreen> OfferDataHandler::Show() {
    TutorialManager::CompleteShownStep();
    auto popup = GUIController::Instance()->FoundScreen<Popup>();
    popup->Init(_offer, _offerGameData, {this, &OfferDataHandler::OfferPanelEnable});
    popup->OnTimerChange(TimerText());
    PopupController::Instance()->PushPopup(popup);
    return popup;
}

Ref<GUIScreen> OfferDataHandler::TryShowScreen() {
    if (!IsRunning()) return {};
    switch (Type()) {
    case OfferProductTypeEnum::StarterPackOffer:
    case OfferProductTypeEnum::StarterPackOffer2: return Show<StarterPackOfferPopup>();
    case OfferProductTypeEnum::DiscountOffer: return Show<DiscountOfferPopup>();
    case OfferProductTypeEnum::EnergyOffer: return Show<EnergyOfferPopup>();
    default: return {};
    }
}

} // namespace Quillmere
