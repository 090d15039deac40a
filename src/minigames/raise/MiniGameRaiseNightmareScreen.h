#pragma once

#include "minigames/raise/MiniGameRaiseScreen.h"

namespace Quillmere {

// Shows how it is played until the first thing is raised.
class MiniGameRaiseNightmareScreen : public MiniGameRaiseScreen {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<MiniGameRaiseScreen>(), MiniGameRaiseNightmareScreen, _tutorialObject);
    }

protected:
    void OnStartRaise() override {
        if (!std::exchange(_isHideTutorial, true) && _tutorialObject) _tutorialObject->SetActive(false);
    }

private:
    Ref<Object> _tutorialObject;
    bool _isHideTutorial = false;
};

} // namespace Quillmere
