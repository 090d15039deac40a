/*
 * Runs the timed offers, from building a handler for each configured one to opening a screen for
 * it. Initialize comes first, as it hands the saved offers data to the rotation and the infinity
 * cycle. Handlers report a begun offer through SetStandardOfferActive, which fills
 * CurrentActivatedOffers, and that list keeps the one-second update loop alive. ShowActiveOffer
 * begins what is due, has the rotation put the kinds in order and opens the first that can be
 * shown. The infinity offer has no place in the handler list, so it takes a branch of its own
 * throughout.
 */
#include "shop/OfferController.h"

#include "core/SingletonBody.h"
#include "core/configs/BalanceConfig.h"
#include "core/configs/SharedConfigs.h"
#include "core/data/Data.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/OffersRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "economy/energy/EnergyManager.h"
#include "economy/welcomeback/WelcomeBackBonusSettings.h"
#include "engine/async/Scheduler.h"
#include "shop/OffersConfig.h"
#include "shop/ShopManager.h"
#include "shop/offers/OfferInfo.h"
#include "shop/offers/OfferPlacementInfo.h"
#include "shop/screens/InfinityOfferScreen.h"
#include "ui/GUIController.h"
#include "ui/PopupController.h"

#include <algorithm>

namespace Quillmere {

template class Singleton<OfferController>;

static const OffersConfig& Config() { return *RepositoryBase::ConfigRepository().Offers; }

void OfferController::Initialize() {
    auto data = DataController::Instance()->GetOffersData();
    _rotation = OfferRotation(data);
    InfinityCycle.Initialize(Config()._infinityOffer, data);
    LoadStandardOffers();
}

void OfferController::LoadStandardOffers() {
    // Both lists are emptied first, so that a repeated load does not hold the same offers twice.
    // Pointers got from HandlerOf before this are dead afterwards.
    _standardOffersDataHandler.clear();
    CurrentActivatedOffers.clear();
    for (const auto& offer : Config().standardOffers) {
        _standardOffersDataHandler.push_back(MakeOwned<OfferDataHandler>(
            offer, Callback<Shared<OfferBase>>(this, &OfferController::SetStandardOfferActive)));
        _standardOffersDataHandler.back()->Load();
    }
}

void OfferController::SetStandardOfferActive(Shared<OfferBase> offer) {
    CurrentActivatedOffers.push_back(std::move(offer));
    // The offer is in the list before the loop starts, because the loop ends at once on an empty
    // list. A new loop begins only when the last one has finished, so each further offer joins the
    // loop that is running.
    if (_standardTimer.Finished()) _standardTimer = UpdateStandardOffers();
}

void OfferController::RemoveStandardOffer(const Shared<OfferBase>& offer) {
    auto active = std::ranges::find(CurrentActivatedOffers, offer);
    // An offer that is not in the list is ignored. When the last one goes, the update loop ends at
    // its next check.
    if (active != CurrentActivatedOffers.end()) CurrentActivatedOffers.erase(active);
}

Task<> OfferController::UpdateStandardOffers() {
    while (!CurrentActivatedOffers.empty()) {
        // Each handler is updated, not just those whose offer is active. The list is checked again
        // after every wait.
        for (const auto& handler : _standardOffersDataHandler) handler->Update();
        co_await RealSeconds(1);
    }
}

void OfferController::TryActivateOffers() {
    InfinityCycle.TryStartTimer();
    TryActivateStandardOffers();
}

void OfferController::TryActivateStandardOffers() {
    for (const auto& handler : _standardOffersDataHandler) handler->TryActivateOffer();
}

void OfferController::IncreaseCompletedLevelCount() {
    // Levels count towards the placements only while a standard offer is active. A running
    // infinity offer alone does not count, as it is not in this list.
    if (CurrentActivatedOffers.empty()) return;
    for (const auto& placement : RepositoryBase::OffersRepository().OfferPlacementsInfo())
        placement->IncreaseCompletedLevelCount();
}

OfferDataHandler* OfferController::HandlerOf(OfferProductTypeEnum type) const {
    // The first handler of that kind wins. The vector keeps the ownership, so callers must not
    // delete the result or hold it past a new load.
    for (const auto& handler : _standardOffersDataHandler)
        if (handler->Type() == type) return handler.get();
    return nullptr;
}

void OfferController::AddTimerListener(const Ref<IOfferTimer>& listener, OfferProductTypeEnum type) {
    if (auto* handler = HandlerOf(type)) handler->AddListener(listener);
}

void OfferController::RemoveTimerListener(const Ref<IOfferTimer>& listener, OfferProductTypeEnum type) {
    if (auto* handler = HandlerOf(type)) handler->RemoveListener(listener);
}

Shared<Sprite> OfferController::GetIconOffer(OfferProductTypeEnum type) const {
    const auto* handler = HandlerOf(type);
    // A kind without a handler gives an empty sprite.
    if (!handler) return {};
    const auto& key = handler->GetOffer()->_offerConfiguration._iconOfferSpriteKey;
    return RepositoryBase::ConfigRepository().Sprites()->GetSprite(key);
}

void OfferController::ClickShowOffer(OfferProductTypeEnum type) {
    if (auto* handler = HandlerOf(type)) handler->TryShowScreen();
}

// An offer in its last chance goes before all others, whatever its caps say.
void OfferController::CalculateOffersToShow() {
    OfferRotation::Kinds active;
    bool isInfinityRunning = NeedShowInfinityOffer();
    for (const auto& offer : CurrentActivatedOffers)
        active.push_back(offer->_offerConfiguration._offerProductType);
    if (isInfinityRunning) active.push_back(OfferProductTypeEnum::InfinityOffer);
    // The order here is that of the repository, so of two offers in their last chance the first
    // listed is shown alone. The active kinds gathered above then play no part.
    for (const auto& info : RepositoryBase::OffersRepository().OffersInfo()) {
        const auto* handler = HandlerOf(info->Type());
        if (handler && handler->IsLastChance()) return _rotation.ShowOnly(info->Type());
    }
    _rotation.CalculateOffersToShow(active);
}

Ref<GUIScreen> OfferController::TryShow(OfferProductTypeEnum type) {
    auto screens = GUIController::Instance();
    if (type == OfferProductTypeEnum::InfinityOffer) {
        // The condition is asked again at the moment of opening, and an empty result lets the
        // caller go on to the next kind.
        if (!InfinityCycle.IsShowInfinityCondition()) return {};
        auto screen = screens->FoundScreen<InfinityOfferScreen>();
        screens->ShowScreen(screen, false);
        return screen;
    }
    auto* handler = HandlerOf(type);
    return handler ? handler->TryShowScreen() : Ref<GUIScreen>();
}

Ref<GUIScreen> OfferController::ShowActiveOffer(OfferPlacement placement) {
    // Offers are begun before the order is worked out, so that one which starts now can be chosen
    // at once. Both steps run even when the placement turns out to be switched off below.
    TryActivateStandardOffers();
    CalculateOffersToShow();
    auto settings = Config()._offersSettings;
    auto placementSettings = settings->GetPlacementSettings(placement);
    auto& repository = RepositoryBase::OffersRepository();
    auto placementInfo = repository.GetOfferPlacementInfo(placement);
    if (!placementSettings || !placementSettings->_use || !placementInfo->CanAutoShowOffer()) return {};
    // The loop walks a copy of the list, so that calls inside it may change the rotation without
    // disturbing the walk.
    for (auto type : OfferRotation::Kinds(_rotation.OffersToShow())) {
        if (!settings->GetSettings(type)->ContainPlacement(placement)) continue;
        auto screen = TryShow(type);
        // A kind that did not open leaves no trace: counts, show time and rotation change only
        // after a screen is there.
        if (!screen) continue;
        repository.GetOfferInfo(type)->IncreaseShownCount();
        placementInfo->SetOfferPlacementShowTime();
        placementInfo->ResetCompletedLevelCount();
        _rotation.SetShown(type);
        // Saved last, so that one save holds the shown count, the placement's time and level
        // count, and the rotation.
        DataController::Instance()->Save();
        return screen;
    }
    return {};
}

Task<bool> OfferController::TryShowActiveOfferAsync(OfferPlacement placement) {
    auto screen = ShowActiveOffer(placement);
    if (!screen) co_return false;
    // Closing is noticed by a change of HiddenCount from its value at the start. The wait also
    // ends when the reference to the screen no longer holds.
    for (int hidden = screen->HiddenCount; screen && screen->HiddenCount == hidden;) co_await NextFrame();
    co_return true;
}

void OfferController::ShowInfinityOffer() {
    GUIController::Instance()->ShowScreen<InfinityOfferScreen>(true);
}

bool OfferController::NeedShowWelcomeBackBonus() {
    auto data = DataController::Instance();
    auto game = data->GetGameData();
    const auto& settings = *RepositoryBase::ConfigRepository().Balance->welcomeBackBonus;
    auto& bonus = *game->WelcomeBackBonusData;
    if (!settings.UseInGame()) return false;
    // A saved index that the settings do not know closes the bonus, and the next step then looks
    // for another.
    if (!settings.HasBonus(bonus.CurrentBonusIndex)) bonus.CanShowWelcomeBackBonus = false;
    if (!bonus.CanShowWelcomeBackBonus)
        return settings.TryGetWelcomeBackBonus(
            game->CurrentLevel, data->LastLoginDaysCount, game->CurrentEnergy,
            EnergyManager::Instance().IsEnergyInfinity(), ShopManager::Instance()->IsPayer());
    // An unlimited bonus ignores the end time. When the time has run out this call answers false,
    // and only a later call asks the settings for a new bonus.
    if (!bonus.IsCurrentBonusUnlimited && DateTime::Now() > data->TimeEndWelcomeBackBonus)
        bonus.CanShowWelcomeBackBonus = false;
    return bonus.CanShowWelcomeBackBonus;
}

} // namespace Quillmere
