#pragma once

#include "core/Quillmere.h"

namespace Quillmere {

// Writes numbered pictures of the screen into the folder "ScreenShots", where the game was started.
class TestScreenShot : public Component {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<Component>(), TestScreenShot, UseScreenShot, calculateIndex);
    }
    void ScreenShot() { Save(calculateIndex++); }

private:
    Task<> Save(int number);

    bool UseScreenShot = false;
    int calculateIndex = 5;
};

} // namespace Quillmere
