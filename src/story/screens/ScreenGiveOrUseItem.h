#pragma once

#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "story/screens/StoryElementScreen.h"

namespace Quillmere {

// A thing is given away or used, and leaves the journal.
class ScreenGiveOrUseItem : public StoryElementScreen {
public:
    static void Describe(TypeBuilder& type);

    // For clips.
    void PlayWhooshSound() { StoryElementScreen::StartFlyArtifact(); }
    void StartFlyArtifact() {}
    void ExitScreen();

protected:
    void OnShow() override;

private:
    Ref<Text> nameText;
    Ref<Image> iconImage;
};

} // namespace Quillmere
