/*
 * Declares a page that draws one collection at a time, with the position kept outside the page
 * object so that copies read the same value.
 */
#pragma once

#include "story/journal/CollectionCard.h"
#include "story/journal/JournalPage.h"

namespace Quillmere {

// One collection of cards.
class JournalCollectionsPage : public JournalPage {
public:
    static void Describe(TypeBuilder& type);
    void Open() override;

protected:
    // Paired with OnDisable, so switching the page off and on doesn't stack handlers.
    void OnEnable() override { moveLeftBtn->clicked.Add(this, &JournalCollectionsPage::OnLeft); }
    void OnDisable() override { moveLeftBtn->clicked.Remove(this, &JournalCollectionsPage::OnLeft); }

private:
    struct Shown {
        int collection = 0;
    };
    // Returns a reference, so OnLeft can lower the stored index through it.
    static int& CollectionIndex() { return Part<Shown>().collection; }
    void ShowCollection();
    void OnLeft();

    Ref<Text> collectionNameText;
    std::vector<Ref<CollectionCard>> cards;
    Ref<Image> collectionIconImg;
    Ref<Object> rewardContainer, completeContainer, bottomField;
    Ref<Button> moveLeftBtn, moveRightBtn;
    Shared<CollectionCardConfig> config;
};

} // namespace Quillmere
