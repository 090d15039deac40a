#pragma once

#include "engine/animation/Animator.h"
#include "engine/ui/Button.h"
#include "story/dialogs/CutSceneContainer.h"
#include "story/dialogs/CutsceneNode.h"
#include "story/dialogs/Dialog.h"
#include "story/dialogs/DialogGraph.h"
#include "ui/GUIScreen.h"

namespace Quillmere {

class DialogAnswers;
class DialogTalkers;
class MemoryCloud;
class TypedPhrase;

// Plays the dialog that the story holds ready: phrases, answers and cutscenes. At its end the story goes on.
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

    void TrySkipPhrase();

    Ref<Button> _skipPhraseButton, skipBtn;
    Ref<Animator> anim;
    Ref<CutSceneContainer> _cutSceneContainer;

    Ref<TypedPhrase> _phrase;
    Ref<DialogTalkers> _talkers;
    Ref<MemoryCloud> _memory;
    Ref<DialogAnswers> _answers;
    Shared<DialogGraph> _currentNodeGraph;
    Shared<BaseNode> _activeNode;
    bool _dialogSkipped = false, _isRenovationDialog = false;
    Action _renovationDialogEndAction;
};

} // namespace Quillmere
