#pragma once

#include "engine/ui/PointerEvents.h"
#include "story/journal/letters/TornNoteKeyWord.h"

namespace Quillmere {

// A sticker that an author puts in its place. Near a line of the letter it keeps to it.
class TestTornNoteKeyWord : public TornNoteKeyWord, public IPointerDrag {
public:
    static void Describe(TypeBuilder& type) { type.Base<TornNoteKeyWord>(); }
    void OnDragBegin(const PointerEvent& event) override;
    void OnDrag(const PointerEvent& event) override;
    void OnDragEnd(const PointerEvent& event) override;

private:
    static constexpr float SnapDistance = 150;

    Vector2 _grip; // from the finger to the sticker, in the world
};

} // namespace Quillmere
