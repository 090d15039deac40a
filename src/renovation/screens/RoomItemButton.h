/*
 * Holds the picture of one look, a mark for the selected one and a panel with the cost. A press is
 * only reported through Clicked; the button does not select itself, so its owner has to call
 * SetSelectStateView.
 */
#pragma once

#include "core/Quillmere.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"

namespace Quillmere {

// One look of an item, and what it costs.
class RoomItemButton : public Component {
public:
    // Carries the pressed button, so one handler can serve several of them.
    Event<Ref<RoomItemButton>> Clicked;

    static void Describe(TypeBuilder& type);
    void Initialize();
    void SetCostInfoPanel(Shared<Sprite> costIcon, const std::string& costText);
    void HideCostInfoPanel() { _costContainer->SetActive(false); }
    void SetSelectStateView(bool isSelect) { _selectContainer->SetActive(isSelect); }
    void SetItemSprite(Shared<Sprite> sprite) { _itemImage->sprite = std::move(sprite); }
    Ref<Object> IconCenter() const { return &_costIcon->Host(); }

private:
    void OnButtonClicked() { Clicked.Raise(this); }

    Ref<Image> _itemImage, _costIcon;
    Ref<Object> _selectContainer, _costContainer;
    Ref<Text> _costLabel;
};

} // namespace Quillmere
