/*
 * Keeps an item's looks and shows one of them in its image. One Init sets the indices, the built
 * state and the look; Place then builds the item and records the choice through Renovation under
 * those indices, so that Init has to come first. The images are switched apart from the object,
 * which lets an unbuilt item stay active but unseen.
 */
#include "renovation/room/VisualRoomItem.h"

#include "core/ElementAt.h"
#include "renovation/Renovation.h"
#include "renovation/RenovationDialogInfo.h"

#include <algorithm>

namespace Quillmere {

void VisualRoomItem::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), VisualRoomItem, spriteVariants, overridedSpriteVariantsForSelectPanel, img,
           rect, customButtonPos, dopImg, dopRect, isBuilded, useInTutorial, itemType, _dialogInfo,
           _confirmOffset);
}

void VisualRoomItem::ShowImages(bool isShown) {
    img->SetEnabled(isShown);
    if (dopImg) dopImg->SetEnabled(isShown);
}

void VisualRoomItem::Init(int newRoomIndex, int newIndex, bool isNowBuilded, int variant) {
    roomIndex = newRoomIndex;
    index = newIndex;
    isBuilded = isNowBuilded;
    variantIndex = variant;
    // When there is no sprite for the variant the picture already set stays, while variantIndex
    // takes the new number anyway.
    if (auto sprite = ElementAt(spriteVariants, variant)) img->sprite = sprite;
    Host().SetActive(true);
    ShowImages(isBuilded);
}

void VisualRoomItem::Place(int variant) {
    isBuilded = true;
    img->sprite = ElementAt(spriteVariants, variant);
    ShowImages(true);
    Renovation::Instance()->SetBuildRoomItemToCurrentHome(roomIndex, index, true, variant);
}

void VisualRoomItem::ActivateAndHideImage() {
    ShowImages(false);
    Host().SetActive(true);
}

void VisualRoomItem::SetVisualForConstuctor(bool isCurrent, Color invisibleColor, Color visibleColor) {
    Color color = isCurrent ? visibleColor : invisibleColor;
    if (img) img->color = color;
    if (dopImg) dopImg->color = color;
}

void VisualRoomItem::Init(RoomItemType newItemType, Sprites variants, Sprites overrides) {
    itemType = newItemType;
    spriteVariants = std::move(variants);
    overridedSpriteVariantsForSelectPanel = std::move(overrides);
    // The first look stands in until another is chosen, and is seen only if the item is already
    // built.
    img->sprite = ElementAt(spriteVariants, 0);
    img->keepAspect = true;
    Host().SetActive(true);
    img->SetEnabled(isBuilded);
}

void VisualRoomItem::ClearSprite() {
    if (img) img->sprite = {};
}

void VisualRoomItem::SetVariants(const RoomContentConfig::RoomItemArtInfo& art) {
    auto take = [](Sprites& to, const RoomContentConfig::ArtVariants& from) {
        // transform does not grow the list, so the room must be made first. With 5 sprites held
        // and 3 given, the size stays 5 and the last two are kept.
        to.resize(std::max(to.size(), from.size()));
        std::ranges::transform(from, to.begin(), [](const auto& one) { return one->sprite; });
    };
    take(spriteVariants, art.Variants());
    take(overridedSpriteVariantsForSelectPanel, art.VariantOverrides());
}

void VisualRoomItem::ClearVariants() {
    ClearSprite();
    spriteVariants.clear();
    overridedSpriteVariantsForSelectPanel.clear();
}

// It keeps the place of the room until the room gives it one of its own.
Ref<Canvas> VisualRoomItem::GetCanvas() {
    if (auto canvas = Get<Canvas>()) return canvas;
    // The item has no canvas of its own yet, so the one found here belongs to something above it.
    auto room = Host().GetUp<Canvas>();
    auto canvas = Host().Add<Canvas>();
    canvas->overrideSorting = false;
    if (room) canvas->layer = room->layer;
    return canvas;
}

} // namespace Quillmere
