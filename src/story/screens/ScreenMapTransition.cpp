/*
 * Plays an animation with sound between two places and holds the choice of where the story goes
 * next. OnShow makes a fresh copy of the animated back and starts two timers beside its
 * appearance: one plays the sound, the other calls Continue, which covers the animation and then
 * stops the sound.
 */
#include "story/screens/ScreenMapTransition.h"

#include "core/GameManager.h"
#include "core/sound/SoundManager.h"
#include "story/MainStory.h"
#include "story/configs/LocationInformation.h"
#include "story/configs/StoryLevel.h"
#include "story/locations/LocationSpawner.h"
#include "story/screens/ScreenNewLocation.h"
#include "ui/GUIController.h"

namespace Quillmere {

void ScreenMapTransition::Describe(TypeBuilder& type) {
    FIELDS(type.Base<GUIScreen>(), ScreenMapTransition, animateBacks, parentAnimateBacks);
}

void ScreenMapTransition::OnShow() {
    SoundManager::Instance()->StopMusic();
    SoundManager::PlayEffect(ClipType::WindowPopup);
    // This comes before the timers and the appearance, as all of them work on actualBack.
    UpdateAnimBack();
    PlaySoundInTime();
    ContinueInTime();
    actualBack->appearanceEffect->Appearance();
}

Routine ScreenMapTransition::PlaySoundInTime() {
    co_await Seconds(_WAIT_FOR_START_SOUND_TIME);
    PlayAnimBackSound();
}

Routine ScreenMapTransition::ContinueInTime() {
    co_await Seconds(_ANIM_TIME);
    Continue();
}

void ScreenMapTransition::Continue() {
    actualBack->appearanceEffect->Disappearance(
        {this, [this] { SoundManager::Instance()->Stop(actualBack->SoundClip()); }});
}

void ScreenMapTransition::PlayAnimBackSound() { SoundManager::PlayEffect(actualBack->SoundClip()); }

// The copy of the last showing is destroyed first, so copies do not pile up under the parent. An
// empty animateBacks makes at() throw.
void ScreenMapTransition::UpdateAnimBack() {
    ClearAnimBacks();
    actualBack = Object::Copy(animateBacks.at(0), parentAnimateBacks);
}

void ScreenMapTransition::ClearAnimBacks() {
    if (actualBack) actualBack->Host().Destroy();
}

void ScreenMapTransition::OpenMap() {
    auto story = MainStory::Instance();
    // The ticket flag is read and cleared in one step. If it was set and a next location opens,
    // nothing is left to do; if none opens, control drops out of the branch to the exit below. The
    // screen for a new location is considered only without a ticket.
    if (std::exchange(story->IsNeedTicketGiveOut, false)) {
        story->IsEpisodeComplete = false;
        Hide();
        if (story->TryOpenNextLocation()) return;
    } else if (IsAtNewLocation()) {
        return GUIController::Instance()->ShowScreen<ScreenNewLocation>(true);
    }
    GameManager::Instance()->TryExitFromStoryLevel(false);
}

// The pieces give the new place free first.
Task<> ScreenMapTransition::ExitOnceOpen() {
    co_await Seconds(TimeToOpen);
    Exit();
}

// A level without location info, or one whose location the spawner does not find, counts as not
// new, and OpenMap then leaves the story level.
bool ScreenMapTransition::IsAtNewLocation() {
    auto group = MainStory::Instance()->CurrentStoryLevel();
    if (!group || !group->LocationInfo) return false;
    auto location = LocationSpawner::Instance()->GetLocationInfo(group->LocationInfo->LocationFileName);
    return location && !location->IsShowingLocationNewScreen();
}

} // namespace Quillmere
