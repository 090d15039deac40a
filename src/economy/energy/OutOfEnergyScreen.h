#pragma once

#include "engine/ui/Button.h"
#include "ui/WindowScreen.h"

namespace Quillmere {

// Base of what offers a way out when energy is short. At the end of a level it has the top bar; a tapped
// panel of that leads away once.
class OutOfEnergyScreen : public WindowScreen {
public:
    static void Describe(TypeBuilder& type);

protected:
    void OnScreenCreated() override;
    void OnShow() override;
    void AnimateHide() override;

    virtual void GoOn(bool isLevelCompleted) = 0; // after it has gone
    virtual void OnCloseButtonClicked();
    void CloseSounding();

private:
    void OnActionButtonClicked();
    void OnTopBarClicked();
    Task<> Leave();

    Ref<Animator> _animator;
    Ref<Button> _actionButton, _closeButton;
    Ref<GUIScreen> _previousScreen;
    bool _tabButtonsClicked = false;
};

} // namespace Quillmere
