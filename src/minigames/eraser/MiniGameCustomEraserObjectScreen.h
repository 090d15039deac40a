#pragma once

#include "minigames/eraser/CustomEraser.h"
#include "minigames/eraser/MiniGameEraserScreen.h"

namespace Quillmere {

// The player rubs with a thing, which goes back to its place when it is let go.
class MiniGameCustomEraserObjectScreen : public MiniGameEraserScreen {
public:
    static void Describe(TypeBuilder& type);

protected:
    void OnCreate() override;

private:
    void Take(PointerEvent event);
    void Carry(PointerEvent event);
    void LetGo(PointerEvent event);

    Ref<CustomEraser> _customEraser;
    Vector2 _startTapOffset; // of the finger from the thing
};

} // namespace Quillmere
