#pragma once

#include "minigames/MiniGameTutorialScreen.h"
#include "minigames/targets/BreakablePointer.h"

namespace Quillmere {

// Something gives way when it was broken in three places.
class ThreeBreaksScreen : public MiniGameTutorialScreen {
public:
    static void Describe(TypeBuilder& type) { type.Base<MiniGameTutorialScreen>(); }

protected:
    template <class T> void InitAll(const std::vector<Ref<T>>& places) {
        for (const auto& place : places) place->Init({this, &ThreeBreaksScreen::OnMountClick});
    }
    virtual void OnBreak(int /*number*/) {} // from 1 on

private:
    void OnMountClick();

    int _clicksCount = 0;
};

} // namespace Quillmere
