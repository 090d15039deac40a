/*
 * Finds the screen of a mini-game by its prefab, shows it for a controller and hides it again.
 * InitScreen asks for the screen early; StartMiniGame asks again through Screen(), hands the
 * controller over and shows it. The result of StartMiniGame tells MiniGameController whether to
 * wait for the game or to end it at once.
 */
#include "minigames/MiniGameConfig.h"

#include "engine/data/Log.h"
#include "minigames/MiniGameScreen.h"
#include "story/locations/LocationSpawner.h"
#include "ui/GUIController.h"

namespace Quillmere {

void MiniGameConfig::Describe(TypeBuilder& type) { FIELDS(type, MiniGameConfig, screenPrefab); }

void MiniGameConfig::InitScreen() {
    if (screenPrefab) GUIController::Instance()->FoundScreen(screenPrefab);
}

Ref<GUIScreen> MiniGameConfig::Screen() const {
    auto screen = screenPrefab ? GUIController::Instance()->FoundScreen(screenPrefab) : Ref<GUIScreen>();
    if (!screen) Log::Error("Not found mini game screen");
    return screen;
}

bool MiniGameConfig::StartMiniGame(Ref<MiniGameController> controller) {
    // A screen of another type counts as no screen. The return comes before the map and the other
    // screens are hidden, so a failed start leaves them as they were.
    auto screen = Screen().As<MiniGameScreen>();
    if (!screen) return false;
    LocationSpawner::Instance()->HideMap();
    LocationSpawner::Instance()->LocationSpawn();
    auto gui = GUIController::Instance();
    gui->HideAll();
    // The controller goes in before the screen is shown, so that code which runs on showing
    // already has someone to report its end to.
    screen->SetController(std::move(controller));
    gui->ShowScreen(screen, false);
    return true;
}

void MiniGameConfig::CloseMiniGame() {
    if (auto screen = GUIController::Instance()->FoundScreen(screenPrefab)) screen->Hide();
}

} // namespace Quillmere
