/*
 * Declares a pointer that is fed an angle, a progress and a direction, and that remembers the
 * direction so it can be asked back.
 */
#pragma once

#include "engine/ui/Image.h"
#include "minigames/Pointer.h"

namespace Quillmere {

// The ring that fills after the finger.
class SignMaskPointer : public Pointer {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<Pointer>(), SignMaskPointer, _img, _lineTran);
    }
    void Init(Callback<Vector2> downAction, Callback<Vector2> dragAction, Action upAction);
    void SetRotation(float rotation);
    void SetProgress(float progress);
    void SetDirection(bool isClockwise);
    bool IsClockwiseDirection() const { return _isClockwiseDirection; }

private:
    Ref<Image> _img;
    Ref<Object> _lineTran; // where the stroke began
    // Stands for the unmirrored scale; SetDirection changes flag and scale together.
    bool _isClockwiseDirection = true;
};

} // namespace Quillmere
