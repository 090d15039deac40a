#pragma once

#include "engine/animation/Tween.h"
#include "engine/async/Task.h"
#include "engine/ui/LineLayout.h"
#include "story/dialogs/AnswerButton.h"
#include "ui/tutorial/GameTutorialStep.h"

namespace Quillmere {

// The answers below a question, which makes room for them.
class DialogAnswers : public Component {
public:
    static void Describe(TypeBuilder& type);
    void Show(const std::vector<std::string>& keys, const Callback<int>& answerClicked);
    void Hide(); // they sink out of the screen
    void Close();
    void HideTutorial();

private:
    static constexpr float AnswersHiddenY = -2050;

    Routine HideAnswers();
    void ShowTutorial();
    void SetPanelHeight(float height);

    Ref<Object> dialogPanel, _answersButtonPanel;
    Ref<VerticalLayout> _verticalLayoutGroup;
    std::vector<Ref<AnswerButton>> _answerButtons;
    Ref<GameTutorialStep> _answerStep;
    float _dialogPanelFullHeight = 480, _dialogPanelShortHeight = 260; // the latter above answers
    float _hideAnswersTime = 0.3f;
    bool _isAnswersTutor = false;
    Routine _answersHiding;
};

} // namespace Quillmere
