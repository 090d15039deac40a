#pragma once

#include "ui/GUIScreen.h"

namespace Quillmere {

// One month of daily puzzles: the player picks a day and plays it.
class CalendarScreen : public GUIScreen, public IScreenWithHiddenUI {
public:
    static void Describe(TypeBuilder& type) { type.Base<GUIScreen>(); }
    void Init(bool isComplete) { _isLevelCompleted = isComplete; } // it shows for a day that was just won

    void HideUI(bool) override {}
    void ShowUI(bool, Action) override {}
    void EndShowUI() override {}
    void PlayShowUISound() override {}
    void PlayHideUISound() override {}

private:
    bool _isLevelCompleted = false;
};

} // namespace Quillmere
