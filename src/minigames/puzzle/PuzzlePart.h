#pragma once

#include "minigames/Pointer.h"

namespace Quillmere {

// A piece of a torn picture. Its place is the origin of its parent.
class PuzzlePart : public Pointer {
public:
    static void Describe(TypeBuilder& type);
    void InitActions(Action downAction, Action upAction, Action completeAction);
    void PutInto(const Ref<Object>& frame);
    bool TakesTouches() const override { return _isInFrame; } // before, its place is not that of the picture
    bool IsComplete() const { return _isComplete; }
    Ref<Object> TutorPos() const { return _tutorPos ? _tutorPos : Ref<Object>(&Host()); }

protected:
    void OnCreate() override;

private:
    static constexpr float MAX_POS_X = 2.5f, MAX_POS_Y = 4.8f; // world units, for what is let go

    void Take(PointerEvent event);
    void Carry(PointerEvent event);
    void LetGo(PointerEvent event);
    Task<> Complete();

    float _distanceToComplete = 140;
    Ref<Object> _tutorPos; // where the finger points for it

    Action _partDownAction, _partUpAction, _completeAction;
    Vector2 _startOffset;
    float _startScale = 1;
    float _distanceFroScalation = 0; // from its place, when it was first taken
    bool _isInFrame = false, _isComplete = false, _isFirstDown = true;
};

} // namespace Quillmere
