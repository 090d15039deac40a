/*
 * Declares the store of runtime offer objects, which OnDataInitialized fills and the getters
 * search by type. Until that pass has run, the lists are empty and every lookup finds none.
 */
#pragma once

#include "core/repositories/IRepository.h"

namespace Quillmere {

class AdsOfferInfo;
class BoosterAdsOfferInfo;
// A scoped enumeration can be declared without its values, because its underlying type is int
// unless stated otherwise.
enum class BoosterType;
class OfferInfo;
enum class OfferPlacement;
class OfferPlacementInfo;
enum class OfferProductTypeEnum;
class OneButtonOfferInfo;
enum class OneButtonOfferType;

// What is remembered of each offer that the configuration knows.
class OffersRepository : public IRepository {
public:
    OffersRepository();
    ~OffersRepository() override;
    OffersRepository& operator=(OffersRepository&&) noexcept;

    // Null until OnDataInitialized has run. Unlike the booster offers, these two have a field of
    // their own and no lookup.
    Owned<AdsOfferInfo> EnergyAdsOfferInfo, DimondsAdsOfferInfo;

    void OnDataInitialized(DataController& dataController) override;

    // None for what has no settings.
    Ref<OfferInfo> GetOfferInfo(OfferProductTypeEnum type) const;
    Ref<OfferPlacementInfo> GetOfferPlacementInfo(OfferPlacement type) const;
    Ref<OneButtonOfferInfo> GetOneButtonOfferInfo(OneButtonOfferType type) const;
    Ref<BoosterAdsOfferInfo> GetBoosterAdsInfo(BoosterType type) const;

    // In the order of the configuration's activation list.
    const std::vector<Owned<OfferInfo>>& OffersInfo() const { return _offersInfo; }
    const std::vector<Owned<OfferPlacementInfo>>& OfferPlacementsInfo() const { return _offerPlacementsInfo; }

private:
    void SetupOffers(DataController& data);
    void SetupAdsOffers(DataController& data);
    void SetupOneButtonOffers(DataController& data);

    std::vector<Owned<OfferInfo>> _offersInfo;
    std::vector<Owned<OfferPlacementInfo>> _offerPlacementsInfo;
    std::vector<Owned<BoosterAdsOfferInfo>> _boostersAdsOfferInfo;
    std::vector<Owned<OneButtonOfferInfo>> _oneButtonOffersInfo;
};

} // namespace Quillmere
