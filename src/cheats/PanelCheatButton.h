#pragma once

#include "core/Quillmere.h"
#include "engine/ui/Button.h"
#include "engine/ui/Text.h"

namespace Quillmere {

// A tab button of the cheat tool. Of those in one container, the pressed one cannot be pressed again.
class PanelCheatButton : public Component {
public:
    Event<Ref<PanelCheatButton>> Clicked;

    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<Component>(), PanelCheatButton, _button, _buttonName);
    }
    // When any of them was pressed, with its container.
    static Event<Ref<PanelCheatButton>, Ref<Object>>& OnButtonActivate() { return Part<Group>().activated; }

    void Setup(const std::string& name, Action onClick);
    void OnButtonClicked();
    void ResetButton() { _button->interactable = true; }
    void ActivateButton() { ResetButton(); }
    const std::string& Name() const { return _name; }

protected:
    void OnCreate() override;

private:
    struct Group {
        Event<Ref<PanelCheatButton>, Ref<Object>> activated;
    };

    Ref<Button> _button;
    Ref<Text> _buttonName;
    std::string _name;
    Action _onClick;
    Ref<Object> _parent;
};

} // namespace Quillmere
