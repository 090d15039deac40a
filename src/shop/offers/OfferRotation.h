#pragma once

#include "core/data/OfferRecords.h"

namespace Quillmere {

// Which kinds of offer may open by themselves next. Each is shown once before any is shown again.
class OfferRotation {
public:
    using Kinds = std::vector<OfferProductTypeEnum>;

    explicit OfferRotation(Shared<OffersData> offersData = {}) : _offersData(std::move(offersData)) {}

    // Of those that run now.
    const Kinds& CalculateOffersToShow(const Kinds& active);
    void ShowOnly(OfferProductTypeEnum kind) { _offersToShow = {kind}; }
    const Kinds& OffersToShow() const { return _offersToShow; }
    void SetShown(OfferProductTypeEnum kind);

private:
    static Kinds Candidates(const Kinds& active); // as far as their settings and caps allow
    Kinds FreshOf(const Kinds& active);

    Shared<OffersData> _offersData;
    Kinds _offersToShow;
};

} // namespace Quillmere
