/*
 * Declares the page that lists collected artifacts, with an item copied from a prefab for each and
 * a text for the empty list.
 */
#pragma once

#include "story/journal/JournalChapterPage.h"
#include "story/journal/JournalCollectionItem.h"

namespace Quillmere {

// The backpack: what was found and not yet given away.
class JournalArtifactCollectionsPage : public JournalChapterPage {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<JournalChapterPage>(), JournalArtifactCollectionsPage, collectionItemPrefab,
               collectionContentTransform, emptyCollectionText, infoArtifactPanel);
    }
    void UpdateUI() override;
    void Open() override;
    void Close() override;

private:
    Ref<JournalCollectionItem> collectionItemPrefab;
    Ref<Object> collectionContentTransform;
    Ref<Text> emptyCollectionText;
    Ref<InfoArtifactPanel> infoArtifactPanel;
    // The copies made by the last UpdateUI, which the next one destroys; the prefab itself must
    // not be put in here.
    std::vector<Ref<JournalCollectionItem>> collectionItemsList;
};

} // namespace Quillmere
