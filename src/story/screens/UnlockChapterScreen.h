#pragma once

#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "ui/GUIScreen.h"

namespace Quillmere {

// The player has unlocked a chapter.
class UnlockChapterScreen : public GUIScreen {
public:
    static void Describe(TypeBuilder& type);
    void EndComplete(); // for clips

protected:
    void OnStart() override;
    void OnShow() override;

private:
    void OnCompleteClick();

    Ref<Animator> _anim;
    Ref<Button> _completeButton;
    Ref<Image> _iconImg;
    Shared<Sprite> _emptyIconSprite; // for chapters without a picture
    Ref<Text> _nameText;
    bool _isClickedButton = false;
};

} // namespace Quillmere
