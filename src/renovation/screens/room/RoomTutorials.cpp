/*
 * Picks which due tutorial step the room can show now and hands it to the TutorialManager with the
 * buttons it points at. The container supplies the due steps. TryShowTutorials stops at the first
 * one that fits the state of the screen, while TryShowInteractiveTutorial takes only
 * InteractiveTask steps, which the other path turns down in its default case.
 */
#include "renovation/screens/room/RoomTutorials.h"

#include "renovation/room/BuildRoomItemButton.h"
#include "renovation/screens/ChooseVariantPanel.h"
#include "renovation/screens/RoomScreen.h"
#include "renovation/screens/room/RoomItemChoice.h"
#include "renovation/screens/room/RoomLevelStart.h"
#include "renovation/screens/room/RoomTask.h"
#include "story/hub/TaskConfirm.h"
#include "ui/tutorial/GameTutorialStep.h"
#include "ui/tutorial/TutorialManager.h"

namespace Quillmere {

void RoomTutorials::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), RoomTutorials, _tutorialContainer);
}

bool RoomTutorials::TryShowTutorials() {
    for (const auto& step : _tutorialContainer->CheckTutorialsForShow())
        if (TryShowTutorial(step)) return true;
    return false;
}

// Returns false when the step does not fit now, so that the caller can try the next one. Nothing
// is shown before the switch has passed.
bool RoomTutorials::TryShowTutorial(const Ref<GameTutorialStep>& step) {
    TutorialManager::Targets targets;
    bool isChoosing = Get<RoomItemChoice>()->Panel()->IsShow();
    auto room = _screen->CurrentRoom();
    switch (step->stepType) {
    case TutorialType::Start_Game_Level_Tap: targets.buttons = {Get<RoomLevelStart>()->PlayButton()}; break;
    case TutorialType::Task_Tap:
        // The front of the button list is read below, so there has to be a room with at least one
        // button.
        if (!room || room->BuildItemButtons().empty()) return false;
        targets.lifted = {&room->BuildItemButtons().front()->Host()};
        targets.buttons = {room->BuildItemButtons().front()->GetButton()};
        break;
    case TutorialType::TaskInScreenTasks:
        if (isChoosing) return false;
        break;
    case TutorialType::OpenFeature:
        // Only step 2 belongs here, and only while the choice panel is open.
        if (step->stepIndex != 2 || !isChoosing) return false;
        break;
    default: return false;
    }
    TutorialManager::Instance()->ShowLiftedTutorial(step, targets);
    return true;
}

bool RoomTutorials::TryShowInteractiveTutorial() {
    for (const auto& step : _tutorialContainer->CheckTutorialsForShow()) {
        if (step->stepType != TutorialType::InteractiveTask) continue;
        // The cursor starts with the first step alone; later steps only show the tutorial.
        if (step->stepIndex == 1) Get<RoomTask>()->Bubble()->StartTutorialCursor();
        TutorialManager::Instance()->ShowLiftedTutorial(step, {});
        return true;
    }
    return false;
}

} // namespace Quillmere
