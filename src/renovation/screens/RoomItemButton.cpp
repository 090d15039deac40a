/*
 * Passes presses on to the button's own handler and fills the cost panel, which stays hidden until
 * a cost is set.
 */
#include "renovation/screens/RoomItemButton.h"

namespace Quillmere {

void RoomItemButton::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), RoomItemButton, _itemImage, _selectContainer, _costContainer, _costLabel,
           _costIcon);
}

void RoomItemButton::Initialize() {
    Get<Button>()->clicked.Add(this, &RoomItemButton::OnButtonClicked);
    HideCostInfoPanel();
}

// Filling the panel also shows it; HideCostInfoPanel takes it away again.
void RoomItemButton::SetCostInfoPanel(Shared<Sprite> costIcon, const std::string& costText) {
    _costContainer->SetActive(true);
    _costIcon->sprite = std::move(costIcon);
    _costLabel->text = costText;
}

} // namespace Quillmere
