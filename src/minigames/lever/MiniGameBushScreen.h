#pragma once

#include "minigames/MiniGameTutorialScreen.h"
#include "minigames/Pointer.h"

namespace Quillmere {

// A lever in a bush, to be pulled clockwise to its end.
class MiniGameBushScreen : public MiniGameTutorialScreen {
public:
    static void Describe(TypeBuilder& type);

protected:
    void OnCreate() override;

private:
    void OnDownLever(PointerEvent event);
    void OnDragLever(PointerEvent event);
    void Win();

    Ref<Pointer> _leverPointer;
    float _startLeverRotation = 33, _endLeverRotation = -45; // degrees
    Vector2 _startTapPos;                                    // from the lever's pivot
};

} // namespace Quillmere
