#pragma once

#include "core/Quillmere.h"
#include "engine/animation/Animator.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/Slider.h"
#include "engine/ui/Text.h"
#include "ui/GUIScreen.h"

namespace Quillmere {

// The house in renovation, for players of the old balance: its end brings a chest.
class RoomInfoScreen : public GUIScreen {
public:
    static void Describe(TypeBuilder& type);

protected:
    void OnScreenCreated() override;
    void OnShow() override { UpdateUI(); }
    void AnimateHide() override { _anim->Play("Hide"); }

private:
    void UpdateUI();
    void OnCloseClick();

    Ref<Animator> _anim;
    Ref<Button> _infoButton, _closeButton;
    Ref<Slider> _progressSlider;
    Ref<Text> _progressText, _homeNameText;
    Ref<Image> _chestImg;
};

} // namespace Quillmere
