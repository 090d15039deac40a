#pragma once

#include "engine/async/Task.h"
#include "renovation/screens/room/RoomScreenPart.h"
#include "ui/tutorial/SmartHintsConfig.h"

namespace Quillmere {

class SmartHintArrow;
class SmartHintJumper;

// Points at what can be done once the player has touched nothing for a moment.
class RoomHints : public RoomScreenPart {
public:
    static void Describe(TypeBuilder& type);
    void StartCheckInactivity();
    void Rest(); // until the next start

protected:
    void OnFrame() override;

private:
    static bool AreHintsAllowed();
    Routine cr_CheckInactivity();
    void StartSmartHints();
    void StopSmartHints();
    Routine JumpArrow();
    Routine PointAt(PriorityType type, float period, float pause);

    Ref<SmartHintArrow> _chestHint, _gameLevelsHint;
    Ref<SmartHintJumper> _chestHintJumper, _gameHintJumper;
    Routine _inactivity, _hints;
};

} // namespace Quillmere
