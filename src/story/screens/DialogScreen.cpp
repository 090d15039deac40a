#include "story/screens/DialogScreen.h"

#include "core/configs/BalanceConfig.h"
#include "core/data/Data.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "core/sound/SoundManager.h"
#include "engine/data/Letters.h"
#include "engine/data/Log.h"
#include "engine/objects/Templates.h"
#include "engine/platform/Localization.h"
#include "services/analytics/AnalyticsService.h"
#include "story/MainStory.h"
#include "story/TaskController.h"
#include "story/configs/LocationInformation.h"
#include "story/configs/TalkerInfoConfig.h"
#include "story/dialogs/LetterPace.h"
#include "story/locations/LocationSpawner.h"
#include "ui/tutorial/TutorialManager.h"

namespace Quillmere {

void DialogScreen::Describe(TypeBuilder& type) {
    FIELDS(type.Base<GUIScreen>(), DialogScreen, _skipPhraseButton, skipBtn, dialogCalculateSize, dialogText,
           nameText, talker_1, talker_2, talkerRightSmall, anim, dialogPanel, _answersButtonPanel,
           _verticalLayoutGroup, _answerButtons, _answerStep, _cutSceneContainer, _memoryCloudContainer,
           _memoryImg, _memoryCloudAnimator, _dialogPanelFullHeight, _dialogPanelShortHeight,
           _hideAnswersTime);
}

void DialogScreen::Init(bool isRenovationDialog, Action renovationDialogEndAction) {
    _isRenovationDialog = isRenovationDialog;
    _renovationDialogEndAction = std::move(renovationDialogEndAction);
}

void DialogScreen::OnScreenCreated() {
    const auto& balance = *RepositoryBase::ConfigRepository().Balance;
    _autoSkipPhrase = balance.useAutoSkip;
    _timeDisplayLetter = balance.speed;
    _talkers = RepositoryBase::ConfigRepository().Talker;
}

void DialogScreen::OnEnable() {
    skipBtn->clicked.Add(this, &DialogScreen::SkipDialog);
    _skipPhraseButton->clicked.Add(this, &DialogScreen::TrySkipPhrase);
}

void DialogScreen::OnDisable() {
    GUIScreen::OnDisable();
    skipBtn->clicked.Remove(this, &DialogScreen::SkipDialog);
    _skipPhraseButton->clicked.Remove(this, &DialogScreen::TrySkipPhrase);
}

void DialogScreen::OnShow() {
    CloseAnswers();
    anim->Play("Default");
    auto story = MainStory::Instance();
    auto group = story->IsException ? story->CurrentStoryLevel() : Shared<StoryLevel>();
    LocationSpawner::Instance()->SetLocationBlackout(group && group->LocationInfo &&
                                                     group->LocationInfo->IsNeedBlackout);
    LoadDialog();
}

void DialogScreen::OnHide() {
    SoundManager::Instance()->Stop(ClipType::Typing);
    for (const auto& talker : {talker_1, talker_2, talkerRightSmall}) PutAway(talker);
}

void DialogScreen::LoadDialog() {
    auto story = MainStory::Instance();
    LocationSpawner::Instance()->HideMap();
    if (story->currentEpisode <= 0) LocationSpawner::Instance()->LocationSpawn();
    for (const auto& talker : {talker_1, talker_2, talkerRightSmall}) PutAway(talker);
    _cutSceneContainer->Host().SetActive(false);
    _currentNodeGraph = story->currentDialogGraph;
    if (!_currentNodeGraph) return EndDialog();
    auto start = _currentNodeGraph->StartNode();
    if (!start) Log::Error("NOT FOUND START NODE IN DIALOG");
    EnterNode(start);
}

void DialogScreen::EnterNode(const Shared<BaseNode>& node) {
    _activeNode = node;
    if (auto phrase = node.As<Dialog>())
        ShowPhrase(*phrase);
    else if (auto scene = node.As<CutsceneNode>())
        PlayCutScene(*scene);
    else
        EndDialog();
}

void DialogScreen::ShowPhrase(const Dialog& phrase) {
    _skipPhraseButton->Host().SetActive(true);
    dialogText->text.clear();
    ShowTalker(phrase.talkerInfo);
    _memory.Stop();
    _memory = ShowMemoryCloud(phrase.talkerMemoryCloud, phrase.talkerInfo.IsNoraWelk());
    ShowAnswers(phrase.enAnswers);
    std::string text = Localization::Translate(phrase.dialogText);
    EndTyping();
    if (!text.empty())
        dialogCalculateSize->GetText(
            text, {this, [this](const std::string& wrapped) { _typing = TypePhrase(wrapped); }});
}

// It covers the screen and takes its touches. The dialog may have ended otherwise by the time that it ends.
void DialogScreen::PlayCutScene(const CutsceneNode& scene) {
    EndTyping();
    auto stored = Templates::Load(scene.GetCutsceneConfig()->_cutScenePrefab);
    _cutSceneContainer->Show(stored->Get<CutScene>(), {this, [this, node = _activeNode] {
                                                           if (node == _activeNode) Advance();
                                                       }});
}

void DialogScreen::TryAdvance() {
    auto phrase = _activeNode.As<Dialog>();
    if (phrase && phrase->enAnswers.empty()) Advance();
}

void DialogScreen::Advance() {
    EnterNode(_currentNodeGraph->NodeAfter(*_activeNode, BaseNode::GET_EXIT_NAME));
}

void DialogScreen::AnswerClicked(int index) {
    HideAnswersTutorial();
    auto phrase = _activeNode.As<Dialog>();
    if (!phrase) {
        Log::Error("Not found current dialog");
        return EndDialog();
    }
    if (!phrase->HasPort(phrase->AnswerPort(index))) return;
    EnterNode(_currentNodeGraph->NodeAfter(*phrase, phrase->AnswerPort(index)));
    auto next = _activeNode.As<Dialog>();
    bool asksAgain = next && !next->enAnswers.empty(); // with the same buttons
    if (_activeNode && !asksAgain) _answersHiding = HideAnswers();
}

// A cutscene is part of the story and plays to its end.
void DialogScreen::SkipDialog() {
    if (!_activeNode.As<Dialog>()) return;
    _dialogSkipped = true;
    EndDialog();
}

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
    EndTyping();
    dialogText->text.clear();
    _memory.Stop();
    _memoryCloudContainer->SetActive(false);
    _previousCloudIsView = false;
    HideAnswersTutorial();
    CloseAnswers();
}

void DialogScreen::GoOn() {
    if (std::exchange(_isRenovationDialog, false)) return std::exchange(_renovationDialogEndAction, {})();
    if (MainStory::Instance()->IsException) return MainStory::Instance()->StoryLevelComplete(true);
    if (DataController::Instance()->GetGameData()->CurrentLevel > 1)
        TaskController::Instance()->ShowNextStoryElement(false, false, false);
}

void DialogScreen::PutAway(const Ref<Talker>& talker) {
    talker->Deactivate();
    talker->Host().SetAnchoredPosition({talker->Host().AnchoredPosition().x, TalkerHiddenY});
}

// They rise from behind the panel and sink again; who is there already only changes their face.
void DialogScreen::ShowTalker(const DialogTalkerInfo& talker) {
    bool isOtherThere = talker_2->Host().IsSwitchedOn() || talkerRightSmall->Host().IsSwitchedOn();
    bool isNoraThere = talker_1->Host().IsSwitchedOn();
    SoundManager::PlayEffect(ClipType::Dialog);
    if (talker.IsNoraWelk()) {
        talker_1->SetSprite(talker.talkerSprite);
        return anim->Play(isOtherThere ? "HideOther" : "ShowNora");
    }
    auto info = _talkers->GetTalkerInformation(talker.talkerType);
    if (!info) Log::Error("There is no talker {}", NameOf(talker.talkerType));
    bool isSmall = _talkers->GetIsTalkerIsSmall(talker.talkerType);
    PutAway(isSmall ? talker_2 : talkerRightSmall);
    const auto& shown = isSmall ? talkerRightSmall : talker_2;
    if (!shown->Host().IsSwitchedOn()) PutAway(shown); // clips have moved it along
    shown->SetSprite(talker.talkerSprite);
    shown->Host().SetActive(true);
    nameText->text = info ? Localization::Translate(info->talkerNameKey) : "";
    anim->Play(isNoraThere ? "HideNora" : "ShowOther");
}

Routine DialogScreen::ShowMemoryCloud(TalkerMemoryCloud cloud, bool isDelayed) {
    if (!cloud.IsUse()) {
        if (std::exchange(_previousCloudIsView, false)) {
            _memoryCloudAnimator->SetTrigger("Hide");
            co_await Seconds(0.25);
        }
        co_return _memoryCloudContainer->SetActive(false);
    }
    if (isDelayed) co_await Seconds(_TIME_WAIT_TRANSITION_MEMORY);
    if (!std::exchange(_previousCloudIsView, true)) _memoryCloudContainer->SetActive(false); // it comes anew
    _memoryImg->sprite = cloud.RememberSprite();
    _memoryCloudContainer->SetActive(true);
}

void DialogScreen::ShowAnswers(const std::vector<std::string>& keys) {
    if (_answerButtons.empty() || keys.empty()) return;
    CloseAnswers();
    for (std::size_t i = 0; i < std::min(_answerButtons.size(), keys.size()); ++i) {
        _answerButtons[i]->Init(Localization::Translate(keys[i]), static_cast<int>(i),
                                {this, &DialogScreen::AnswerClicked});
        _answerButtons[i]->Host().SetActive(true);
    }
    _skipPhraseButton->Host().SetActive(false);
    SetPanelHeight(_dialogPanelShortHeight);
    _answersButtonPanel->SetActive(true);
    ShowAnswersTutorial();
}

// They sink out of the screen while the panel grows to its full height. The layout would hold them.
Routine DialogScreen::HideAnswers() {
    _verticalLayoutGroup->SetEnabled(false);
    Tween::Size(dialogPanel, {dialogPanel->SizeDelta().x, _dialogPanelFullHeight}, _hideAnswersTime);
    co_await Tween::AnchorY(_answersButtonPanel, AnswersHiddenY, _hideAnswersTime);
    CloseAnswers();
}

void DialogScreen::CloseAnswers() {
    _answersHiding.Stop();
    Tween::KillAll(dialogPanel);
    Tween::KillAll(_answersButtonPanel);
    for (const auto& button : _answerButtons) button->Host().SetActive(false);
    _answersButtonPanel->SetActive(false);
    SetPanelHeight(_dialogPanelFullHeight);
    _verticalLayoutGroup->SetEnabled(true);
}

void DialogScreen::SetPanelHeight(float height) {
    dialogPanel->SetSizeDelta({dialogPanel->SizeDelta().x, height});
}

void DialogScreen::ShowAnswersTutorial() {
    if (!_answerStep) return;
    auto tutorials = TutorialManager::Instance();
    if (tutorials->IsTutorialComplete(_answerStep->stepType, _answerStep->stepIndex)) return;
    DataController::Instance()->GetTutorialData()->SetCompleteTutorial(_answerStep->stepType,
                                                                       _answerStep->stepIndex);
    _answerStep->Show(tutorials->GetTutorial(_answerStep->stepType, _answerStep->stepIndex));
    _isAnswersTutor = true;
}

void DialogScreen::HideAnswersTutorial() {
    if (std::exchange(_isAnswersTutor, false)) _answerStep->Hide();
}

// In real time, as people read at their own pace. A tag comes in one piece, or it would show for a moment.
Routine DialogScreen::TypePhrase(std::string text) {
    _appearanceText = true;
    _currentFullText = text;
    co_await RealSeconds(_TIME_WAIT_FOR_APPEARANCE_TALKER);
    SoundManager::Instance()->Play(ClipType::Typing, true);
    LetterPace pace(_timeDisplayLetter, true);
    bool isInTag = false;
    for (const auto& letter : Letters::Split(text)) {
        dialogText->text += letter;
        bool isTag = isInTag || letter == "<";
        isInTag = isTag && letter != ">";
        if (!isTag) co_await pace.Next();
    }
    _appearanceText = false;
    SoundManager::Instance()->Stop(ClipType::Typing);
    if (!_autoSkipPhrase) co_return;
    co_await RealSeconds(_TIME_WAIT_AFTER_PHRASE);
    TryAdvance();
}

void DialogScreen::EndTyping() {
    _typing.Stop();
    _appearanceText = false;
    SoundManager::Instance()->Stop(ClipType::Typing);
}

void DialogScreen::TrySkipPhrase() {
    bool isTyping = _appearanceText;
    EndTyping();
    if (isTyping)
        dialogText->text = _currentFullText;
    else
        TryAdvance();
}

} // namespace Quillmere
