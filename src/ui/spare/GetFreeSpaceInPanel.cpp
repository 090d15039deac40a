/*
 * Sizes its object every frame to the width that its siblings leave in the parent panel, or to the
 * full width in the isTest mode.
 */
#include "ui/spare/GetFreeSpaceInPanel.h"

#include <algorithm>

namespace Quillmere {

void GetFreeSpaceInPanel::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), GetFreeSpaceInPanel, isUseFreeSpace, sizeToParent, lockChangeHeight,
           textSize, fixedHeight, isTest, maxHeight, followerOfHeight, targetChangeSize);
}

// In a panel of 500 with siblings of 120 and 80, this gives 300. Siblings wider than the panel
// give 0, not a negative width.
float GetFreeSpaceInPanel::FreeSpace(const Object& panel) const {
    float space = panel.Size().x;
    for (int i = 0; i < panel.ChildCount(); ++i)
        if (&panel.ChildAt(i) != &Host()) space -= panel.ChildAt(i).Size().x;
    return std::max(space, 0.0f);
}

void GetFreeSpaceInPanel::OnFrame() {
    auto panel = Host().Parent();
    if (!isUseFreeSpace || !panel) return;
    // Restored first, so the preferred size is not measured with a text size reduced in the frame
    // before.
    if (text) text->size = static_cast<float>(textSize);
    Vector2 preferred = text ? text->PreferredSize() : Host().Size();
    // A fixed height wins over the parent's, and that over the preferred one.
    float height = lockChangeHeight ? fixedHeight : sizeToParent ? panel->Size().y : preferred.y;
    if (isTest) {
        FillWidth(panel->Size().x, std::min(height, maxHeight));
    } else {
        float freeSpace = FreeSpace(*panel);
        Host().SetSize({std::min(preferred.x, freeSpace), height});
        if (text && preferred.x > freeSpace) text->size = text->Layout().Size();
    }
    if (text && targetChangeSize) targetChangeSize->size = text->size;
}

void GetFreeSpaceInPanel::FillWidth(float width, float height) {
    Host().SetSize({width, height});
    if (followerOfHeight) followerOfHeight->SetSize({followerOfHeight->Size().x, height});
}

} // namespace Quillmere
