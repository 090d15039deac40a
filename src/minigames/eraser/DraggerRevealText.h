#pragma once

#include "minigames/eraser/Dragger.h"

namespace Quillmere {

// Works where another object is, such as the light of a lamp. Who moves that object feeds it.
class DraggerRevealText : public Dragger {
public:
    static void Describe(TypeBuilder& type);
    void Init(PointerAction additionalDownAction, PointerAction additionalDragAction) override;

protected:
    Vector2 Pos(const PointerEvent&) const override { return _customCleanElement->WorldPosition(); }
    Vector2 PosLocal(const PointerEvent&) const override {
        return Handle()->Parent()->ToLocal(_customCleanElement->WorldPosition());
    }

private:
    Ref<Object> _customCleanElement;
};

} // namespace Quillmere
