#pragma once

#include "engine/objects/Object.h"
#include "minigames/Pointer.h"

namespace Quillmere {

// A place on a way of several stretches, which takes the finger only while it shows.
class CuttingLineBodyPolice : public Pointer {
public:
    static void Describe(TypeBuilder& type) { type.Base<Pointer>(); }
    int Index() const { return _index; }
    void Init(int index, Callback<int> downAction, PointerAction dragAction, Action upAction,
              Callback<int> changeAction); // 1 when the finger enters, -1 when it leaves
    void SetShown(bool isShown) { Host().SetScale(isShown ? 1.0f : 0.0f); }

private:
    int _index = 0;
};

} // namespace Quillmere
