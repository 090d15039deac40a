#pragma once

#include "core/Quillmere.h"
#include "engine/ui/Image.h"
#include "engine/ui/PointerEvents.h"
#include "engine/ui/Text.h"

namespace Quillmere {

// A piece of a letter, to be dragged to the origin of its parent. No screen has one yet.
class FindCodeLetterPart : public Component, public IPointerDown, public IPointerDrag {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<Component>(), FindCodeLetterPart, _img, _letterText, _maskTran, _distanceToComplete);
    }
    void Init(const std::string& symbol, Shared<Sprite> sprite, Action completeAction);
    void Complete();
    Ref<Object> MaskTran() const { return _maskTran; }

    void OnPointerDown(const PointerEvent& event) override;
    void OnDrag(const PointerEvent& event) override;

private:
    Ref<Image> _img;
    Ref<Text> _letterText;
    Ref<Object> _maskTran;
    float _distanceToComplete = 30;
    Vector2 _startOffset;
    bool _isComplete = false;
    Action _completeAction;
};

} // namespace Quillmere
