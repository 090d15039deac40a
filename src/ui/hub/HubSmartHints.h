#pragma once

#include "core/Quillmere.h"
#include "engine/async/Task.h"
#include "ui/tutorial/SmartHintArrow.h"
#include "ui/tutorial/SmartHintJumper.h"

namespace Quillmere {

// Shows a player who rests in the hub how to go on: a useful button jumps, and an arrow points at it.
class HubSmartHints : public Component {
public:
    static void Describe(TypeBuilder& type);
    void StartWaitForHints();
    void RestartWaitForHints();
    void StopWaitForHints();
    void JumpStory() { _storyHintJumper->Jump(); }

private:
    Routine SmartHintCoroutine();
    Routine ShowArrows();
    Routine Point(Ref<SmartHintJumper> jumper, Ref<SmartHintArrow> arrow);

    Ref<SmartHintArrow> _gameLevelsHint, _storyLevelsHint, _chestHint;
    Ref<SmartHintJumper> _gameHintJumper, _storyHintJumper, _chestHintJumper;
    Routine _wait, _arrows, _pointing;
};

} // namespace Quillmere
