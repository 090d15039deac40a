#include "renovation/room/RoomCurrentBuildItem.h"

#include "engine/data/Log.h"
#include "engine/ui/Dissolving.h"
#include "renovation/room/RoomItemBuildEffect.h"

namespace Quillmere {

static void CopyPlace(Object& to, const Object& from) {
    to.SetPivot(from.Pivot());
    to.SetAnchors(from.AnchorMin(), from.AnchorMax());
    to.SetAnchoredPosition(from.AnchoredPosition());
    to.SetSizeDelta(from.SizeDelta());
}

static void CopyLook(const Ref<Image>& to, const Ref<Canvas>& toCanvas, const Object& from) {
    auto image = from.Get<Image>();
    // Image and canvas settings are copied independently, so a part that lacks one of them still
    // takes over the other.
    if (to && image) to->keepAspect = image->keepAspect;
    auto canvas = from.Get<Canvas>();
    if (!toCanvas || !canvas) return;
    toCanvas->layer = canvas->layer;
    toCanvas->order = canvas->order;
}

void RoomCurrentBuildItem::ModuleInfos::Describe(TypeBuilder& type) {
    FIELDS(type, ModuleInfos, moduleImg, moduleRect, moduleCanvas);
}

// The part lies in the copy as the item's own part does in the item.
void RoomCurrentBuildItem::ModuleInfos::Init(const Ref<Object>& basedRect) const {
    Log::Info("Init module for rect {}", basedRect->Name());
    CopyPlace(*moduleRect, *basedRect);
    CopyLook(moduleImg, moduleCanvas, *basedRect);
}

void RoomCurrentBuildItem::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), RoomCurrentBuildItem, buildEffect, anim, image, rect, moduleInfos, dopImg,
           dopRect, canvas);
}

void RoomCurrentBuildItem::OnCreate() {
    for (auto& module : moduleInfos) module.baseParent = &Host();
}

void RoomCurrentBuildItem::UpdateVariant(Shared<Engine::Sprite> sprite, int variantIndex, bool skipAnim,
                                         const Shared<Engine::Sprite>& dopSprite,
                                         const Sprites& moduleSprites) {
    Dissolving::Begin(Host());
    image->sprite = std::move(sprite);
    _currentVariantIndex = variantIndex;
    if (!skipAnim) anim->SetTrigger("Change");
    if (dopImg) {
        if (dopSprite) dopImg->sprite = dopSprite;
        // Without an additional sprite the image is switched off, so the one from the previous
        // variant doesn't linger.
        dopImg->Host().SetActive(!!dopSprite);
    }
    for (std::size_t i = 0; i < moduleInfos.size(); ++i) {
        // Slots beyond the given sprites are hidden: with four slots and two sprites, 0 and 1 show
        // and 2 and 3 go off. Sprites beyond the slots are ignored.
        if (i >= moduleSprites.size()) {
            moduleInfos[i].Deactivate();
            continue;
        }
        moduleInfos[i].moduleImg->sprite = moduleSprites[i];
        moduleInfos[i].Activate();
    }
}

void RoomCurrentBuildItem::UpdateRect(const Ref<Object>& basedRect, const Ref<Object>& dopBasedRect,
                                      const Rects& moduleBasedRects) {
    Host().SetParent(basedRect->Parent(), false);
    Host().SetSiblingIndex(0); // out of the way, so that the item keeps its number
    // With the copy already first, the item stands at 1 or later, so the result is never negative.
    // An item now at 4 sends the copy to 3, directly before it.
    Host().SetSiblingIndex(basedRect->SiblingIndex() - 1);
    CopyPlace(*rect, *basedRect);
    CopyLook(image, canvas, *basedRect);
    if (dopRect && dopBasedRect) CopyPlace(*dopRect, *dopBasedRect);
    for (std::size_t i = 0; i < moduleInfos.size(); ++i) {
        if (i >= moduleBasedRects.size()) {
            moduleInfos[i].Deactivate();
            continue;
        }
        moduleInfos[i].Init(moduleBasedRects[i]);
        moduleInfos[i].Activate();
    }
    // An effect still running from an earlier choice would otherwise go on at the new place.
    if (buildEffect) buildEffect->Stop();
    Dissolving::Begin(Host());
}

void RoomCurrentBuildItem::Select() {
    anim->Play("Select");
    if (buildEffect) buildEffect->Play({}, {});
}

} // namespace Quillmere
