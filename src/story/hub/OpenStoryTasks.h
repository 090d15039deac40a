/*
 * Declares the holder of the hub's open tasks. Load fills the list of buttons, Show brings them
 * in, and Clear undoes both; Load clears by itself first. The buttons belong to the container or
 * the talker's panel, and this class keeps references to them.
 */
#pragma once

#include "story/hub/CrackTaskButton.h"

namespace Quillmere {

class CrackCodeHelper;
class CrackCodePanel;
class DialogTaskPanel;
class SmartStoryTaskContainer;

// The tasks that are open on the hub: their buttons, someone who waits there with one, or a code's next
// letter.
class OpenStoryTasks : public Component {
public:
    static void Describe(TypeBuilder& type);
    void Load();
    void Clear();
    // Keeping the routine lets Clear stop it halfway.
    void Show() { _showing = ShowButtons(); }
    void HideTalker();
    Ref<StoryTaskButton> TryLoadTask(const Shared<StoryLevelInfo>& storyLevelInfo, int taskIndex,
                                     bool useSmartContainer);

    const std::vector<Ref<StoryTaskButton>>& Buttons() const { return _currentTaskButtons; }
    // Empty if there is no such button.
    Ref<StoryTaskButton> Find(int taskIndex) const;
    Ref<CrackTaskButton> CodeTask() const { return currentCrackTask; }

private:
    static constexpr double _ANIM_SHOW_BUTTONS_DELAY = 0.15;

    bool TryLoadTalkerTask(const Shared<StoryLevelInfo>& task, int index);
    Ref<StoryTaskButton> LoadCrackCode(const Shared<StoryLevelInfo>& task);
    Task<> KeepClearOfEdge();
    Routine ShowButtons();

    Ref<SmartStoryTaskContainer> _smartTaskContainer;
    Ref<DialogTaskPanel> dialogTaskPanel;
    Ref<CrackCodeHelper> _crackCodeHelper;
    // Holds a single button when a talker is there, since that one replaces the rest.
    std::vector<Ref<StoryTaskButton>> _currentTaskButtons;
    // Empty unless the last Load put up a code; owners use it to tell a code from plain tasks.
    Ref<CrackTaskButton> currentCrackTask;
    Routine _showing;
};

} // namespace Quillmere
