/*
 * Declares a panel that holds one artifact between SetActualArtifactInfo and the moment it is
 * disabled.
 */
#pragma once

#include "core/configs/SharedConfigs.h"
#include "engine/animation/Animator.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"

namespace Quillmere {

// Shows one thing that was found.
class InfoArtifactPanel : public Component {
public:
    static void Describe(TypeBuilder& type);
    void SetActualArtifactInfo(Shared<ArtifactInfo> info) { actualArtifactInfo = std::move(info); }
    void Open();
    void Close();

protected:
    void OnStart() override;
    // Open has already filled the panel before it activates the object; this also covers an
    // activation that does not come through Open.
    void OnEnable() override { UpdateInfo(); }
    void OnDisable() override;

private:
    void UpdateInfo();
    // Turns the object off at once, without animation or analytics event.
    void Exit() { Host().SetActive(false); }
    void SendEvent(bool isShown);

    Ref<Button> continueBtn;
    Ref<Animator> anim;
    Ref<Text> nameText, infoText;
    Ref<Image> iconImage;
    Shared<ArtifactInfo> actualArtifactInfo;
};

} // namespace Quillmere
