#pragma once

#include "minigames/MiniGameTutorialScreen.h"
#include "minigames/drawers/MaskPointer.h"

namespace Quillmere {

// The player takes covers away, and under the last one lies the prize.
class MiniGameTapMasksScreen : public MiniGameTutorialScreen {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<MiniGameTutorialScreen>(), MiniGameTapMasksScreen, _tapElements, _winElement);
    }

protected:
    void OnCreate() override;

private:
    static constexpr float WAIT_FOR_FLY_TIME = 0.5f, FLY_WIN_ELEMENT_TIME = 0.3f, WAIT_AFTER_FLY_TIME = 1;

    void OnQueueElementClick(int maskIndex);
    Task<> Win(int maskIndex);

    std::vector<Ref<MaskPointer>> _tapElements;
    Ref<Object> _winElement;
    int _hiddenMasksCount = 0;
};

} // namespace Quillmere
