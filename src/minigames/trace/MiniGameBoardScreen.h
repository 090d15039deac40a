#pragma once

#include "minigames/trace/MiniGameCuttingLineScreen.h"

namespace Quillmere {

// A line that goes one way only: behind its start nothing is gained.
class MiniGameBoardScreen : public MiniGameCuttingLineScreen {
public:
    static void Describe(TypeBuilder& type) { type.Base<MiniGameCuttingLineScreen>(); }

protected:
    float ProgressAt(float finger, float origin, float length) const override {
        return (finger - origin) / length;
    }
};

} // namespace Quillmere
