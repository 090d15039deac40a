#pragma once

#include "core/Quillmere.h"
#include "engine/animation/Animator.h"
#include "engine/ui/PointerEvents.h"

namespace Quillmere {

// The icon that the player draws to its place. It grows on the way and springs back when it is let go
// too early.
class TaskInteractableField : public Component, public IPointerDown, public IPointerUp, public IPointerDrag {
public:
    enum class State { Wait, Drag, FlyBack, Complete };

    static void Describe(TypeBuilder& type);
    void Init(Ref<Object> startPos, Ref<Object> endPos, Action completeAction);
    void ResetField();
    void PlayRotateIcon();
    State CurrentState() const { return _state; }

    void OnPointerDown(const PointerEvent& event) override;
    void OnPointerUp(const PointerEvent&) override;
    void OnDrag(const PointerEvent& event) override { _pointer = event.world; }

protected:
    void OnFrame() override;

private:
    static constexpr const char* _ROTATE_ICON = "Rotate";
    static constexpr float MIN_DISTANCE_FOR_COMPLETE = 1, FINAL_SCALE = 1.3f;

    float DistanceToEnd() const;
    bool IsAtEnd(Vector2 place) const;

    Ref<Object> _effectObject;
    Ref<Object> _startPos, _endPos;
    Action _completeAction;
    Vector2 _tapOffset, _pointer;
    float startDistance = 0;
    State _state = State::Wait;
};

} // namespace Quillmere
