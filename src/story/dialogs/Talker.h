/*
 * Holds the picture of one speaker, whose sprite and visibility are set from outside.
 */
#pragma once

#include "core/Quillmere.h"
#include "engine/animation/Animator.h"
#include "engine/ui/Image.h"

namespace Quillmere {

// The picture of one who speaks.
class Talker : public Component {
public:
    // Both methods are registered by name so that clips can call them, though their bodies are
    // empty.
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<Component>(), Talker, anim, img)
            .Method("Activate", &Talker::Activate)
            .Method("Disappearance", &Talker::Disappearance);
    }
    void SetSprite(const Shared<Sprite>& sprite) {
        if (img) img->sprite = sprite;
    }
    // The position stays as it is; DialogTalkers moves the picture out of view separately.
    void Deactivate() { Host().SetActive(false); }

    // For clips.
    void Activate() {}
    void Disappearance() {}

private:
    Ref<Animator> anim;
    Ref<Image> img;
};

} // namespace Quillmere
