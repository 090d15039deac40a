/*
 * Holds the rockets and the number still unlit, and wins when that number reaches zero.
 */
#pragma once

#include "minigames/MiniGameTutorialScreen.h"
#include "minigames/targets/FireworksPointer.h"

namespace Quillmere {

// The player lights every rocket.
class MiniGameFireworksScreen : public MiniGameTutorialScreen {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<MiniGameTutorialScreen>(), MiniGameFireworksScreen, _fireworkPointers);
    }

protected:
    void OnCreate() override;
    void OnShow() override;

private:
    // The index is a position in the list of rockets.
    void OnFireworkClick(int index);
    Task<> Win();

    std::vector<Ref<FireworksPointer>> _fireworkPointers;
    // Taken from the length of the list in OnCreate.
    int idleFireworksCount = 0;
};

} // namespace Quillmere
