#pragma once

#include "story/hub/CrackCodePanel.h"
#include "ui/ObjectsPool.h"

namespace Quillmere {

// Puts the buttons of story tasks where each was authored, and uses them again.
class SmartStoryTaskContainer : public Component {
public:
    static void Describe(TypeBuilder& type);
    void ClearTaskButtons();
    Ref<StoryTaskButton> CreateTask(const Shared<StoryLevelInfo>& levelInfo, int taskLevel, bool isDebug);
    Ref<StoryTaskButton> CreateCrackCodePanel(const Shared<StoryLevelInfo>& levelInfo, int taskIndex,
                                              const std::u16string& crackedSymbols, int codeLength);

private:
    template <class T> Ref<T> Take(Owned<ObjectsPool>& pool, const Ref<T>& original, Vector2 place);

    Ref<StoryTaskButton> taskButton; // templates
    Ref<CrackCodePanel> crackCodePanel;
    Owned<ObjectsPool> _taskButtons, _crackCodePanels;
};

} // namespace Quillmere
