/*
 * Ends a scene once, whether its timer or a call from a clip comes first. Init keeps the action
 * and starts the timer; EndCutScene runs that action on the first call and only logs on later
 * ones. The methods that Describe registers by name are there for clips.
 */
#include "story/dialogs/CutScene.h"

#include "core/sound/SoundManager.h"
#include "engine/animation/SpriteAnimation.h"
#include "engine/async/Scheduler.h"
#include "engine/data/Log.h"
#include "story/configs/LocationItemConfig.h"
#include "story/locations/LocationSpawner.h"
#include "ui/AnimUtil.h"

namespace Quillmere {

void CutScene::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), CutScene, _placeAfter)
        .Method("EndCutScene", &CutScene::EndCutScene)
        .Method("ChangePlace", &CutScene::ChangePlace)
        .Method("PlayWhooshSound", &CutScene::PlayWhooshSound)
        .Method("PlayWhooshSound2", &CutScene::PlayWhooshSound2);
}

void CutScene::Init(Action endCutSceneAction) {
    // Reset before the timer starts, as a scene of no length may end while Init is still running.
    _isEndCutScene = false;
    _endCutSceneAction = std::move(endCutSceneAction);
    EndInTime();
}

double CutScene::Length() const {
    auto pictures = Get<SpriteAnimation>();
    return pictures ? AnimUtil::GetClipDurationSeconds(*pictures) : 4.5;
}

Task<> CutScene::EndInTime() {
    co_await Seconds(Length());
    EndCutScene();
}

void CutScene::EndCutScene() {
    Log::Info("EndCutScene");
    // The flag is set before the action runs, so a call from inside the action does nothing. If a
    // clip ends a scene of 4.5 seconds after 2, a timer that still fires finds the flag set.
    if (!std::exchange(_isEndCutScene, true)) _endCutSceneAction();
}

void CutScene::ChangePlace() {
    if (_placeAfter) LocationSpawner::Instance()->ShowLocation(*_placeAfter);
}

void CutScene::PlayWhooshSound() { SoundManager::PlayEffect(ClipType::ShowUI); }
void CutScene::PlayWhooshSound2() { SoundManager::PlayEffect(ClipType::HideUI); }

} // namespace Quillmere
