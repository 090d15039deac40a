/*
 * Holds the bugs and the number still about, and wins when that number reaches zero.
 */
#pragma once

#include "minigames/MiniGameTutorialScreen.h"
#include "minigames/targets/BugPointer.h"

namespace Quillmere {

// The player chases every bug away.
class MiniGameHotelBugsScreen : public MiniGameTutorialScreen {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<MiniGameTutorialScreen>(), MiniGameHotelBugsScreen, _bugPointers);
    }

protected:
    void OnCreate() override;
    void OnShow() override;

private:
    // The index is a position in the list of bugs.
    void OnBugClick(int index);
    void Win();

    // Its length sets the starting count.
    std::vector<Ref<BugPointer>> _bugPointers;
    int activeBugsCount = 0;
};

} // namespace Quillmere
