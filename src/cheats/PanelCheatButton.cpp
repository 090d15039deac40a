/*
 * A press locks the button, runs its action and then raises the shared event, at which the other
 * buttons of the same parent unlock themselves.
 */
#include "cheats/PanelCheatButton.h"

namespace Quillmere {

void PanelCheatButton::OnCreate() {
    _button->clicked.Add(this, &PanelCheatButton::OnButtonClicked);
    OnButtonActivate().Add(this, [this](Ref<PanelCheatButton> button, Ref<Object> container) {
        // The event is shared by all containers, so those of another one must be left alone.
        if (button != this && container && container == _parent) ResetButton();
    });
}

void PanelCheatButton::Setup(const std::string& name, Action onClick) {
    _buttonName->text = _name = name;
    _onClick = std::move(onClick);
    _parent = Host().Parent();
}

void PanelCheatButton::OnButtonClicked() {
    _button->interactable = false;
    _onClick();
    OnButtonActivate().Raise(this, _parent);
    Clicked.Raise(this);
}

} // namespace Quillmere
