#pragma once

#include "core/Quillmere.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/PointerEvents.h"

namespace Quillmere {

// A thing to drag out of the way. Far enough, it fades.
class GameRaiseObject : public Component, public IPointerDown, public IPointerUp, public IPointerDrag {
public:
    static void Describe(TypeBuilder& type);
    // Back in its place, and still held.
    void Init(Action touchAction, Action startRaiseAction, Action raiseObjectComplete);
    virtual void SetClickAvailable() { _isCanSelecting = true; }

    void OnPointerDown(const PointerEvent& event) override;
    void OnDrag(const PointerEvent& event) override;
    void OnPointerUp(const PointerEvent& event) override;

protected:
    void OnCreate() override { _resetPosition = Host().LocalPosition(); }
    // Where it goes when the finger would take it to the target.
    virtual Vector2 PlaceFor(Vector2 target) const { return target; }

private:
    enum class SelectState { None, Selecting };

    void UpdateSelected(Vector2 finger);
    Task<> PlayAnimationHide();

    Ref<CanvasGroup> _canvasGroup;
    float _minDistance = 0.3f; // world units from press to release
    float _hideTime = 0.25f;
    bool _autoUpdateSiblingIndex = true;

    SelectState _selectState = SelectState::None;
    bool _isCanSelecting = true;
    Vector2 _startPosition, _tapOffset, _resetPosition;
    Action _touchAction, _startRaiseAction, _raiseObjectAction;
};

} // namespace Quillmere
