/*
 * Runs the screen around a small crossword and leaves the judging of words to the connect logic.
 * Initialize gives the logic the exit animation as its completion callback, and StartMiniLevel
 * then hands it a fresh active level. Showing the screen plays the entry clip, after which an
 * intro tutorial may start; a completed level plays the exit clip and ends the mini game.
 */
#include "minigames/wordconnect/MiniGameWordConnectScreen.h"

#include "core/GameManager.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "engine/data/Log.h"
#include "engine/platform/Localization.h"
#include "level/MainConfig.h"
#include "ui/tutorial/TutorialManager.h"

namespace Quillmere {

void MiniGameWordConnectScreen::Describe(TypeBuilder& type) {
    FIELDS(type.Base<MiniGameScreen>(), MiniGameWordConnectScreen, _connectLogic, _descriptionText, _leftText,
           _rightText, _tutorialContainer);
}

void MiniGameWordConnectScreen::Initialize() {
    GameManager::Instance()->ChangeGameType(GameTypeEnum::MiniGameLevel);
    _connectLogic->Initialize({this, [this] { AnimateExit(); }});
    DisableDescriptions();
}

void MiniGameWordConnectScreen::StartMiniLevel(const Shared<LevelData>& level) {
    auto active = MakeShared<ActiveLevel>();
    active->levelData = level;
    active->selectedColor = RepositoryBase::ConfigRepository().MainLevels()->_wordConnectColor;
    _connectLogic->SetupGame(active);
}

static void ShowText(const Ref<Text>& text, std::string words) {
    text->text = std::move(words);
    text->Host().SetActive(true);
}

void MiniGameWordConnectScreen::SetDescription(const std::string& key) {
    ShowText(_descriptionText, Localization::Translate(key));
}

// A text without a gap stands before it as a whole.
void MiniGameWordConnectScreen::SetDescriptionParts(const std::string& key) {
    // "Find {x} here" puts "Find " on the left and " here" on the right. The closing brace is
    // searched from the back, so with several gaps everything from the first opening brace to the
    // last closing one is dropped.
    std::string text = Localization::Translate(key);
    auto end = text.rfind('}');
    ShowText(_leftText, text.substr(0, text.find('{')));
    ShowText(_rightText, end == text.npos ? "" : text.substr(end + 1));
}

void MiniGameWordConnectScreen::DisableDescriptions() {
    for (const auto& text : {_leftText, _rightText, _descriptionText}) text->Host().SetActive(false);
}

Task<> MiniGameWordConnectScreen::Appear() {
    SetCanUseButton(false);
    _anim->Play("Show");
    co_await Seconds(_anim->ClipLength("Show"));
    TryShowTutorials();
}

Task<> MiniGameWordConnectScreen::AnimateExit() {
    co_await Seconds(0.5);
    _anim->Play("Hide");
    co_await Seconds(_anim->ClipLength("Hide"));
    // Read after both waits, so a skip during the animation also keeps ExitMiniGame from being
    // called here.
    if (!_isSkip) ExitMiniGame();
}

bool MiniGameWordConnectScreen::TryShowTutorials() {
    Log::Info("TRY SHOW TUTORIALS");
    auto steps = _tutorialContainer->CheckTutorialsForShow();
    // Only the intro steps 0 and 1 can start here, and the first match in the list is taken.
    auto found = std::ranges::find_if(steps, [](const auto& step) {
        return step->stepType == TutorialType::Intro && (step->stepIndex == 0 || step->stepIndex == 1);
    });
    if (found == steps.end()) return false;
    SetCanUseButton(false);
    // The logic calls this before it takes a right word, so finding one hides the tutorial step on
    // screen.
    _connectLogic->AdditionActionWordSelected =
        Action(this, &MiniGameWordConnectScreen::TryAnimateHideGameTutorial);
    // Two tutorials run side by side, the logic's own and the manager's step; EndTutorials, handed
    // to the manager, stops the first.
    _connectLogic->Tutorial()->ShowTutorial((*found)->stepType, (*found)->stepIndex);
    TutorialManager::Instance()->ShowTutorial(*found, {}, {this, &MiniGameWordConnectScreen::EndTutorials});
    return true;
}

void MiniGameWordConnectScreen::EndTutorials() {
    _connectLogic->Tutorial()->StopTutorial(true);
    SetCanUseButton(true);
    // Both board steps are marked complete, whichever intro step was shown.
    for (int step : {0, 1}) TutorialManager::Instance()->SetComplete(TutorialType::Word_In_Game_Board, step);
}

void MiniGameWordConnectScreen::TryAnimateHideGameTutorial() {
    auto manager = TutorialManager::Instance();
    // The hook stays set after the tutorial has ended, so it must check that a step is still
    // there.
    if (manager->IsShowTutorial() && manager->CurrentStep()) manager->CurrentStep()->AnimateHide();
}

} // namespace Quillmere
