#pragma once

#include "shop/offers/InfinityOffer.h"

namespace Quillmere::Authoring {

// The chain of packs in a file of its own, where its author sets the pictures of the boxes themselves in
// place of their names.
struct InfinityOffer : Quillmere::InfinityOffer {
    Shared<Sprite> _standartBoxSprite, _greenBoxSprite, _blueBoxSprite, _redBoxSprite;

    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<Quillmere::InfinityOffer>(), InfinityOffer, _standartBoxSprite, _greenBoxSprite,
               _blueBoxSprite, _redBoxSprite);
    }
    Shared<Sprite> GetBoxSprite(bool isPayer, const InfinityOfferPackData& pack) const {
        switch (pack.GetPurchaseInfo(isPayer)._rewardBoxTypePayer) {
        case RewardBoxType::Standart: return _standartBoxSprite;
        case RewardBoxType::Red: return _redBoxSprite;
        case RewardBoxType::Green: return _greenBoxSprite;
        case RewardBoxType::Blue: return _blueBoxSprite;
        case RewardBoxType::Chest: break;
        }
        return {};
    }
};

} // namespace Quillmere::Authoring
