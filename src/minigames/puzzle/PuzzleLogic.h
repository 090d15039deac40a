#pragma once

#include "engine/animation/Animator.h"
#include "engine/animation/Tween.h"
#include "minigames/puzzle/PuzzlePart.h"

namespace Quillmere {

// Puts a torn picture together, and shows with a finger how that goes.
class PuzzleLogic : public Component {
public:
    static void Describe(TypeBuilder& type);
    void Init(Action winAction);
    void EndShow(); // the pieces can fall into their frame

protected:
    void OnCreate() override;

private:
    void CountPart();
    void Win();
    void StopTutorial();
    Routine ShowPartTutor();
    Routine WaitForTutorial();

    std::vector<Ref<PuzzlePart>> _parts;
    Ref<Object> _mainPartsContainer, _tutorFingerTran;
    bool _useTutorial = false;
    Ref<Animator> _tutorAnim;

    int _completedPartsCount = 0;
    bool _isWin = false;
    Action _winAction;
    Routine _tutorial;
    Tween _fingerMove;
};

} // namespace Quillmere
