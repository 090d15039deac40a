/*
 * Describes a reusable preview that is moved from item to item instead of being created for each
 * choice. UpdateRect belongs to a change of item and UpdateVariant to a change of look, so
 * browsing variants needs no new layout. The optional arguments serve items with an additional
 * image or modules; left out, they hide the module slots.
 */
#pragma once

#include "core/Quillmere.h"
#include "engine/animation/Animator.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Image.h"

namespace Quillmere {

class RoomItemBuildEffect;

// A copy of the item that is being chosen, laid exactly over it. It shows the looks under choice.
class RoomCurrentBuildItem : public Component {
public:
    using Sprites = std::vector<Shared<Engine::Sprite>>;
    using Rects = std::vector<Ref<Object>>;

    // One part of an item with modules.
    struct ModuleInfos {
        Ref<Image> moduleImg;
        Ref<Object> moduleRect;
        Ref<Canvas> moduleCanvas;
        Ref<Object> baseParent = {};

        static void Describe(TypeBuilder& type);
        // Can be const because it changes the objects the references point to, not the references
        // themselves.
        void Init(const Ref<Object>& basedRect) const;
        void Activate() const { moduleImg->Host().SetActive(true); }
        void Deactivate() const { moduleImg->Host().SetActive(false); }
    };

    static void Describe(TypeBuilder& type);
    void Activate() { Host().SetActive(true); }
    void Deactivate() { Host().SetActive(false); }
    // The index is just remembered for CurrentVariatIndex; the sprites shown are the ones passed
    // in. Setting skipAnim swaps them without the change animation.
    void UpdateVariant(Shared<Engine::Sprite> sprite, int variantIndex, bool skipAnim,
                       const Shared<Engine::Sprite>& dopSprite = {}, const Sprites& moduleSprites = {});
    void UpdateRect(const Ref<Object>& basedRect, const Ref<Object>& dopBasedRect = {},
                    const Rects& moduleBasedRects = {});
    void Select(); // it is being built
    Shared<Engine::Sprite> Sprite() const { return image->sprite; }
    int CurrentVariatIndex() const { return _currentVariantIndex; }

protected:
    void OnCreate() override;

private:
    Ref<RoomItemBuildEffect> buildEffect;
    Ref<Animator> anim;
    Ref<Image> image;
    Ref<Object> rect;
    std::vector<ModuleInfos> moduleInfos;
    Ref<Image> dopImg;
    Ref<Object> dopRect;
    Ref<Canvas> canvas;
    int _currentVariantIndex = 0;
};

} // namespace Quillmere
