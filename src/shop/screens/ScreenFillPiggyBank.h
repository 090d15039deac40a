#pragma once

#include "engine/animation/Particles.h"
#include "engine/ui/Button.h"
#include "shop/screens/PiggyBankCountPanel.h"
#include "ui/GUIScreen.h"

namespace Quillmere {

// Fills the piggy bank after a won level, then leads to the level-completed screen.
class ScreenFillPiggyBank : public GUIScreen {
public:
    static void Describe(TypeBuilder& type);
    void ShowInfo() { _piggyBankCountPanel->Appearance(); }

protected:
    void OnScreenCreated() override;
    void OnShow() override;

private:
    void Fill();
    Routine PlayFilling();
    void Skip();
    Task<> Leave();

    Ref<Object> _veil;
    Ref<Animator> _anim, _piggyBankSkeleton;
    Ref<PiggyBankCountPanel> _piggyBankCountPanel;
    Ref<Text> _addGemsCountText;
    Ref<Button> _skipButton;
    Ref<Particles> _gemsDropEffect;
    Routine _filling;
    bool _isFull = false, _isSkip = false;
};

} // namespace Quillmere
