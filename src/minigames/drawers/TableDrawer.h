/*
 * Opens a drawer once and shows or hides its item as the caller asks; after that CanClick is
 * false.
 */
#pragma once

#include "engine/animation/Animator.h"
#include "minigames/NumberedPointer.h"

namespace Quillmere {

// A drawer that opens once, and may hold something.
class TableDrawer : public NumberedPointer {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<NumberedPointer>(), TableDrawer, _item, _anim);
    }
    Ref<Object> Item() const { return _item; }
    void Open(bool findItem) {
        if (std::exchange(_isOpen, true)) return;
        // The item is set either way, so one that was left active disappears when the drawer is
        // opened without a find.
        _item->SetActive(findItem);
        _anim->Play("Open");
    }

protected:
    bool CanClick() const override { return !_isOpen; }

private:
    Ref<Object> _item;
    Ref<Animator> _anim;
    bool _isOpen = false;
};

} // namespace Quillmere
