#pragma once

#include "minigames/trace/MiniGameCuttingLineScreen.h"

namespace Quillmere {

// The flap of an envelope, which opens from side to side.
class MiniGameOpenMailScreen : public MiniGameCuttingLineScreen {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<MiniGameCuttingLineScreen>(), MiniGameOpenMailScreen, _hintText);
    }

protected:
    float Along(Vector2 point) const override { return point.x; }
    float ProgressAt(float finger, float origin, float length) const override;
    void Finish() override;

private:
    Ref<Object> _hintText;
};

} // namespace Quillmere
