#pragma once

#include "engine/ui/Button.h"
#include "ui/GUIScreen.h"

namespace Quillmere {

// Praises the player after a mini-game.
class MiniGameCompleteScreen : public GUIScreen {
public:
    static void Describe(TypeBuilder& type);
    void Init(Action endAction) { _endAction = std::move(endAction); }
    void EndHide();

protected:
    void OnCreate() override;
    void OnShow() override;
    void OnHide() override;

private:
    Ref<Button> _continueButton;
    Ref<Animator> _anim;
    Action _endAction;
};

} // namespace Quillmere
