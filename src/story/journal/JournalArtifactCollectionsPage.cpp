/*
 * Rebuilds the list of collected artifacts on top of what a chapter page shows. Open tells
 * listeners through PageOpened, and Close refreshes the list after the base page has closed.
 */
#include "story/journal/JournalArtifactCollectionsPage.h"

#include "story/ArtifactManager.h"
#include "story/journal/JournalChapterPage.h"

namespace Quillmere {

void JournalArtifactCollectionsPage::Open() {
    JournalPage::Open();
    PageOpened.Raise(this);
}

void JournalArtifactCollectionsPage::Close() {
    JournalPage::Close();
    UpdateUI();
}

void JournalArtifactCollectionsPage::UpdateUI() {
    JournalChapterPage::UpdateUI();
    // The old copies go first, or repeated calls would show the same artifact more than once.
    for (const auto& item : collectionItemsList) item->Host().Destroy();
    collectionItemsList.clear();
    for (const auto& artifact : ArtifactManager::Instance()->GetCollectionsCollected()) {
        auto item = Object::Copy(collectionItemPrefab, collectionContentTransform);
        item->Host().SetActive(true);
        item->Init(artifact, infoArtifactPanel);
        collectionItemsList.push_back(item);
    }
    emptyCollectionText->Host().SetActive(collectionItemsList.empty());
}

} // namespace Quillmere
