#pragma once

#include "core/Quillmere.h"
#include "engine/ui/Button.h"
#include "engine/ui/Text.h"

namespace Quillmere {

// Chooses one speed of the game on the cheat tool's global page.
class SpeedButton : public Component {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<Component>(), SpeedButton, _button, _buttonName);
    }
    void Initialize(const std::string& name, Action clickedAction) {
        _buttonName->text = name;
        _clickedAction = std::move(clickedAction);
    }

protected:
    void OnCreate() override {
        _button->clicked.Add(this, [this] { _clickedAction(); });
    }

private:
    Ref<Button> _button;
    Ref<Text> _buttonName;
    Action _clickedAction;
};

} // namespace Quillmere
