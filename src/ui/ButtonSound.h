/*
 * Plays a chosen sound, a click by default, whenever its button raises accompanied.
 */
#pragma once

#include "core/sound/SoundManager.h"
#include "engine/ui/Button.h"

namespace Quillmere {

// Lets its button sound.
class ButtonSound : public Component {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<Component>(), ButtonSound, _currentButton, effectType);
    }
    Ref<Engine::Button> Button() const { return _currentButton; }
    void PlaySound() { SoundManager::PlayEffect(effectType); }

protected:
    void OnCreate() override {
        // A button set through the described field is kept; otherwise the component looks one up
        // with Get, which has to succeed before the subscription below.
        if (!_currentButton) _currentButton = Get<Engine::Button>();
        _currentButton->accompanied.Add(this, &ButtonSound::PlaySound);
    }

private:
    Ref<Engine::Button> _currentButton;
    ClipType effectType = ClipType::Click;
};

} // namespace Quillmere
