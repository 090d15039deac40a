#pragma once

#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "ui/GUIScreen.h"

namespace Quillmere {

// The story has come to a new place, which is told once.
class ScreenNewLocation : public GUIScreen {
public:
    static void Describe(TypeBuilder& type);

    // For clips.
    void StartContinue() { anim->SetTrigger("Disappearance"); }
    void Continue();

protected:
    void OnStart() override;
    void OnEnable() override;

private:
    void Fill();
    static bool IsAtBeginning();

    Ref<Button> completeBtn;
    Ref<Text> nameLocationText;
    Ref<Image> backImage;
    Ref<Animator> anim;
};

} // namespace Quillmere
