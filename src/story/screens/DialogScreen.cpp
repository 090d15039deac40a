/*
 * Walks the graph of dialog nodes that MainStory holds, from its start node on. EnterNode is where
 * the paths meet: a phrase is shown and typed, a cutscene is played, and anything else, null
 * included, ends the dialog. Finished phrases, chosen answers and ended cutscenes look up the node
 * that follows and come back to EnterNode. EndDialog closes the round and lets either the
 * renovation or the story go on.
 */
#include "story/screens/DialogScreen.h"

#include "core/data/Data.h"
#include "core/save/DataController.h"
#include "core/sound/SoundManager.h"
#include "engine/data/Log.h"
#include "engine/objects/Templates.h"
#include "engine/platform/Localization.h"
#include "services/analytics/AnalyticsService.h"
#include "story/MainStory.h"
#include "story/TaskController.h"
#include "story/configs/LocationInformation.h"
#include "story/dialogs/DialogAnswers.h"
#include "story/dialogs/DialogTalkers.h"
#include "story/dialogs/MemoryCloud.h"
#include "story/dialogs/TypedPhrase.h"
#include "story/locations/LocationSpawner.h"

namespace Quillmere {

void DialogScreen::Describe(TypeBuilder& type) {
    FIELDS(type.Base<GUIScreen>(), DialogScreen, _skipPhraseButton, skipBtn, anim, _cutSceneContainer);
}

void DialogScreen::Init(bool isRenovationDialog, Action renovationDialogEndAction) {
    _isRenovationDialog = isRenovationDialog;
    _renovationDialogEndAction = std::move(renovationDialogEndAction);
}

void DialogScreen::OnScreenCreated() {
    _phrase = Get<TypedPhrase>();
    _talkers = Get<DialogTalkers>();
    _memory = Get<MemoryCloud>();
    _answers = Get<DialogAnswers>();
}

void DialogScreen::OnEnable() {
    skipBtn->clicked.Add(this, &DialogScreen::SkipDialog);
    _skipPhraseButton->clicked.Add(this, &DialogScreen::TrySkipPhrase);
}

// Takes off the handlers that OnEnable put on, so that a screen enabled a second time does not
// answer one tap twice.
void DialogScreen::OnDisable() {
    GUIScreen::OnDisable();
    skipBtn->clicked.Remove(this, &DialogScreen::SkipDialog);
    _skipPhraseButton->clicked.Remove(this, &DialogScreen::TrySkipPhrase);
}

void DialogScreen::OnShow() {
    _answers->Close();
    anim->Play("Default");
    auto story = MainStory::Instance();
    auto group = story->IsException ? story->CurrentStoryLevel() : Shared<StoryLevel>();
    // Outside the exception case the group stays null and false is passed, which also lifts a
    // blackout that an earlier dialog asked for.
    LocationSpawner::Instance()->SetLocationBlackout(group && group->LocationInfo &&
                                                     group->LocationInfo->IsNeedBlackout);
    LoadDialog();
}

void DialogScreen::OnHide() { _talkers->PutAway(); }

void DialogScreen::LoadDialog() {
    auto story = MainStory::Instance();
    LocationSpawner::Instance()->HideMap();
    if (story->currentEpisode <= 0) { // it follows a level, not the hub
        LocationSpawner::Instance()->LocationSpawn();
        SoundManager::Instance()->PlayStandartMusic();
    }
    _talkers->PutAway();
    _cutSceneContainer->Host().SetActive(false);
    _currentNodeGraph = story->currentDialogGraph;
    if (!_currentNodeGraph) return EndDialog();
    auto start = _currentNodeGraph->StartNode();
    // A missing start node is only logged here. The null goes on to EnterNode, which ends the
    // dialog, so the story still moves on.
    if (!start) Log::Error("NOT FOUND START NODE IN DIALOG");
    EnterNode(start);
}

void DialogScreen::EnterNode(const Shared<BaseNode>& node) {
    // The node becomes the active one before it is acted on, because TryAdvance, AnswerClicked and
    // the end of a cutscene all work from _activeNode.
    _activeNode = node;
    if (auto phrase = node.As<Dialog>())
        ShowPhrase(*phrase);
    else if (auto scene = node.As<CutsceneNode>())
        PlayCutScene(*scene);
    else
        EndDialog();
}

void DialogScreen::ShowPhrase(const Dialog& phrase) {
    _talkers->Show(phrase.talkerInfo);
    _memory->Show(phrase.talkerMemoryCloud, phrase.talkerInfo.IsNoraWelk());
    bool isQuestion = !phrase.enAnswers.empty();
    // With answers on offer the button that skips a phrase is gone, so a tap cannot pass the
    // question by. TryAdvance makes the same check for the callback given to Say below.
    _skipPhraseButton->Host().SetActive(!isQuestion);
    if (isQuestion) _answers->Show(phrase.enAnswers, {this, &DialogScreen::AnswerClicked});
    _phrase->Say(Localization::Translate(phrase.dialogText), {this, &DialogScreen::TryAdvance});
}

// It covers the screen and takes its touches. The dialog may have ended otherwise by the time that it ends.
void DialogScreen::PlayCutScene(const CutsceneNode& scene) {
    _phrase->Finish();
    auto stored = Templates::Load(scene.GetCutsceneConfig()->_cutScenePrefab);
    // The callback keeps the node it was made for. ClearDialog empties _activeNode, so a cutscene
    // that ends late no longer matches and stops here, before Advance would dereference a null
    // graph and node.
    Action ended(this, [this, node = _activeNode] {
        if (node != _activeNode) return;
        _talkers->PutAway(); // or who spoke before it would come up once more
        Advance();
    });
    _cutSceneContainer->Show(stored->Get<CutScene>(), ended);
}

// Moves on from a plain phrase only. A question waits for AnswerClicked, and a cutscene goes on
// through its own callback.
void DialogScreen::TryAdvance() {
    auto phrase = _activeNode.As<Dialog>();
    if (phrase && phrase->enAnswers.empty()) Advance();
}

void DialogScreen::Advance() {
    EnterNode(_currentNodeGraph->NodeAfter(*_activeNode, BaseNode::GET_EXIT_NAME));
}

void DialogScreen::AnswerClicked(int index) {
    _answers->HideTutorial();
    auto phrase = _activeNode.As<Dialog>();
    if (!phrase) {
        Log::Error("Not found current dialog");
        return EndDialog();
    }
    // An answer without a port of its own in the graph is ignored, and the question stays up.
    if (!phrase->HasPort(phrase->AnswerPort(index))) return;
    EnterNode(_currentNodeGraph->NodeAfter(*phrase, phrase->AnswerPort(index)));
    // EnterNode has run by now, so _activeNode is where the answer led. If that is another
    // question, ShowPhrase has just set up the answers again and they must stay. If the dialog has
    // ended, the node is null and ClearDialog has closed them. That leaves a plain phrase or a
    // cutscene, for which they are hidden here.
    auto next = _activeNode.As<Dialog>();
    bool asksAgain = next && !next->enAnswers.empty(); // with the same buttons
    if (_activeNode && !asksAgain) _answers->Hide();
}

// A cutscene is part of the story and plays to its end.
void DialogScreen::SkipDialog() {
    if (!_activeNode.As<Dialog>()) return;
    _dialogSkipped = true;
    EndDialog();
}

// The order matters. The report reads _dialogSkipped, which ClearDialog resets, so it goes first.
// GoOn comes last, when the state is empty and the screen hidden, since it may start the next part
// of the story.
void DialogScreen::EndDialog() {
    _analyticsService->CreateEvent(Events::DialogEnded)
        .SetStoryProgress()
        .AddParameter(Parameters::State, std::string(_dialogSkipped ? "skipped" : "completed"))
        .SendEvent();
    ClearDialog();
    Hide();
    GoOn();
}

void DialogScreen::ClearDialog() {
    MainStory::Instance()->ClearDialogGraph();
    _activeNode = {};
    _currentNodeGraph = {};
    _dialogSkipped = false;
    _phrase->Clear();
    _memory->Clear();
    _answers->HideTutorial();
    _answers->Close();
}

void DialogScreen::GoOn() {
    // Flag and action are both taken out before the call, so a later dialog shown without Init
    // goes the way of the story again.
    if (std::exchange(_isRenovationDialog, false)) return std::exchange(_renovationDialogEndAction, {})();
    if (MainStory::Instance()->IsException) return MainStory::Instance()->StoryLevelComplete(true);
    // At level 1 or below nothing more is started from here.
    if (DataController::Instance()->GetGameData()->CurrentLevel > 1)
        TaskController::Instance()->ShowNextStoryElement(false, false, false);
}

void DialogScreen::TrySkipPhrase() {
    // A tap goes to the typing first. Only when Finish returns false does the same tap move on to
    // the next node, and even then a question stays.
    if (!_phrase->Finish()) TryAdvance();
}

} // namespace Quillmere
