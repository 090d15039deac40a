/*
 * Holds what the story element screens share: the continue button, the clip sounds, the music
 * volume and the step to the next element.
 */
#include "story/screens/StoryElementScreen.h"

#include "core/sound/SoundManager.h"
#include "story/TaskController.h"

namespace Quillmere {

void StoryElementScreen::Describe(TypeBuilder& type) {
    FIELDS(type.Base<GUIScreen>(), StoryElementScreen, continueBtn, anim)
        .Method("StartFlyArtifact", &StoryElementScreen::StartFlyArtifact)
        .Method("PlayAddArtifactSound", &StoryElementScreen::PlayAddArtifactSound);
}

// OnContinue is virtual, so the press reaches an override such as the one-press guard of
// ScreenNewLetter.
void StoryElementScreen::OnStart() { continueBtn->clicked.Add(this, &StoryElementScreen::OnContinue); }

void StoryElementScreen::StartFlyArtifact() { SoundManager::PlayEffect(ClipType::FlyDefault); }
void StoryElementScreen::PlayAddArtifactSound() { SoundManager::PlayEffect(ClipType::DropToJournal); }

// Needs a later RaiseMusic, or the music stays at half volume; the derived screens call that in
// OnHide.
void StoryElementScreen::LowerMusic() { SoundManager::Instance()->ChangeMusicVolume(0.5f, 0.5f); }
void StoryElementScreen::RaiseMusic() { SoundManager::Instance()->ChangeMusicVolume(1, 0.5f); }

void StoryElementScreen::ShowNextElement() {
    TaskController::Instance()->ShowNextStoryElement(false, false, false);
}

} // namespace Quillmere
