/*
 * Shows the story's current message on a torn note and lets the player send it off once, after
 * which ExitScreen clears the message key and asks for the next element.
 */
#include "story/screens/ScreenNewLetter.h"

#include "core/sound/SoundManager.h"
#include "engine/platform/Localization.h"
#include "story/MainStory.h"

namespace Quillmere {

void ScreenNewLetter::Describe(TypeBuilder& type) {
    FIELDS(type.Base<StoryElementScreen>(), ScreenNewLetter, note)
        .Method("Exit", &ScreenNewLetter::ExitScreen)
        .Awaits("Add", "Exit");
}

void ScreenNewLetter::OnShow() {
    canAddToJournal = true;
    SoundManager::PlayEffect(ClipType::NewLetter);
    LowerMusic();
    auto story = MainStory::Instance();
    note->UpdateUI(story->CurrentMessageIndex, Localization::Translate(story->CurrentMessageKeyLocalization),
                   false);
    story->NeedGiveNextLetter = false;
}

void ScreenNewLetter::OnContinue() {
    // The flag is read and cleared in one step, so a second press during the clip does not trigger
    // "Add" again.
    if (std::exchange(canAddToJournal, false)) StoryElementScreen::OnContinue();
}

void ScreenNewLetter::ExitScreen() {
    MainStory::Instance()->ItemReward = {};
    MainStory::Instance()->CurrentMessageKeyLocalization.clear();
    ShowNextElement(); // which hides this screen
}

} // namespace Quillmere
