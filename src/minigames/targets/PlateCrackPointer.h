#pragma once

#include "engine/objects/Object.h"
#include "minigames/Pointer.h"

namespace Quillmere {

// A crack to break a plate at.
class PlateCrackPointer : public Pointer {
public:
    static void Describe(TypeBuilder& type) { type.Base<Pointer>(); }
    bool IsAvailable() const { return _isAvailable; }
    void Init(Action clickAction) {
        PointerAction down(this, [this, clickAction](PointerEvent) {
            if (!std::exchange(_isAvailable, false)) return;
            clickAction();
            Host().SetActive(false);
        });
        InitPointer(std::move(down), {}, {});
    }

private:
    bool _isAvailable = true;
};

} // namespace Quillmere
