#pragma once

#include "engine/animation/Tween.h"
#include "engine/ui/LineLayout.h"
#include "story/dialogs/AnswerButton.h"
#include "story/dialogs/CutSceneContainer.h"
#include "story/dialogs/CutsceneNode.h"
#include "story/dialogs/Dialog.h"
#include "story/dialogs/DialogGraph.h"
#include "story/dialogs/Talker.h"
#include "ui/GUIScreen.h"
#include "ui/GetCorrectText.h"
#include "ui/tutorial/GameTutorialStep.h"

namespace Quillmere {

class TalkerInfoConfig;

// Plays the dialog that the story holds ready: phrases that type themselves, answers and cutscenes. At its
// end the story goes on.
class DialogScreen : public GUIScreen {
public:
    static void Describe(TypeBuilder& type);
    // Before it is shown: the next dialog belongs to a renovation, which goes on in place of the story.
    void Init(bool isRenovationDialog, Action renovationDialogEndAction);

protected:
    void OnEnable() override;
    void OnDisable() override;
    void OnScreenCreated() override;
    void OnShow() override;
    void OnHide() override;

private:
    static constexpr float _TIME_WAIT_FOR_APPEARANCE_TALKER = 0.2f, _TIME_WAIT_AFTER_PHRASE = 1,
                           _TIME_WAIT_TRANSITION_MEMORY = 0.5f, TalkerHiddenY = -1100, AnswersHiddenY = -2050;

    void LoadDialog();
    void EnterNode(const Shared<BaseNode>& node);
    void ShowPhrase(const Dialog& phrase);
    void PlayCutScene(const CutsceneNode& scene);
    void TryAdvance();
    void Advance();
    void AnswerClicked(int index);
    void SkipDialog();
    void EndDialog();
    void ClearDialog();
    void GoOn();

    void ShowTalker(const DialogTalkerInfo& talker);
    static void PutAway(const Ref<Talker>& talker);
    Routine ShowMemoryCloud(TalkerMemoryCloud cloud, bool isDelayed);
    void ShowAnswers(const std::vector<std::string>& keys);
    Routine HideAnswers();
    void CloseAnswers();
    void ShowAnswersTutorial();
    void HideAnswersTutorial();
    void SetPanelHeight(float height);

    Routine TypePhrase(std::string text);
    void EndTyping();
    void TrySkipPhrase();

    Ref<Button> _skipPhraseButton, skipBtn;
    Ref<GetCorrectText> dialogCalculateSize;
    Ref<Text> dialogText, nameText;
    Ref<Talker> talker_1, talker_2, talkerRightSmall; // the heroine; others, by their size
    Ref<Animator> anim;
    Ref<Object> dialogPanel, _answersButtonPanel;
    Ref<VerticalLayout> _verticalLayoutGroup;
    std::vector<Ref<AnswerButton>> _answerButtons;
    Ref<GameTutorialStep> _answerStep;
    Ref<CutSceneContainer> _cutSceneContainer;
    Ref<Object> _memoryCloudContainer;
    Ref<Image> _memoryImg;
    Ref<Animator> _memoryCloudAnimator;
    float _dialogPanelFullHeight = 480, _dialogPanelShortHeight = 260; // the latter above answers
    float _hideAnswersTime = 0.3f;

    Shared<TalkerInfoConfig> _talkers;
    Shared<DialogGraph> _currentNodeGraph;
    Shared<BaseNode> _activeNode;
    std::string _currentFullText;
    float _timeDisplayLetter = 0.018f;
    bool _autoSkipPhrase = false, _appearanceText = false, _dialogSkipped = false, _isAnswersTutor = false;
    bool _previousCloudIsView = false;
    bool _isRenovationDialog = false;
    Action _renovationDialogEndAction;
    Routine _typing, _memory, _answersHiding;
};

} // namespace Quillmere
