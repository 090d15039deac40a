/*
 * Hands out buttons and code panels from two pools and puts each at the position its task gives. A
 * pool is made at the first request, and ClearTaskButtons returns everything to both for the next
 * load. What comes out may have served another task, so place and contents are set anew each time.
 */
#include "story/hub/SmartStoryTaskContainer.h"

#include "core/data/Data.h"
#include "core/save/DataController.h"

namespace Quillmere {

void SmartStoryTaskContainer::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), SmartStoryTaskContainer, taskButton, crackCodePanel);
}

void SmartStoryTaskContainer::ClearTaskButtons() {
    // A pool that was never asked for does not exist yet.
    for (auto* pool : {&_taskButtons, &_crackCodePanels})
        if (*pool) (*pool)->ReturnAllObjectsToPool();
}

// Shared by both kinds. The object goes last among its siblings, so their order follows the order
// of the requests and not that of earlier use.
template <class T>
Ref<T> SmartStoryTaskContainer::Take(Owned<ObjectsPool>& pool, const Ref<T>& original, Vector2 place) {
    if (!pool) pool = MakeOwned<ObjectsPool>(&original->Host(), 0, &Host());
    auto object = pool->GetObject();
    object->SetAsLastSibling();
    object->SetAnchoredPosition(place);
    return object->template Get<T>();
}

Ref<StoryTaskButton> SmartStoryTaskContainer::CreateTask(const Shared<StoryLevelInfo>& levelInfo,
                                                         int taskLevel, bool) {
    auto button = Take(_taskButtons, taskButton, levelInfo->GetSmartPosition());
    button->UpdateInfo(levelInfo, {levelInfo, taskLevel}, false);
    return button;
}

Ref<StoryTaskButton> SmartStoryTaskContainer::CreateCrackCodePanel(const Shared<StoryLevelInfo>& levelInfo,
                                                                   int taskIndex,
                                                                   const std::u16string& crackedSymbols,
                                                                   int codeLength) {
    auto panel = Take(_crackCodePanels, crackCodePanel, levelInfo->GetSmartPosition());
    DataController::Instance()->GetTutorialData()->TutorialAdditioanlTaskTap = true;
    panel->UpdateInfo(levelInfo, {levelInfo, taskIndex}, codeLength, crackedSymbols);
    // The button inside the panel is returned, so a caller can list a code like any other task.
    return panel->TaskButton();
}

} // namespace Quillmere
