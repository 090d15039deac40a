/*
 * Declares a backpack entry whose widgets are bound through Describe, while the artifact and its
 * panel arrive later through Init.
 */
#pragma once

#include "story/journal/InfoArtifactPanel.h"

namespace Quillmere {

// A thing in the backpack. A tap shows it.
class JournalCollectionItem : public Component {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<Component>(), JournalCollectionItem, collectionButton, collectionItemImage,
               collectionDescriptionText);
    }
    void Init(Shared<ArtifactInfo> info, Ref<InfoArtifactPanel> panel);

protected:
    void OnStart() override;

private:
    Ref<Button> collectionButton;
    Ref<Image> collectionItemImage;
    Ref<Text> collectionDescriptionText;
    // Held because the click handler reads both this and infoPanel long after Init has returned.
    Shared<ArtifactInfo> collectionItem;
    Ref<InfoArtifactPanel> infoPanel;
};

} // namespace Quillmere
