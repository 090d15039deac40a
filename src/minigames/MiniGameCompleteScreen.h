#pragma once

#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "ui/GUIScreen.h"

namespace Quillmere {

// Praises the player after a mini-game.
class MiniGameCompleteScreen : public GUIScreen {
public:
    static void Describe(TypeBuilder& type);
    void Init(Action endAction) { _endAction = std::move(endAction); }
    void SetPicture(Shared<Sprite> picture); // of what the player brought to light, in place of a star
    void EndHide();

protected:
    void OnCreate() override;
    void OnShow() override;
    void OnHide() override;

private:
    Ref<Button> _continueButton;
    Ref<Animator> _anim;
    Ref<Object> _star, _sheet;
    Ref<Image> _picture; // on the sheet
    Action _endAction;
};

} // namespace Quillmere
