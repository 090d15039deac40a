/*
 * Holds what a room item is made of: its looks, its images, its indices and its dialog data. Two
 * lists of looks are kept, one for the room and one for the chooser, and the chooser falls back to
 * the room's list when its own has no usable first entry. The virtual methods let an item of
 * several parts pass the calls on.
 */
#pragma once

#include "core/Quillmere.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Image.h"
#include "renovation/RoomContentConfig.h"

namespace Quillmere {

class RenovationDialogInfo;

// An item of a room. It shows one of its looks once it is built.
class VisualRoomItem : public Component {
public:
    using Sprites = std::vector<Shared<Sprite>>;

    static void Describe(TypeBuilder& type);

    virtual void Init(int roomIndex, int index, bool isBuilded, int variant);
    virtual void Place(int variant); // builds it, also in the save
    virtual void ActivateAndHideImage();
    virtual void SetVisualForConstuctor(bool isCurrent, Color invisibleColor, Color visibleColor);

    // Sets the kind and the looks only; the indices that Place saves under stay as they were.
    void Init(RoomItemType newItemType, Sprites variants, Sprites overrides);
    void Init(Shared<RenovationDialogInfo> dialogInfo) { _dialogInfo = std::move(dialogInfo); }
    void ClearSprite();

    // The looks in the room, and those on the chooser's buttons.
    const Sprites& OwnVariants() const { return spriteVariants; }
    const Sprites& SpriteVariants() const {
        return OverrideSpriteVariantsForSelectPanel() ? SpriteOverrides() : spriteVariants;
    }
    // The first entry decides for the whole list: with an empty first entry the overrides are
    // ignored, even if later ones are set.
    bool OverrideSpriteVariantsForSelectPanel() const {
        return !SpriteOverrides().empty() && SpriteOverrides().front();
    }
    const Sprites& SpriteOverrides() const { return overridedSpriteVariantsForSelectPanel; }
    void SetVariants(const RoomContentConfig::RoomItemArtInfo& art); // a longer list keeps its rest
    void ClearVariants();

    Ref<Canvas> GetCanvas();
    // The method takes the name Sprite within the class, so the type is written with its
    // namespace.
    Shared<Engine::Sprite> Sprite() const { return img->sprite; }
    void SetSprite(Shared<Engine::Sprite> sprite) { img->sprite = std::move(sprite); }
    RoomItemType ItemType() const { return itemType; }
    void SetItemType(RoomItemType type) { itemType = type; }
    Ref<Image> DopImage() const { return dopImg; }
    Ref<Object> Rect() const { return rect; }
    Ref<Object> DopRect() const { return dopRect; }
    const Shared<RenovationDialogInfo>& DialogInfo() const { return _dialogInfo; }
    Ref<Object> ButtonPos() const { return customButtonPos ? customButtonPos : Ref<Object>(&Host()); }
    Vector2 ConfirmOffset() const { return _confirmOffset; }
    void SetConfirmOffset(Vector2 offset) { _confirmOffset = offset; }
    int Index() const { return index; }
    int VariantIndex() const { return variantIndex; }
    bool IsBuilded() const { return isBuilded; }
    bool UseInTutorial() const { return useInTutorial; }

private:
    // Needs img to be set, while dopImg may be missing.
    void ShowImages(bool isShown);

    // Entry i of both lists stands for the same look, so their order has to agree.
    Sprites spriteVariants, overridedSpriteVariantsForSelectPanel;
    Ref<Image> img;
    Ref<Object> rect, customButtonPos;
    Ref<Image> dopImg; // a second picture, such as a shadow
    Ref<Object> dopRect;
    bool isBuilded = false, useInTutorial = false;
    RoomItemType itemType{};
    Shared<RenovationDialogInfo> _dialogInfo;
    Vector2 _confirmOffset;
    int roomIndex = 0, index = 0, variantIndex = 0;
};

} // namespace Quillmere
