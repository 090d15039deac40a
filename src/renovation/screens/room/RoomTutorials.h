#pragma once

#include "renovation/screens/room/RoomScreenPart.h"

namespace Quillmere {

class GameTutorialStep;
class TutorialContainer;

// What is taught in the room.
class RoomTutorials : public RoomScreenPart {
public:
    static void Describe(TypeBuilder& type);
    bool TryShowTutorials();
    bool TryShowInteractiveTutorial(); // in the bubble of the first cleaning

private:
    bool TryShowTutorial(const Ref<GameTutorialStep>& step);

    Ref<TutorialContainer> _tutorialContainer;
};

} // namespace Quillmere
