/*
 * Shows the item that the story has just used, then leads on. OnShow fills the name and picture
 * from UsedItemId, clips reach the methods bound by name in Describe, and ExitScreen chooses
 * between the next story element and the map transition.
 */
#include "story/screens/ScreenGiveOrUseItem.h"

#include "core/sound/SoundManager.h"
#include "engine/data/Log.h"
#include "engine/platform/Localization.h"
#include "story/ArtifactManager.h"
#include "story/MainStory.h"
#include "story/screens/ScreenMapTransition.h"
#include "ui/GUIController.h"

namespace Quillmere {

void ScreenGiveOrUseItem::Describe(TypeBuilder& type) {
    FIELDS(type.Base<StoryElementScreen>(), ScreenGiveOrUseItem, nameText, iconImage)
        .Method("PlayWhooshSound", &ScreenGiveOrUseItem::PlayWhooshSound)
        .Method("StartFlyArtifact", &ScreenGiveOrUseItem::StartFlyArtifact)
        .Method("Exit", &ScreenGiveOrUseItem::ExitScreen)
        .Awaits("Add", "Exit");
}

void ScreenGiveOrUseItem::OnShow() {
    SoundManager::PlayEffect(ClipType::UseItem);
    // The request counts as served once the screen is up, even if the item turns out to be
    // unknown.
    MainStory::Instance()->IsUseItem = false;
    auto artifact = ArtifactManager::Instance()->GetArtifactInfo(MainStory::Instance()->UsedItemId);
    nameText->Host().SetActive(!!artifact);
    iconImage->Host().SetActive(!!artifact);
    // An unknown id leaves the screen open with name and picture hidden, and ExitScreen still
    // leads on from it.
    if (!artifact) return Log::Error("There is no artifact {}", MainStory::Instance()->UsedItemId);
    nameText->text = Localization::Translate(artifact->ArtifactNameKey);
    iconImage->sprite = artifact->ArtifactSprite;
}

void ScreenGiveOrUseItem::ExitScreen() {
    Hide();
    if (!MainStory::Instance()->IsNeedTicketGiveOut) return ShowNextElement();
    GUIController::Instance()->ShowScreen<ScreenMapTransition>(true);
    MainStory::Instance()->IsNeedTicketGiveOut = false;
}

} // namespace Quillmere
