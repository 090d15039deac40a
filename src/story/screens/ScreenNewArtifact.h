#pragma once

#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "story/configs/StoryLevelInfo.h"
#include "story/screens/StoryElementScreen.h"

namespace Quillmere {

// The player has found something: a thing, or a missing word of a torn letter.
class ScreenNewArtifact : public StoryElementScreen {
public:
    static void Describe(TypeBuilder& type);
    void ExitScreen(); // for clips

protected:
    void OnEnable() override;
    void OnHide() override { RaiseMusic(); }

private:
    static constexpr float _WIDTH_FOR_SYMBOL = 45;

    void Fill();
    void ShowParts(bool isSticker);
    void FillSticker(const StoryLevelInfo::LevelReward::MessagePartReward& part);
    void FillArtifact(const StoryLevelInfo::LevelReward::ArtifactReward& reward);

    Ref<Text> nameText, infoText, artifactFoundText, stickerTitle, stickerFoundText;
    Ref<Image> iconImage, stickerImage;
};

} // namespace Quillmere
