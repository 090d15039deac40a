#pragma once

#include "minigames/MiniGameScreen.h"

namespace Quillmere {

// A mini-game that shows how it is played once the player has rested for a while.
class MiniGameTutorialScreen : public MiniGameScreen {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<MiniGameScreen>(), MiniGameTutorialScreen, _tutorialObject);
    }

protected:
    void OnShow() override { _waiting = ShowLater(_tutorialObject); }
    void StopTutorial();
    void RestartTutorial();         // comes again after another rest, unless the game is won
    virtual void PlaceTutorial() {} // before it shows
    Routine ShowLater(Ref<Object> hint);

    Ref<Object> _tutorialObject;

private:
    Routine _waiting;
};

} // namespace Quillmere
