#pragma once

#include "ui/tutorial/TutorialManager.h"

namespace Quillmere {

class CalendarPanel;
class MainScreen;
class TutorialContainer;

// What the hub teaches: which control each step lifts above the dark, and which tap completes it.
class HubTutorials : public Component {
public:
    static void Describe(TypeBuilder& type);
    bool TryShowTutorials();

private:
    using Targets = TutorialManager::Targets;

    bool TryShow(const Ref<GameTutorialStep>& step);
    bool TryShowChest(const Ref<GameTutorialStep>& step);
    void ShowCity(const Ref<GameTutorialStep>& step);

    Ref<MainScreen> _hub;
    Ref<TutorialContainer> _tutorialContainer;
    Ref<CalendarPanel> _calendarPanel;
    Ref<Button> _openMapButton;
};

} // namespace Quillmere
