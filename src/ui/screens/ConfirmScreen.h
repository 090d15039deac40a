/*
 * Holds the texts, buttons and two actions of a yes/no dialog; Init must run before the first
 * click, since Confirm and Cancel call the actions it stored.
 */
#pragma once

#include "engine/ui/Button.h"
#include "engine/ui/Text.h"
#include "ui/GUIScreen.h"

namespace Quillmere {

// Asks a question that is answered with yes or no.
class ConfirmScreen : public GUIScreen {
public:
    static void Describe(TypeBuilder& type);
    // Each call replaces both actions, so one screen can serve question after question.
    void Init(const std::string& title, const std::string& description, const std::string& yesButtonText,
              const std::string& noButtonText, Action confirmAction, Action cancelAction);
    void Confirm();
    void Cancel();

protected:
    void OnStart() override;
    void OnShow() override;

private:
    Ref<Animator> _animator;
    Ref<Text> _titleText, _descriptionText, _yesButtonText, _noButtonText;
    Ref<Button> _yesButton, _noButton;
    Action _confirmAction, _cancelAction;
};

} // namespace Quillmere
