/*
 * Runs a rubbing game from the picture's arrival to its win. Showing the screen starts the eraser
 * with two callbacks, one that hides the tutorial at the first click and one that plays the win,
 * and then flies the picture to its place. Rubbing opens only when EndAppearance is called, which
 * is published by name beside "Show".
 */
#include "minigames/eraser/MiniGameEraserScreen.h"

#include "core/data/Data.h"
#include "core/save/DataController.h"
#include "core/sound/SoundManager.h"
#include "story/locations/LocationSpawner.h"

namespace Quillmere {

void MiniGameEraserScreen::Describe(TypeBuilder& type) {
    FIELDS(type.Base<MiniGameScreen>(), MiniGameEraserScreen, _gameEraser, _showTimeScale, _finalPosition,
           _photoTransform, _picture, _tutorialObject)
        .Awaits("Show", "EndAppearance")
        .Method("EndAppearance", &MiniGameEraserScreen::EndAppearance);
}

void MiniGameEraserScreen::OnShow() {
    _gameEraser->Init({this, &MiniGameEraserScreen::HideTutorial}, {this, &MiniGameEraserScreen::Win});
    // Has to come before the tween, which sets out from wherever the photo stands.
    PutOnPhoto(_photoTransform);
    Tween::Move(_photoTransform, _finalPosition->WorldPosition(), _showTimeScale).Ease(Easing::OutCubic);
    DataController::Instance()->GetGameData()->MiniGameRaiseWasShowed = true;
    LocationSpawner::Instance()->LocationSpawn();
}

void MiniGameEraserScreen::HideTutorial() {
    if (_tutorialObject) _tutorialObject->SetActive(false);
}

void MiniGameEraserScreen::Win() {
    // A skipped game gets neither the sound nor the win animation.
    if (_isSkip) return;
    SoundManager::PlayEffect(ClipType::Whoosh);
    _anim->Play("Win");
}

void MiniGameEraserScreen::Test() {
    _gameEraser->Init({}, {});
    // Here the end of the tween opens the layer for rubbing.
    Tween::Scale(_photoTransform, {1, 1}, _showTimeScale).OnEnd({this, &MiniGameEraserScreen::EndAppearance});
}

} // namespace Quillmere
