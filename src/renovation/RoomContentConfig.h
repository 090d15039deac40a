/*
 * Holds the art of one room: two backgrounds and a list of items, each with its variants, their
 * overrides and optional places for its button and confirm bubble. The getters only hand out what
 * is stored, and the choice of what to draw is left to the caller. Items are shared records, so a
 * setter called on one from Items() changes it for everyone who holds this config.
 */
#pragma once

#include "core/Quillmere.h"
#include "engine/render/Sprite.h"
#include "renovation/RoomItemType.h"

namespace Quillmere {

// Numbered from zero in list order by AutoUpdateUniqueIndices, separately for the variants and the
// overrides of an item, so an override has the same number as the variant at its place.
ENUM(UniqueItemVariantIndex, Variant1, Variant2, Variant3)

// The pictures of a room, before and after it was cleaned, and those of its items.
class RoomContentConfig : public Record {
public:
    struct ItemArtVariantInfo : Record {
        UniqueItemVariantIndex index{};
        Shared<Sprite> sprite;
        static void Describe(TypeBuilder& type);
    };
    using ArtVariants = std::vector<Shared<ItemArtVariantInfo>>;

    class RoomItemArtInfo : public Record {
    public:
        static void Describe(TypeBuilder& type);
        RoomItemType ItemType() const { return itemType; }
        void SetItemType(RoomItemType type) { itemType = type; }
        UniqueItemIndex Index() const { return index; }
        void SetIndex(UniqueItemIndex newIndex) { index = newIndex; }
        const ArtVariants& Variants() const { return variants; }
        const ArtVariants& VariantOverrides() const { return variantOverrides; } // for the chooser's buttons
        // Follows from the list itself, so there is no flag to keep in step; it does not tell
        // whether the overrides have sprites.
        bool UseOverrides() const { return !variantOverrides.empty(); }
        bool UseSmartPositions() const { return useSmartButtonPosition; }
        Vector2 SmartPosition() const { return smartPosition; } // of the build button, from the item
        bool UseConfirmOffset() const { return _useConfirmOffset; }
        Vector2 ConfirmOffset() const { return _confirmOffset; } // of the confirm bubble, in the world
        // Kept apart from the list below, so the list may be filled while the condition is off;
        // check this before reading it.
        bool IsCanUseConditionShowItem() const { return _isCanUseConditionShowItem; }
        const std::vector<UniqueItemIndex>& ConditionItemBuildedIndex() const {
            return _conditionItemBuildedIndex;
        }
        void SetSmartButtonPosition(Vector2 position);
        void SetConfirmOffset(Vector2 offset);
        // Clears both the button position and the confirm offset, with their flags.
        void ResetSmartPosition();

    private:
        RoomItemType itemType{};
        UniqueItemIndex index{};
        ArtVariants variants, variantOverrides;
        // Each tells whether its vector below was chosen; while it is false, the vector holds no
        // meaningful place.
        bool useSmartButtonPosition = false, _useConfirmOffset = false;
        Vector2 smartPosition, _confirmOffset;
        bool _isCanUseConditionShowItem = false;
        std::vector<UniqueItemIndex> _conditionItemBuildedIndex;
    };

    struct RoomArtGroup : Record {
        std::vector<Shared<RoomItemArtInfo>> itemArtInfos;
        static void Describe(TypeBuilder& type) { FIELDS(type, RoomArtGroup, itemArtInfos); }
    };

    static void Describe(TypeBuilder& type);
    const Shared<Sprite>& BackNormal() const { return backSpriteNormal; }
    const Shared<Sprite>& BackMess() const { return backSpriteMess; }
    const std::vector<Shared<RoomItemArtInfo>>& Items() const { return _items; }

    // For those who draw rooms.
    void AutoUpdateUniqueIndices();
    void PrintOverridesCount() const;
    void ResetSmartPositions();
    void Save() {}

private:
    Shared<Sprite> backSpriteNormal, backSpriteMess;
    std::vector<Shared<RoomItemArtInfo>> _items;
};

} // namespace Quillmere
