/*
 * Strikes a name out once, choosing the animation by how many lines it fills; three or more share
 * one.
 */
#include "minigames/hidden/HiddenItemInList.h"

namespace Quillmere {

void HiddenItemInList::Complete() {
    if (std::exchange(_isComplete, true)) return;
    auto lines = _title->Layout().Lines().size();
    _anim->Play(lines < 2 ? "Complete" : lines == 2 ? "Complete_2" : "Complete_3");
}

} // namespace Quillmere
