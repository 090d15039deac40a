/*
 * Fills a yes/no dialog and routes its two buttons. Init takes the texts and both actions, OnStart
 * hooks the buttons up, and a click first leaves the screen and then runs the action chosen.
 */
#include "ui/screens/ConfirmScreen.h"

#include "ui/GUIController.h"

namespace Quillmere {

void ConfirmScreen::Describe(TypeBuilder& type) {
    FIELDS(type.Base<GUIScreen>(), ConfirmScreen, _animator, _titleText, _descriptionText, _yesButtonText,
           _noButtonText, _yesButton, _noButton);
}

void ConfirmScreen::OnStart() {
    _yesButton->clicked.Add(this, &ConfirmScreen::Confirm);
    _noButton->clicked.Add(this, &ConfirmScreen::Cancel);
}

void ConfirmScreen::Init(const std::string& title, const std::string& description,
                         const std::string& yesButtonText, const std::string& noButtonText,
                         Action confirmAction, Action cancelAction) {
    // A label that isn't set is skipped, so a layout may do without some of the four texts.
    auto fill = [](const Ref<Text>& label, const std::string& text) {
        if (label) label->text = text;
    };
    fill(_titleText, title);
    fill(_descriptionText, description);
    fill(_yesButtonText, yesButtonText);
    fill(_noButtonText, noButtonText);
    _confirmAction = std::move(confirmAction);
    _cancelAction = std::move(cancelAction);
}

void ConfirmScreen::OnShow() {
    if (_animator) _animator->SetTrigger("show");
}

void ConfirmScreen::Confirm() {
    // The exit comes before the action, so a screen that the action opens is opened after this one
    // was left and isn't what gets closed.
    GUIController::Instance()->ExitToPreviousScreen(this);
    _confirmAction();
}

void ConfirmScreen::Cancel() {
    GUIController::Instance()->ExitToPreviousScreen(this);
    _cancelAction();
}

} // namespace Quillmere
