/*
 * Resets the objects on each show, flies the card in and opens the objects to touch once it has
 * grown to full size. Each raised object reports to SetObjectComplete, and the last one stops the
 * tutorial, hides the hint and starts the closing animation.
 */
#include "minigames/raise/MiniGameRaiseScreen.h"

#include "core/data/Data.h"
#include "core/save/DataController.h"
#include "core/sound/SoundManager.h"
#include "story/MainStory.h"
#include "story/locations/LocationSpawner.h"

#include <algorithm>

namespace Quillmere {

void MiniGameRaiseScreen::Describe(TypeBuilder& type) {
    FIELDS(type.Base<MiniGameTutorialScreen>(), MiniGameRaiseScreen, _gameRaiseObjects, _photoImage,
           _contentTransform, _finalPosition, _hintText, _showTimeScale, _timePhotoScale, _useRaiseSound,
           _raiseSound);
}

void MiniGameRaiseScreen::OnCreate() {
    MiniGameTutorialScreen::OnCreate();
    DataController::Instance()->GetGameData()->MiniGameRaiseWasShowed = true;
}

void MiniGameRaiseScreen::OnShow() {
    MiniGameTutorialScreen::OnShow();
    _currentObjectsCompleted = 0;
    Action touch(this, &MiniGameRaiseScreen::RestartTutorial), start(this, [this] {
        if (_useRaiseSound) SoundManager::PlayEffect(_raiseSound);
    });
    // Init shuts each object to touch, so it has to come before FlyIn, whose landing opens them.
    for (const auto& object : _gameRaiseObjects)
        object->Init(touch, start, {this, &MiniGameRaiseScreen::SetObjectComplete});
    FlyIn();
    LocationSpawner::Instance()->LocationSpawn();
}

// It points at what lies on top.
void MiniGameRaiseScreen::PlaceTutorial() {
    auto height = [](const auto& object) {
        // A switched-off object ranks below any real sibling index. With indices 2 and 5 switched
        // on and 7 switched off, the one at 5 is chosen.
        return object->Host().IsSwitchedOn() ? object->Host().SiblingIndex() : -1;
    };
    auto top = std::ranges::max_element(_gameRaiseObjects, {}, height);
    if (_tutorialObject) _tutorialObject->SetWorldPosition((*top)->Host().WorldPosition());
}

// At the beginning of the story, out of the photo in the player's home.
void MiniGameRaiseScreen::FlyIn() {
    _contentTransform->SetScale(0.2f);
    Action landed(this, [this] {
        for (const auto& object : _gameRaiseObjects) object->SetClickAvailable();
    });
    // The end of the scaling alone opens the objects; the move below takes the same time.
    Tween::Scale(_contentTransform, {1, 1}, _showTimeScale).OnEnd(landed);
    // Has to come before the move starts, so that the card sets out from the photo.
    if (MainStory::Instance()->IsProlog()) PutOnPhoto(_contentTransform);
    Tween::Move(_contentTransform, _finalPosition->WorldPosition(), _showTimeScale);
}

void MiniGameRaiseScreen::SetObjectComplete() {
    // With three objects the first two calls return here and the third goes on.
    if (++_currentObjectsCompleted != static_cast<int>(_gameRaiseObjects.size())) return;
    StopTutorial();
    if (_hintText) _hintText->SetActive(false);
    HideAnimation();
}

Task<> MiniGameRaiseScreen::HideAnimation() {
    SoundManager::PlayEffect(ClipType::Whoosh);
    if (_photoImage) {
        // Not awaited, so the photo moves to the centre of its parent's space while it grows.
        Tween::MoveLocal(&_photoImage->Host(), {}, _timePhotoScale);
        co_await Tween::Scale(&_photoImage->Host(), {1.2f, 1.2f}, _timePhotoScale);
        co_await Seconds(1);
    }
    // Without a photo the win follows at once, with no pause.
    PlayAfter(0, "Win");
}

} // namespace Quillmere
