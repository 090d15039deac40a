/*
 * Carries a mini-game screen from its creation to its end, by a skip or by a clip. A skip leaves
 * through ExitMiniGame, while a clip calls EndWin or GoToCompleteScreen. These ways meet in
 * EndGame, which reports the outcome and then closes the game on the controller. The flags _isWin
 * and _isSkip decide whether a skip still counts, whether a late clip may play and which outcome
 * is reported.
 */
#include "minigames/MiniGameScreen.h"

#include "core/services/GlobalServiceBase.h"
#include "minigames/MiniGameCompleteScreen.h"
#include "minigames/MiniGameController.h"
#include "renovation/room/BackgroundHomeSpawner.h"
#include "services/analytics/AnalyticsService.h"
#include "story/locations/LocationSpawner.h"
#include "ui/GUIController.h"

namespace Quillmere {

void MiniGameScreen::Describe(TypeBuilder& type) {
    // The two methods are registered under their names as text, so a rename has to reach whatever
    // calls them by that text.
    FIELDS(type.Base<GUIScreen>(), MiniGameScreen, _anim, _skipButton)
        .Method("EndWin", &MiniGameScreen::EndWin)
        .Method("GoToCompleteScreen", &MiniGameScreen::GoToCompleteScreen);
}

void MiniGameScreen::OnCreate() {
    if (_skipButton) _skipButton->clicked.Add(this, &MiniGameScreen::OnSkipClicked);
}

void MiniGameScreen::OnSkipClicked() {
    // Skip sets _isSkip, so a second tap on the button does not end and report the game again.
    if (!_isWin && !_isSkip) Skip();
}

void MiniGameScreen::Skip() {
    _isSkip = true;
    ExitMiniGame();
}

void MiniGameScreen::SetWon() {
    _isWin = true;
    if (_skipButton) _skipButton->Host().SetActive(false);
}

void MiniGameScreen::PutOnPhoto(const Ref<Object>& card) {
    if (auto photo = LocationSpawner::Instance()->BackgroundHomeSpawner()->PhotoForMiniGame())
        card->SetWorldPosition(photo->WorldPosition());
}

Task<> MiniGameScreen::PlayAfter(double seconds, std::string state) {
    if (seconds > 0) co_await Seconds(seconds);
    // The flag is read after the wait. With a delay of 1 second, a skip after half a second keeps
    // the clip from starting.
    if (!_isSkip) _anim->Play(state);
}

// Takes the controller and the flag as arguments instead of reading them from a screen, so that it
// can also run after the screen is gone.
static void EndGame(const Ref<MiniGameController>& controller, bool isSkip) {
    Service<AnalyticsService>()
        ->CreateEvent(Events::MiniGameEnded)
        .SetStoryProgress()
        .AddParameter(Parameters::State, std::string(isSkip ? "skipped" : "completed"))
        .SendEvent();
    // The event goes out first, because closing runs the story's end action, which may already
    // move the story on.
    controller->CloseMiniGame();
}

void MiniGameScreen::ExitMiniGame() { EndGame(miniGameController, _isSkip); }

// This screen is gone by the time that one ends the game.
void MiniGameScreen::GoToCompleteScreen() {
    auto gui = GUIController::Instance();
    // The action holds copies of the controller and the skip flag, not a pointer to this screen.
    // It is set before the complete screen is shown.
    gui->FoundScreen<MiniGameCompleteScreen>()->Init(
        Action::Free([controller = miniGameController, isSkip = _isSkip] { EndGame(controller, isSkip); }),
        PictureAtEnd());
    gui->ShowScreen<MiniGameCompleteScreen>(true);
}

// The next game begins on a new screen.
void MiniGameScreen::OnDisable() {
    GUIScreen::OnDisable();
    if (GUIController::IsAwake()) GUIController::Instance()->RemoveScreen(this);
}

} // namespace Quillmere
