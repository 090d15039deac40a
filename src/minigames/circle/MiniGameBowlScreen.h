#pragma once

#include "minigames/circle/MiniGameSignScreen.h"

namespace Quillmere {

// A circle whose middle is that of the ring, wherever it stands.
class MiniGameBowlScreen : public MiniGameSignScreen {
public:
    static void Describe(TypeBuilder& type) { type.Base<MiniGameSignScreen>(); }

protected:
    void OnZoneDown(Vector2 tapPos) override { MiniGameSignScreen::OnZoneDown(FromRing(tapPos)); }
    void OnZoneDrag(Vector2 tapPos) override { MiniGameSignScreen::OnZoneDrag(FromRing(tapPos)); }

private:
    Vector2 FromRing(Vector2 tapPos) const { return tapPos - _maskPointer->Host().WorldPosition(); }
};

} // namespace Quillmere
