/*
 * Joins each offer's settings from the configuration with its saved record into one runtime
 * object, and answers lookups by type. OnDataInitialized does all the building, so it needs both
 * the save and the offers config to be loaded, and it should run once, because the lists are only
 * appended to. Each object goes through Register, which also hands it to the DataController for
 * saving.
 */
#include "core/repositories/OffersRepository.h"

#include "core/data/Data.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "level/BoosterService.h"
#include "shop/OffersConfig.h"
#include "shop/offers/AdsOfferInfo.h"
#include "shop/offers/OfferInfo.h"
#include "shop/offers/OfferPlacementInfo.h"
#include "shop/offers/OneButtonOfferInfo.h"

namespace Quillmere {

OffersRepository::OffersRepository() = default;
OffersRepository::~OffersRepository() = default;
// The declared destructor suppresses the implicit moves, so this one is asked for by name. It
// stands here because it may destroy owned objects, whose classes must be complete.
OffersRepository& OffersRepository::operator=(OffersRepository&&) noexcept = default;

void OffersRepository::OnDataInitialized(DataController& dataController) {
    SetupOffers(dataController);
    SetupAdsOffers(dataController);
    SetupOneButtonOffers(dataController);
}

// Makes a record's runtime object, which writes itself back before each save.
template <class T, class... Args> static Owned<T> Register(DataController& data, Args&&... args) {
    // The object lives on the heap, so the bare pointer given to the controller stays valid when
    // the owner is moved into a list or the list grows.
    auto made = MakeOwned<T>(std::forward<Args>(args)...);
    data.AppeandSerializableData(made.get());
    return made;
}

void OffersRepository::SetupOffers(DataController& data) {
    auto settings = RepositoryBase::ConfigRepository().Offers->_offersSettings;
    // The activation list decides which offers exist and in what order; the settings and the saved
    // record are both looked up by its type.
    for (const auto& one : settings->_activationSettings)
        _offersInfo.push_back(Register<OfferInfo>(data, settings->GetSettings(one->_offerType),
                                                  data.GetOfferInfo(one->_offerType)));
    for (const auto& one : settings->_placementSettings)
        _offerPlacementsInfo.push_back(
            Register<OfferPlacementInfo>(data, settings->GetPlacementSettings(one->_placement),
                                         data.GetOfferPlacementInfo(one->_placement)));
}

void OffersRepository::SetupAdsOffers(DataController& data) {
    auto config = RepositoryBase::ConfigRepository().Offers;
    // A booster without ads settings gets no object, so GetBoosterAdsInfo finds none for it.
    for (BoosterType type : BoosterService::BoosterTypes)
        if (auto settings = config->GetBoosterAdsOfferSettings(type))
            _boostersAdsOfferInfo.push_back(Register<BoosterAdsOfferInfo>(
                data, type, settings, data.GetAdsOfferInfoByKey(settings->_key)));
    // The settings' _key is what ties them to their saved record. Both the energy and the diamond
    // settings must be present in the config, as _key is read at once.
    auto make = [&](const Shared<AdsOfferSettings>& settings) {
        return Register<AdsOfferInfo>(data, settings, data.GetAdsOfferInfoByKey(settings->_key));
    };
    EnergyAdsOfferInfo = make(config->_energyAdsOfferSettings);
    DimondsAdsOfferInfo = make(config->_dimondsAdsOfferSettings);
}

void OffersRepository::SetupOneButtonOffers(DataController& data) {
    auto settings = RepositoryBase::ConfigRepository().Offers->_oneButtonOfferSettingsContainer;
    // The type picks the saved record and the second argument the settings, so each pair below
    // must belong together.
    auto add = [&](OneButtonOfferType type, Shared<OneButtonOfferSettings> own) {
        _oneButtonOffersInfo.push_back(
            Register<OneButtonOfferInfo>(data, data.GetOneButtonOfferInfo(type), std::move(own)));
    };
    add(OneButtonOfferType::HubOneButtonOfferMoney, settings->_hubMoneyOfferSettings);
    add(OneButtonOfferType::HubOneButtonOfferEnergy, settings->_hubEnergyOfferSettings);
    add(OneButtonOfferType::GameOneButtonOfferDimond, settings->_gameDiamondsOfferSettings);
    add(OneButtonOfferType::GameOneButtonOfferBooster, settings->_gameBoosterOfferSettings);
}

// Goes through the list from the front and gives the first match, or an empty Ref. The repository
// keeps ownership, so a Ref must not outlive it.
template <class T, class Matches> static Ref<T> Find(const std::vector<Owned<T>>& list, Matches matches) {
    for (const auto& one : list)
        if (matches(*one)) return one.get();
    return {};
}

Ref<OfferInfo> OffersRepository::GetOfferInfo(OfferProductTypeEnum type) const {
    return Find(_offersInfo, [=](auto& one) { return one.Type() == type; });
}
Ref<OfferPlacementInfo> OffersRepository::GetOfferPlacementInfo(OfferPlacement type) const {
    return Find(_offerPlacementsInfo, [=](auto& one) { return one.Type() == type; });
}
Ref<OneButtonOfferInfo> OffersRepository::GetOneButtonOfferInfo(OneButtonOfferType type) const {
    return Find(_oneButtonOffersInfo, [=](auto& one) { return one.Type() == type; });
}
Ref<BoosterAdsOfferInfo> OffersRepository::GetBoosterAdsInfo(BoosterType type) const {
    return Find(_boostersAdsOfferInfo, [=](auto& one) { return one.BoosterType == type; });
}

} // namespace Quillmere
