/*
 * Turns the first tap into a break and ignores later ones, leaving the look of the break to the
 * subclass.
 */
#pragma once

#include "minigames/Pointer.h"

namespace Quillmere {

// What one tap breaks.
class BreakablePointer : public Pointer {
public:
    static void Describe(TypeBuilder& type) { type.Base<Pointer>(); }
    bool IsAvailable() const { return _isAvailable; }
    void Init(Action clickAction) {
        PointerAction down(this, [this, clickAction](PointerEvent) {
            // Reads and clears the flag in one step, so it is already down when the callback runs.
            if (!std::exchange(_isAvailable, false)) return;
            clickAction();
            Break();
        });
        InitPointer(std::move(down), {}, {});
    }

protected:
    virtual void Break() = 0;

private:
    bool _isAvailable = true;
};

} // namespace Quillmere
