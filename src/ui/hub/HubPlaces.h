#pragma once

#include "core/Quillmere.h"
#include "engine/ui/Button.h"

namespace Quillmere {

class StoryContainer;

// What lies behind the hub's buttons: the map of houses, or for players of the old game the story's tasks
// with a way to the map and back.
class HubPlaces : public Component {
public:
    static void Describe(TypeBuilder& type);
    void Initialize();
    void ShowMeta();
    void ShowMap();
    void ShowStoryContainer();
    Ref<Quillmere::StoryContainer> StoryContainer() const { return _storyContainer; }
    Ref<Button> TasksButton() const { return tasksButton; }

private:
    void CloseMap();
    void ShowButtons(bool isMapOpen);

    Ref<Quillmere::StoryContainer> _storyContainer;
    Ref<Object> _logo; // in place of the story
    Ref<Button> _openMapButton, _closeMapButton, tasksButton;
};

} // namespace Quillmere
