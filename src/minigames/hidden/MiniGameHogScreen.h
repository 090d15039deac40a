#pragma once

#include "minigames/hidden/HiddenObjectLogic.h"

namespace Quillmere {

// Hosts a search for hidden things ("Hog" is short for hidden object game).
class MiniGameHogScreen : public MiniGameScreen {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<MiniGameScreen>(), MiniGameHogScreen, _hiddenObjectLogic);
    }
    void Skip() override {
        _hiddenObjectLogic->OnSkip();
        MiniGameScreen::Skip();
    }

protected:
    void OnCreate() override {
        MiniGameScreen::OnCreate();
        _hiddenObjectLogic->Init(this);
    }

private:
    Ref<HiddenObjectLogic> _hiddenObjectLogic;
};

} // namespace Quillmere
