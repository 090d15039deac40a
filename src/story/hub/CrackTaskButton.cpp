/*
 * Fills the button over a code's next cell: the base class does the common part, then the task's
 * name becomes the title.
 */
#include "story/hub/CrackTaskButton.h"

#include "story/hub/CrackCodePanel.h"

namespace Quillmere {

void CrackTaskButton::Describe(TypeBuilder& type) {
    FIELDS(type.Base<StoryTaskButton>(), CrackTaskButton, titleText, panel, strokeTran);
}

void CrackTaskButton::UpdateInfo(const Shared<StoryLevelInfo>& task, const TaskButtonInfo& info,
                                 bool isNeedTutorial) {
    StoryTaskButton::UpdateInfo(task, info, isNeedTutorial);
    titleText->text = info.TaskName;
}

void CrackTaskButton::Destroy() {
    // Acts on the panel that holds the cells, if it still exists.
    if (panel) panel->Host().Destroy();
}

} // namespace Quillmere
