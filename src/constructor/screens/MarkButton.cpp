/*
 * Makes the tabs act as one choice: a press runs the tab's own action, then a common event makes
 * the other tabs lose the focus.
 */
#include "constructor/screens/MarkButton.h"

namespace Quillmere::WordsConnect {

void MarkButton::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), MarkButton, _type, _enabledSprite, _disabledSprite);
}

void MarkButton::OnCreate() {
    _button = GetDown<Button>();
    _buttonBackground = GetDown<Image>();
    _button->clicked.Add(this, &MarkButton::OnButtonClicked);
    Part<AllTabs>().clicked.Add(this, &MarkButton::OnClicked);
}

void MarkButton::OnButtonClicked() {
    _buttonBackground->sprite = _enabledSprite;
    _clickAction();
    Part<AllTabs>().clicked.Raise(this);
}

void MarkButton::OnClicked(Ref<MarkButton> button) {
    // The event also reaches its sender; without this return the pressed tab would at once hide
    // the panel it has just shown.
    if (button.Find() == this) return;
    _unfocusAction();
    _buttonBackground->sprite = _disabledSprite;
}

} // namespace Quillmere::WordsConnect
