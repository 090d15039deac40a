#pragma once

#include "core/Quillmere.h"
#include "engine/animation/Tween.h"
#include "engine/ui/Image.h"
#include "engine/ui/PointerEvents.h"

namespace Quillmere {

// A chest icon that is dragged to a target: a copy follows the finger and grows on its way. What it does
// there is said by whoever derives from this.
class ChestDragAndDrop : public Component, public IPointerDrag {
public:
    static void Describe(TypeBuilder& type);
    void Init(Action additionalStartDragAction, Ref<Object> endPos);
    void SetContainerDrop(Ref<Object> container) { _dragAndDropContaner = std::move(container); }

    void OnDragBegin(const PointerEvent& event) override;
    void OnDrag(const PointerEvent& event) override;
    void OnDragEnd(const PointerEvent& event) override;
    virtual void OnDrop(const PointerEvent& event); // of another one on this

protected:
    virtual bool IsCanDrag() const; // one chest at a time
    virtual void CreateTempIcon(const PointerEvent& event);
    virtual void Assign(const PointerEvent& event) = 0;
    virtual void EndDrag(const Ref<Object>& icon) = 0;

    bool _lockDrag = false, intractable = true, isDrag = true;

private:
    static constexpr float _FINAL_SCALE = 2.09f, _BEGIN_DRAG_PHASE_TIME = 0.1f;

    float GrownScale(Vector2 from, float part = 1) const;
    void ShowIcon();

    Vector2 correctPivot{0.5f, 0.5f};
    Ref<Image> iconImage;
    Ref<Object> currentDraggedObject, _endPos, _dragAndDropContaner;
    Tween _chestIconFadeTween, _beginDragPhaseTween;
    Action _additionalStartDragAction;
    Vector2 _finger;
    float _startDistance = 0;
    bool _dragHasBegan = false;
};

} // namespace Quillmere
