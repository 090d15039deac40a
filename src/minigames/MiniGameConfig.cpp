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

void MiniGameConfig::StartMiniGame(Ref<MiniGameController> controller) {
    LocationSpawner::Instance()->HideMap();
    LocationSpawner::Instance()->LocationSpawn();
    auto gui = GUIController::Instance();
    auto screen = screenPrefab ? gui->FoundScreen(screenPrefab).As<MiniGameScreen>() : Ref<MiniGameScreen>();
    if (!screen) return Log::Error("Not found mini game screen");
    gui->HideAll();
    screen->SetController(std::move(controller));
    gui->ShowScreen(screen, false);
}

void MiniGameConfig::CloseMiniGame() {
    if (auto screen = GUIController::Instance()->FoundScreen(screenPrefab)) screen->Hide();
}

} // namespace Quillmere
