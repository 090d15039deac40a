#pragma once

#include "engine/data/Geometry.h"

namespace Quillmere {

// Told how the combo of the level in play goes.
struct IComboListener {
    virtual ~IComboListener() = default;
    virtual void OnFailCombo() = 0;
    // The place is where the found word stands in the world.
    virtual void OnComboProgress(int comboValue, int comboMax, int comboReward,
                                 Engine::Vector2 wordPosition) = 0;
    virtual void SetComboBonusText(int value) = 0;
};

} // namespace Quillmere
