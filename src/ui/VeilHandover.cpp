#include "ui/VeilHandover.h"

#include "engine/animation/Tween.h"
#include "engine/ui/CanvasGroup.h"

namespace Quillmere {

Task<> VeilHandover::Keep(Ref<Object> veil, float seconds) {
    auto kept = Object::Copy(veil, veil->Parent()->Parent());
    kept->SetSiblingIndex(veil->Parent()->SiblingIndex()); // over all that it had darkened
    auto group = kept->GetOrAdd<CanvasGroup>();
    group->alpha = 0;
    group->blocksTouches = false;
    co_await Tween::Fade(group, 1, seconds).Ease(Easing::OutQuad);
    co_await Tween::Fade(group, 0, 0.25f).Ease(Easing::InQuad);
    if (kept) kept->Destroy();
}

void VeilHandover::Between(const Object& leaving, const Object& coming) {
    auto group = leaving.Get<CanvasGroup>();
    if (group && group->alpha == 0) return; // it has faded already
    auto veil = leaving.Find("Veil"), next = coming.Find("Veil");
    if (veil && next && !coming.IsSwitchedOn()) Keep(veil); // else it darkens what lies below already
}

} // namespace Quillmere
