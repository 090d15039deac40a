#pragma once

#include "core/Quillmere.h"
#include "engine/async/Task.h"
#include "ui/SmartHintArrow.h"
#include "ui/SmartHintJumper.h"

namespace Quillmere {

// Shows a player who rests in the hub how to go on: the play button jumps, and an arrow points at it.
class HubSmartHints : public Component {
public:
    static void Describe(TypeBuilder& type);
    void StartWaitForHints();
    void RestartWaitForHints();
    void StopWaitForHints();

private:
    Routine SmartHintCoroutine();
    Routine ShowArrows();

    Ref<SmartHintArrow> _gameLevelsHint;
    Ref<SmartHintJumper> _gameHintJumper;
    Routine _wait, _arrows;
};

} // namespace Quillmere
