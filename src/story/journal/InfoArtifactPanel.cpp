/*
 * Shows a found artifact, records it with ArtifactManager and reports opening and closing to
 * analytics. The artifact must be set before Open; Close starts the Disappearance animation, and
 * Exit, which Describe ties to it, turns the panel off.
 */
#include "story/journal/InfoArtifactPanel.h"

#include "core/services/GlobalServiceBase.h"
#include "engine/platform/Localization.h"
#include "services/analytics/AnalyticsService.h"
#include "story/ArtifactManager.h"

namespace Quillmere {

void InfoArtifactPanel::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), InfoArtifactPanel, continueBtn, anim, nameText, infoText, iconImage)
        .Method("Exit", &InfoArtifactPanel::Exit)
        .Awaits("Disappearance", "Exit");
}

void InfoArtifactPanel::OnStart() { continueBtn->clicked.Add(this, &InfoArtifactPanel::Close); }

void InfoArtifactPanel::UpdateInfo() {
    // With no artifact set the texts and icon stay as they were, and nothing is recorded.
    if (!actualArtifactInfo) return;
    nameText->text = Localization::Translate(actualArtifactInfo->ArtifactNameKey);
    infoText->text = Localization::Translate(actualArtifactInfo->ArtifactDescriptionKey);
    iconImage->sprite = actualArtifactInfo->ArtifactSprite;
    ArtifactManager::Instance()->AddFindedArtifact(actualArtifactInfo->ArtifactNameKey);
}

// It closes with the journal: what it showed may be given away before that opens again.
void InfoArtifactPanel::OnDisable() {
    actualArtifactInfo = {};
    Exit();
}

void InfoArtifactPanel::SendEvent(bool isShown) {
    Service<AnalyticsService>()
        ->CreateEvent(isShown ? Events::ScreenShowed : Events::ScreenClosed)
        .AddParameter(Parameters::Name, "info_artifact")
        .AddParameter(Parameters::AdditionInfo, nameText->text)
        .SendEvent();
}

void InfoArtifactPanel::Open() {
    // Must come before SendEvent, which takes the artifact's name from nameText.
    UpdateInfo();
    SendEvent(true);
    Host().SetActive(true);
}

void InfoArtifactPanel::Close() {
    // Only the animation starts here; the object stays active until Exit.
    SendEvent(false);
    anim->SetTrigger("Disappearance");
}

} // namespace Quillmere
