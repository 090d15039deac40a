#pragma once

#include "core/Quillmere.h"

namespace Quillmere {

// Story tasks started one after the other in this run. Nothing reads it yet.
class GeneralStoryInfo : public Entity {
public:
    int StartInRow = 0;
    void IncreaseStartInRow() { ++StartInRow; }
    void ResetStartInRow() { StartInRow = 0; }
};

} // namespace Quillmere
