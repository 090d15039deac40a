/*
 * Two events work together here: BoosterSwitched is shared by the switches and keeps one lit,
 * while BoosterSelected belongs to a single switch and carries its booster to the outside.
 */
#pragma once

#include "core/data/GameEnums.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"

namespace Quillmere {

// Chooses a booster in the cheats over a level. One of all switches is on.
class BoosterSwitch : public Component {
public:
    Event<BoosterType> BoosterSelected;

    static void Describe(TypeBuilder& type);
    static Event<Ref<BoosterSwitch>>& BoosterSwitched() { return Part<Group>().switched; }

    void Initialize(Quillmere::BoosterType type, const Shared<Sprite>& icon);
    void Select();
    // Changes the picture only and raises nothing, so it can be called without choosing a booster.
    void EnableState() { _buttonBackgroundImage->sprite = _activeSprite; }
    void DisableState() { _buttonBackgroundImage->sprite = _inactiveSprite; }
    Quillmere::BoosterType BoosterType() const { return _boosterType; }

private:
    struct Group {
        Event<Ref<BoosterSwitch>> switched;
    };

    Ref<Button> _button;
    Ref<Image> _boosterIcon, _buttonBackgroundImage;
    Shared<Sprite> _activeSprite, _inactiveSprite;
    // Stays None until Initialize sets it.
    Quillmere::BoosterType _boosterType = Quillmere::BoosterType::None;
};

} // namespace Quillmere
