#pragma once

#include "core/Quillmere.h"
#include "engine/animation/Animator.h"
#include "engine/async/Task.h"

namespace Quillmere {

// The drops that fly between a found word, the combo bar and the button that restores it.
class ComboDropContainer : public Component {
public:
    static void Describe(TypeBuilder& type);
    Task<> FlyAsync(Ref<Object> from, Ref<Object> to); // along the bar
    Task<> VerticalFlyAsync(Vector2 start, Vector2 end, float duration);

private:
    static constexpr float flyTime = 0.67f;

    Ref<Animator> flyAnim;
    Ref<Object> dropParent, comboRecoverDropParent;
};

} // namespace Quillmere
