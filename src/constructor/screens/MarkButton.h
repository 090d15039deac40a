#pragma once

#include "core/Quillmere.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"

// The screens of the word constructor have a namespace of their own: the journal has a NavigationPanel, too.
namespace Quillmere::WordsConnect {

ENUM(WordConnectConstructPanelType, Editor, Settings, Navigation)

// A tab: a press shows its panel and takes the focus of all other tabs.
class MarkButton : public Component {
public:
    static void Describe(TypeBuilder& type);

    WordConnectConstructPanelType Type() const { return _type; }
    void SetFocus() { OnButtonClicked(); }
    void RegistrateClickAction(Action action) { _clickAction = std::move(action); }
    void UnregistrateClickAction() { _clickAction = {}; }
    void RegistrateUnfocusAction(Action action) { _unfocusAction = std::move(action); }
    void UnregistrateUnfocusAction() { _unfocusAction = {}; }

protected:
    void OnCreate() override;

private:
    struct AllTabs {
        Event<Ref<MarkButton>> clicked;
    };
    void OnButtonClicked();
    void OnClicked(Ref<MarkButton> button);

    WordConnectConstructPanelType _type{};
    Ref<Button> _button;
    Ref<Image> _buttonBackground;
    Shared<Sprite> _enabledSprite, _disabledSprite;
    Action _clickAction, _unfocusAction;
};

} // namespace Quillmere::WordsConnect
