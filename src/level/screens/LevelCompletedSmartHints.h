#pragma once

#include "core/Quillmere.h"
#include "ui/tutorial/SmartHintArrow.h"
#include "ui/tutorial/SmartHintJumper.h"

namespace Quillmere {

class LevelCompletedTaskView;

// Points at the next level, or at a task that can be paid, while the player rests after a won level.
class LevelCompletedSmartHints : public Component {
public:
    static void Describe(TypeBuilder& type);
    void StartCheckInactivity();
    void StopSmartHints();

protected:
    void OnFrame() override;

private:
    Routine WaitForHints();
    Routine ShowArrows();

    Ref<Object> _nextLevelButton;
    Ref<LevelCompletedTaskView> _taskView;
    Ref<SmartHintArrow> _smartHintArrowNextLevel, _smartHintArrowFastTask;
    Ref<SmartHintJumper> _gameHintJumper;
    Routine _wait, _arrows;
};

} // namespace Quillmere
