/*
 * Draws the card collection picked by a shared index, again at each Open.
 */
#include "story/journal/JournalCollectionsPage.h"

#include "story/journal/JournalList.h"

namespace Quillmere {

void JournalCollectionsPage::Describe(TypeBuilder& type) {
    FIELDS(type.Base<JournalPage>(), JournalCollectionsPage, collectionNameText, cards, collectionIconImg,
           rewardContainer, completeContainer, bottomField, moveLeftBtn, moveRightBtn, config);
}

void JournalCollectionsPage::Open() {
    // The base returns early when the page is already on, but the lines below still run, so
    // reopening redraws and announces the page.
    JournalPage::Open();
    bottomField->SetActive(false);
    ShowCollection();
    PageOpened.Raise(this);
}

void JournalCollectionsPage::ShowCollection() {
    // A negative index becomes a huge unsigned value, so the one bounds check rejects it too.
    auto index = static_cast<std::size_t>(CollectionIndex());
    if (!config || index >= config->collections.size()) return;
    const auto& collection = config->collections[index];
    collectionNameText->text = Localization::Translate(collection.collectionName);
    // at() throws if the collection has fewer cards than the page has slots.
    for (std::size_t i = 0; i < cards.size(); ++i) cards[i]->UpdateUI(collection.cards.at(i), false, false);
    collectionIconImg->sprite = collection.collectionSprite;
    rewardContainer->SetActive(!cards.empty());
    completeContainer->SetActive(cards.empty());
}

void JournalCollectionsPage::OnLeft() {
    if (CollectionIndex() <= 0) return;
    --CollectionIndex();
    _journalList->TurnPageLeft(this);
}

} // namespace Quillmere
