/*
 * Picks the kinds that may open by themselves, in rounds kept in the shared ShowedOffers list.
 * CalculateOffersToShow keeps its last choice while an active kind of it is left, else it crosses
 * what settings and caps allow with what the round has not shown. SetShown takes a shown kind out
 * of the choice and marks it for the round.
 */
#include "shop/offers/OfferRotation.h"

#include "core/repositories/ConfigRepository.h"
#include "core/repositories/OffersRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "shop/OffersConfig.h"
#include "shop/offers/OfferInfo.h"

#include <algorithm>

namespace Quillmere {

static bool Contains(const OfferRotation::Kinds& kinds, OfferProductTypeEnum kind) {
    return std::ranges::find(kinds, kind) != kinds.end();
}

const OfferRotation::Kinds& OfferRotation::CalculateOffersToShow(const Kinds& active) {
    // What has ended since then must not keep the others back.
    std::erase_if(_offersToShow, [&](auto kind) { return !Contains(active, kind); });
    if (active.empty() || !_offersToShow.empty()) return _offersToShow;
    auto candidates = Candidates(active);
    // Left before FreshOf, which may clear the round, so that nothing starts over while no kind
    // can show.
    if (candidates.empty()) return _offersToShow;
    auto fresh = FreshOf(active);
    std::ranges::copy_if(candidates, std::back_inserter(_offersToShow),
                         [&](auto kind) { return Contains(fresh, kind); });
    if (!_offersToShow.empty()) return _offersToShow;
    // Only kinds already shown, or the one FreshOf just left out, are allowed now, so they come
    // again and lose their marks.
    std::erase_if(_offersData->ShowedOffers, [&](auto kind) { return Contains(candidates, kind); });
    return _offersToShow = candidates;
}

OfferRotation::Kinds OfferRotation::Candidates(const Kinds& active) {
    Kinds candidates;
    auto settings = RepositoryBase::ConfigRepository().Offers->_offersSettings;
    for (const auto& info : RepositoryBase::OffersRepository().OffersInfo()) {
        if (!settings->GetSettings(info->Type())->_use || !Contains(active, info->Type())) continue;
        info->TryResetShownInfo();
        if (info->CanAutoShowOffer()) candidates.push_back(info->Type());
    }
    return candidates;
}

// When all were shown a new round begins, though not with the one shown last.
OfferRotation::Kinds OfferRotation::FreshOf(const Kinds& active) {
    auto& shown = _offersData->ShowedOffers;
    Kinds fresh;
    std::ranges::copy_if(active, std::back_inserter(fresh),
                         [&](auto kind) { return !Contains(shown, kind); });
    if (!fresh.empty()) return fresh;
    // Every active kind is in shown, and the caller passes at least one, so there is a last. With
    // 1 and 2 active and shown in that order, fresh becomes just 1.
    auto last = shown.back();
    shown.clear();
    fresh = active;
    if (fresh.size() > 1) std::erase(fresh, last);
    return fresh;
}

void OfferRotation::SetShown(OfferProductTypeEnum kind) {
    std::erase(_offersToShow, kind);
    _offersData->ShowedOffers.push_back(kind);
}

} // namespace Quillmere
