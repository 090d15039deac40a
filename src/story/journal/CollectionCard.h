/*
 * Declares a card that is filled through one of two UpdateUI overloads and, while open, shows its
 * details in an InfoCardPanel.
 */
#pragma once

#include "story/journal/CollectionCardConfig.h"
#include "story/journal/InfoCardPanel.h"

namespace Quillmere {

// A card of a collection, closed until it is won.
class CollectionCard : public Component {
public:
    static void Describe(TypeBuilder& type);
    void UpdateUI(const CollectionCardConfig::CollectionCardInfo& info, bool isOpen, bool isNew);
    void UpdateUI(const Shared<Sprite>& cardSprite, const std::string& cardName, const std::string& cardInfo,
                  bool isOpen, bool isNew);
    void OpenInfo();

protected:
    void OnStart() override;

private:
    // The part that both overloads share; it must run on each update, as OpenInfo relies on what
    // it stores.
    void ShowState(const std::string& info, bool isOpen, bool isNew);

    Ref<Object> newBadjTran;
    Ref<Image> img, closedImg, photoImg, emptyPhotoImg;
    Ref<Text> nameText;
    Ref<InfoCardPanel> infoPanel;
    // Text for the panel, already translated; the card itself does not show it.
    std::string _info;
    bool _isOpen = false;
};

} // namespace Quillmere
