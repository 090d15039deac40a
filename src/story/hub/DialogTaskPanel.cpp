/*
 * Stands a talker on the hub and, if there is a task, hangs a fresh copy of the template button on
 * the talker's image. Deactiave destroys the copies and hides both talker and panel, so the panel
 * can be used again for someone else.
 */
#include "story/hub/DialogTaskPanel.h"

namespace Quillmere {

void DialogTaskPanel::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), DialogTaskPanel, _talkerImage, taskButton);
}

void DialogTaskPanel::Activate(const Shared<Sprite>& talkerSprite) {
    _talkerImage->sprite = talkerSprite;
    Object& talker = _talkerImage->Host();
    // If the picture starts at -60 in a rect that starts at -100, this gives 40, and the talker
    // moves 40 down to close the gap.
    float below = _talkerImage->Area().min.y - talker.LocalRect().min.y; // a cat is not as tall as people
    talker.SetAnchoredPosition({0, -below});
    talker.SetActive(true);
    Host().SetActive(true);
}

Ref<StoryTaskButton> DialogTaskPanel::Activate(const Shared<Sprite>& talkerSprite,
                                               const Shared<StoryLevelInfo>& task, int nextLevel,
                                               bool isTalkerLow) {
    Activate(talkerSprite);
    if (task) CreateTask(task, nextLevel, isTalkerLow)->SetFastenedTalkerSprite(talkerSprite);
    return _currentTaskButton;
}

Ref<StoryTaskButton> DialogTaskPanel::CreateTask(const Shared<StoryLevelInfo>& task, int taskLevel, bool) {
    _currentTaskButton = Object::Copy(taskButton, &_talkerImage->Host());
    Object& object = _currentTaskButton->Host();
    object.SetAnchoredPosition(task->GetSmartPosition());
    _currentTaskButton->UpdateInfo(task, {task, taskLevel}, false);
    object.SetActive(true);
    // Remembered for Deactiave, which destroys the copies; the template stays.
    tempButtons.push_back(&object);
    return _currentTaskButton;
}

void DialogTaskPanel::Deactiave() {
    if (!IsActive()) return;
    // A button may be gone already, so each reference is tested first.
    for (const auto& button : tempButtons)
        if (button) button->Destroy();
    tempButtons.clear();
    _talkerImage->Host().SetActive(false);
    Host().SetActive(false);
}

} // namespace Quillmere
