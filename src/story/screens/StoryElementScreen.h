#pragma once

#include "engine/ui/Button.h"
#include "ui/GUIScreen.h"

namespace Quillmere {

// Base of the screens that present what a finished task has brought. The player goes on by a button, a clip
// shows where the thing goes, and at its end the screen asks the story for the next element.
class StoryElementScreen : public GUIScreen {
public:
    static void Describe(TypeBuilder& type);

    // For clips: it flies into the journal.
    void StartFlyArtifact();
    void PlayAddArtifactSound();

protected:
    void OnStart() override;
    virtual void OnContinue() { anim->SetTrigger("Add"); }
    static void LowerMusic();
    static void RaiseMusic();
    static void ShowNextElement();

    Ref<Button> continueBtn;
    Ref<Animator> anim;
};

} // namespace Quillmere
