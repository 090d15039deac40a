/*
 * Fills one backpack entry from an artifact and wires its button to a detail panel; Init has to
 * run before a tap, which hands the artifact to the panel and then opens it.
 */
#include "story/journal/JournalCollectionItem.h"

#include "engine/platform/Localization.h"

namespace Quillmere {

void JournalCollectionItem::Init(Shared<ArtifactInfo> info, Ref<InfoArtifactPanel> panel) {
    collectionItem = std::move(info);
    infoPanel = std::move(panel);
    if (collectionItem->ArtifactSprite) collectionItemImage->sprite = collectionItem->ArtifactSprite;
    std::string name = Localization::Translate(collectionItem->ArtifactNameKey);
    collectionDescriptionText->text = name.empty() ? "Test Name" : name;
}

void JournalCollectionItem::OnStart() {
    // Clearing first keeps a single handler, and the lambda reads the fields at tap time.
    collectionButton->clicked.RemoveAll();
    collectionButton->clicked.Add(this, [this] {
        infoPanel->SetActualArtifactInfo(collectionItem);
        infoPanel->Open();
    });
}

} // namespace Quillmere
