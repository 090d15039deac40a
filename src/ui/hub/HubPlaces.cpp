/*
 * Swaps the hub between the story's tasks and the map, so that one is put away as the other comes.
 * ShowMeta makes the first choice from the oldUser flag, and the two map buttons change it later.
 * They do nothing until Initialize has connected them.
 */
#include "ui/hub/HubPlaces.h"

#include "core/GameManager.h"
#include "core/data/Data.h"
#include "core/save/DataController.h"
#include "engine/data/Fields.h"
#include "engine/render/Renderer.h"
#include "renovation/Renovation.h"
#include "story/TaskController.h"
#include "story/hub/StoryContainer.h"
#include "story/locations/LocationSpawner.h"

namespace Quillmere {

void HubPlaces::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), HubPlaces, _storyContainer, _logo, _openMapButton, _closeMapButton,
           tasksButton);
}

void HubPlaces::Initialize() {
    _storyContainer->Construct();
    _openMapButton->clicked.Add(this, &HubPlaces::ShowMap);
    _closeMapButton->clicked.Add(this, &HubPlaces::CloseMap);
}

void HubPlaces::ShowMeta() {
    bool isStory = DataController::Instance()->getUserData()->oldUser;
    _logo->SetActive(!isStory);
    if (isStory) return ShowStoryContainer();
    _storyContainer->Host().SetActive(false);
    // Without the story there is nothing to go back to from the map, so the buttons for both ways
    // are hidden too.
    for (const auto& button : {tasksButton, _closeMapButton, _openMapButton}) button->Host().SetActive(false);
    LocationSpawner::Instance()->ShowMap();
}

void HubPlaces::ShowMap() {
    // The map stays shut while a game or a task is starting; closing it has no such condition.
    if (GameManager::Instance()->IsStartingGame || TaskController::Instance()->IsStartingTask()) return;
    Renderer::Dissolve(0.25f);
    _storyContainer->OnHide();
    ShowButtons(true);
    LocationSpawner::Instance()->ShowMap();
}

void HubPlaces::CloseMap() {
    Renderer::Dissolve(0.25f);
    ShowStoryContainer();
}

void HubPlaces::ShowStoryContainer() {
    _storyContainer->OnShow();
    ShowButtons(false);
    LocationSpawner::Instance()->HideMap();
}

void HubPlaces::ShowButtons(bool isMapOpen) {
    tasksButton->Host().SetActive(!isMapOpen);
    // Needs an activated renovation as well, so the tasks button can stand there without it.
    _openMapButton->Host().SetActive(!isMapOpen && Renovation::Instance()->IsRenovationActivated());
    _closeMapButton->Host().SetActive(isMapOpen);
}

} // namespace Quillmere
