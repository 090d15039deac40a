#include "ui/VeilHandover.h"

#include "engine/animation/Tween.h"
#include "engine/ui/CanvasGroup.h"

namespace Quillmere {

Task<> VeilHandover::Keep(Ref<Object> veil, float seconds) {
    auto kept = Object::Copy(veil, veil->Parent()->Parent());
    kept->SetSiblingIndex(0);
    auto group = kept->GetOrAdd<CanvasGroup>();
    group->alpha = 0;
    group->blocksTouches = false;
    co_await Tween::Fade(group, 1, seconds).Ease(Easing::OutQuad);
    co_await Tween::Fade(group, 0, 0.25f).Ease(Easing::InQuad);
    if (kept) kept->Destroy();
}

} // namespace Quillmere
