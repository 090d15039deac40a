#pragma once

#include "engine/ui/Button.h"
#include "ui/GUIScreen.h"

namespace Quillmere {

// Praises the player after a mini-game, with the picture that it brought to light.
class MiniGameCompleteScreen : public GUIScreen {
public:
    static void Describe(TypeBuilder& type);
    void Init(Action endAction, const Ref<Object>& picture);
    void EndHide();

protected:
    void OnCreate() override;
    void OnShow() override;
    void OnHide() override;

private:
    Ref<Button> _continueButton;
    Ref<Animator> _anim;
    Ref<Object> _picture;
    Action _endAction;
};

} // namespace Quillmere
