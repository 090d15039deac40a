/*
 * Fills a fixed set of buttons with answers and shrinks the question's panel to make room for
 * them. Show starts from Close, which restores the hidden state whatever was still moving, and
 * Hide animates the way there and finishes with Close too. The tutorial step has a flag of its
 * own: Close leaves it alone, and HideTutorial takes it away.
 */
#include "story/dialogs/DialogAnswers.h"

#include "core/data/Data.h"
#include "core/save/DataController.h"
#include "engine/platform/Localization.h"
#include "engine/ui/Dissolving.h"
#include "ui/tutorial/TutorialManager.h"

#include <algorithm>

namespace Quillmere {

void DialogAnswers::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), DialogAnswers, dialogPanel, _answersButtonPanel, _verticalLayoutGroup,
           _answerButtons, _answerStep, _dialogPanelFullHeight, _dialogPanelShortHeight, _hideAnswersTime);
}

void DialogAnswers::Show(const std::vector<std::string>& keys, const Callback<int>& answerClicked) {
    Close();
    // Keys beyond the last button are dropped: of 3 keys with 2 buttons, the third is not shown.
    // Buttons beyond the last key stay off, as Close has just switched them off.
    for (std::size_t i = 0; i < std::min(_answerButtons.size(), keys.size()); ++i) {
        _answerButtons[i]->Init(Localization::Translate(keys[i]), static_cast<int>(i), answerClicked);
        _answerButtons[i]->Host().SetActive(true);
    }
    Dissolving::Begin(_verticalLayoutGroup->Host());
    SetPanelHeight(_dialogPanelShortHeight);
    _answersButtonPanel->SetActive(true);
    ShowTutorial();
}

void DialogAnswers::Hide() { _answersHiding = HideAnswers(); }

// The question grows to its full height meanwhile. The layout would hold them.
Routine DialogAnswers::HideAnswers() {
    _verticalLayoutGroup->SetEnabled(false);
    // Not awaited, so the panel grows while the answers sink, both over the same time.
    Tween::Size(dialogPanel, {dialogPanel->SizeDelta().x, _dialogPanelFullHeight}, _hideAnswersTime);
    co_await Tween::AnchorY(_answersButtonPanel, AnswersHiddenY, _hideAnswersTime);
    Close();
}

void DialogAnswers::Close() {
    // Stopped first: a routine left running would reach its own Close later and take away answers
    // shown in the meantime.
    _answersHiding.Stop();
    Tween::KillAll(dialogPanel);
    Tween::KillAll(_answersButtonPanel);
    for (const auto& button : _answerButtons) button->Host().SetActive(false);
    _answersButtonPanel->SetActive(false);
    // Set after the tweens are killed, or one still running would write over this height.
    SetPanelHeight(_dialogPanelFullHeight);
    _verticalLayoutGroup->SetEnabled(true);
}

void DialogAnswers::SetPanelHeight(float height) {
    dialogPanel->SetSizeDelta({dialogPanel->SizeDelta().x, height});
}

void DialogAnswers::ShowTutorial() {
    if (!_answerStep) return;
    auto tutorials = TutorialManager::Instance();
    if (tutorials->IsTutorialComplete(_answerStep->stepType, _answerStep->stepIndex)) return;
    // Marked as complete before it is shown, so it does not come again even if the player leaves
    // halfway.
    DataController::Instance()->GetTutorialData()->SetCompleteTutorial(_answerStep->stepType,
                                                                       _answerStep->stepIndex);
    _answerStep->Show(tutorials->GetTutorial(_answerStep->stepType, _answerStep->stepIndex));
    _isAnswersTutor = true;
}

void DialogAnswers::HideTutorial() {
    // The flag is set only after a step has been shown, so this may be called at any time, also
    // without a step.
    if (std::exchange(_isAnswersTutor, false)) _answerStep->Hide();
}

} // namespace Quillmere
