/*
 * Declares the panel for a talker with or without a task button. Activate makes the button and
 * returns it; Deactiave has to come before the next talker, or the old buttons stay beside the new
 * one.
 */
#pragma once

#include "story/hub/StoryTaskButton.h"

namespace Quillmere {

// Someone who stands on the hub with a task.
class DialogTaskPanel : public Component {
public:
    static void Describe(TypeBuilder& type);
    Ref<StoryTaskButton> Activate(const Shared<Sprite>& talkerSprite, const Shared<StoryLevelInfo>& task,
                                  int nextLevel, bool isTalkerLow);
    void Activate(const Shared<Sprite>& talkerSprite); // for editors, without a task
    Ref<StoryTaskButton> CreateTask(const Shared<StoryLevelInfo>& task, int taskLevel, bool isTalkerLow);
    void Deactiave();

    // The host's own switch is the state, so there is no second flag to keep in step.
    bool IsActive() const { return Host().IsSwitchedOn(); }
    Ref<Image> TalkerImage() const { return _talkerImage; }
    Ref<StoryTaskButton> GetCurrentTaskButton() const { return _currentTaskButton; }

private:
    Ref<Image> _talkerImage;
    Ref<StoryTaskButton> taskButton; // template
    Ref<StoryTaskButton> _currentTaskButton;
    // Copies made by CreateTask since the last Deactiave.
    std::vector<Ref<Object>> tempButtons;
};

} // namespace Quillmere
