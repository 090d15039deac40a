/*
 * A chosen switch lights itself, tells the other switches through the shared event, and then
 * reports its booster to its own listeners.
 */
#include "cheats/views/BoosterSwitch.h"

namespace Quillmere {

void BoosterSwitch::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), BoosterSwitch, _button, _boosterIcon, _buttonBackgroundImage,
           _activeSprite, _inactiveSprite);
}

void BoosterSwitch::Initialize(Quillmere::BoosterType type, const Shared<Sprite>& icon) {
    _boosterType = type;
    _boosterIcon->sprite = icon;
    _button->clicked.Add(this, &BoosterSwitch::Select);
    BoosterSwitched().Add(this, [this](Ref<BoosterSwitch> chosen) {
        // Compares the booster and not the object, so the chosen switch stays lit when its own
        // event reaches it.
        if (chosen->BoosterType() != _boosterType) DisableState();
    });
}

void BoosterSwitch::Select() {
    EnableState();
    BoosterSwitched().Raise(this);
    BoosterSelected.Raise(_boosterType);
}

} // namespace Quillmere
