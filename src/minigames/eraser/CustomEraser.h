#pragma once

#include "minigames/Pointer.h"

namespace Quillmere {

// A thing that the finger takes along to rub with.
class CustomEraser : public Pointer {
public:
    static void Describe(TypeBuilder& type) { type.Base<Pointer>(); }
    void Init(PointerAction additionalDownAction, PointerAction additionalDragAction,
              PointerAction additionalUpAction);

protected:
    virtual void SetOn() {}
    virtual void SetOff() {}

private:
    PointerAction _additionalDownAction, _additionalUpAction;
};

} // namespace Quillmere
