/*
 * Fills one reward row with a picture and a ready-made text; a null sprite leaves the picture
 * already on _icon, while the text is replaced on each call.
 */
#pragma once

#include "core/Quillmere.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"

namespace Quillmere {

// A line of what a pack holds.
class ShopRewardElement : public Component {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<Component>(), ShopRewardElement, _icon, _countText);
    }
    void Init(const Shared<Sprite>& iconSprite, const std::string& value) {
        if (iconSprite) _icon->sprite = iconSprite;
        _countText->text = value;
    }

private:
    Ref<Image> _icon;
    Ref<Text> _countText;
};

} // namespace Quillmere
