/*
 * Shows a collection card as open or closed and opens a panel with its details on a click. Both
 * UpdateUI overloads pass through ShowState, which keeps _info and _isOpen for OpenInfo to read
 * later. One overload translates keys from the config, the other takes texts that are shown as
 * given.
 */
#include "story/journal/CollectionCard.h"

namespace Quillmere {

void CollectionCard::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), CollectionCard, newBadjTran, img, closedImg, photoImg, emptyPhotoImg,
           nameText, infoPanel);
}

void CollectionCard::OnStart() {
    // The Button is looked up on demand; a card without one still shows its state but reacts to no
    // click.
    if (auto button = Get<Button>()) button->clicked.Add(this, &CollectionCard::OpenInfo);
}

void CollectionCard::ShowState(const std::string& info, bool isOpen, bool isNew) {
    newBadjTran->SetActive(isNew);
    photoImg->Host().SetActive(isOpen);
    emptyPhotoImg->SetEnabled(!isOpen);
    _info = info;
    _isOpen = isOpen;
}

void CollectionCard::UpdateUI(const CollectionCardConfig::CollectionCardInfo& info, bool isOpen, bool isNew) {
    ShowState(Localization::Translate(info.cardDescription), isOpen, isNew);
    nameText->Host().SetActive(isOpen);
    nameText->text = Localization::Translate(info.name);
    closedImg->Host().SetActive(isOpen);
    closedImg->SetEnabled(isOpen);
    closedImg->sprite = info.sprite;
}

void CollectionCard::UpdateUI(const Shared<Sprite>& cardSprite, const std::string& cardName,
                              const std::string& cardInfo, bool isOpen, bool isNew) {
    ShowState(cardInfo, isOpen, isNew);
    img->sprite = cardSprite;
    nameText->text = cardName;
    closedImg->Host().SetActive(!isOpen);
    closedImg->SetEnabled(!isOpen);
}

// A closed card ignores the click. _isOpen starts as false, so a card that UpdateUI has not filled
// yet ignores it too.
void CollectionCard::OpenInfo() {
    if (!_isOpen) return;
    infoPanel->SetInfo(nameText->text, _info, closedImg->sprite);
    infoPanel->Open();
}

} // namespace Quillmere
