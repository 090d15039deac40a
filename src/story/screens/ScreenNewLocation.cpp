/*
 * Announces the story's current location by name and then leads on to a dialog or out of the story
 * level. Enabling the screen spawns the location, hides the map, fills in the name and saves, in
 * that order. Continue is reached from the button and, by its registered name, from clips, and it
 * chooses the way on.
 */
#include "story/screens/ScreenNewLocation.h"

#include "core/GameManager.h"
#include "core/data/Data.h"
#include "core/save/DataController.h"
#include "core/sound/SoundManager.h"
#include "engine/platform/Localization.h"
#include "story/EventsHolder.h"
#include "story/MainStory.h"
#include "story/configs/LocationInformation.h"
#include "story/configs/StoryLevel.h"
#include "story/locations/LocationSpawner.h"
#include "story/screens/DialogScreen.h"
#include "ui/GUIController.h"

namespace Quillmere {

void ScreenNewLocation::Describe(TypeBuilder& type) {
    FIELDS(type.Base<GUIScreen>(), ScreenNewLocation, completeBtn, nameLocationText, backImage, anim)
        .Method("StartContinue", &ScreenNewLocation::StartContinue)
        .Method("Continue", &ScreenNewLocation::Continue);
}

void ScreenNewLocation::OnStart() { completeBtn->clicked.Add(this, &ScreenNewLocation::Continue); }

void ScreenNewLocation::OnEnable() {
    // Changed before the Save below, so that the cleared flag is stored with it.
    DataController::Instance()->GetStoryData()->IsFirstOpenFirstLocation = false;
    LocationSpawner::Instance()->LocationSpawn();
    LocationSpawner::Instance()->HideMap();
    Fill();
    DataController::Instance()->Save(); // who has seen it is not told again, wherever the game is closed
    SoundManager::PlayEffect(ClipType::NewLocation);
}

void ScreenNewLocation::Fill() {
    // The back picture is left out at the very start of the story.
    backImage->SetEnabled(!IsAtBeginning());
    nameLocationText->text.clear();
    auto group = MainStory::Instance()->CurrentStoryLevel();
    // Without a level group the name stays empty. With a group, a missing location or an
    // untranslated key ends in the placeholder text.
    if (!group) return;
    auto location = LocationSpawner::Instance()->GetLocationInfo(group->LocationInfo->LocationFileName);
    if (location) location->SetShowingLocationNewScreen();
    std::string key = location ? location->LocationName() : "";
    std::string name = Localization::Has(key) ? Localization::Translate(key) : "";
    nameLocationText->text = name.empty() ? "Location Name Test" : name;
}

// True for episode 1, chapter 1, group 0 with no task completed. A single entry in TaskNumbers is
// enough to make it false.
bool ScreenNewLocation::IsAtBeginning() {
    auto story = MainStory::Instance();
    return story->currentEpisode <= 1 && story->currentChapter <= 1 && story->currentLevelGroup <= 0 &&
           story->StoryCompletedData()->TaskNumbers.empty();
}

void ScreenNewLocation::Continue() {
    SoundManager::Instance()->musicUiVol = 1;
    // Raised ahead of both branches, so the block is announced before the dialog opens or the
    // level is left.
    EventsHolder::OnBlockAutoOpeningJournal(true);
    if (MainStory::Instance()->IsShowDialogScreen())
        GUIController::Instance()->ShowScreen<DialogScreen>(true);
    else
        GameManager::Instance()->TryExitFromStoryLevel(false);
}

} // namespace Quillmere
