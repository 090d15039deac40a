/*
 * Holds the data of card collections in three levels: the config has collections, and a collection
 * has its cards. Each level names its own fields in Describe.
 */
#pragma once

#include "core/Quillmere.h"
#include "engine/data/ValueType.h"
#include "engine/render/Sprite.h"

namespace Quillmere {

// Collections of picture cards.
struct CollectionCardConfig : Record {
    struct CollectionCardInfo {
        // CollectionCard::UpdateUI passes both through Localization::Translate, so they must not
        // hold finished text.
        std::string name, cardDescription; // keys
        Shared<Sprite> sprite;
        static void Describe(TypeBuilder& type) {
            FIELDS(type, CollectionCardInfo, name, cardDescription, sprite);
        }
    };
    struct CollectionInfo {
        std::string collectionName; // key
        Shared<Sprite> collectionSprite;
        std::vector<CollectionCardInfo> cards;
        static void Describe(TypeBuilder& type) {
            FIELDS(type, CollectionInfo, collectionName, collectionSprite, cards);
        }
    };
    std::vector<CollectionInfo> collections;
    static void Describe(TypeBuilder& type) { FIELDS(type, CollectionCardConfig, collections); }
};

} // namespace Quillmere
