/*
 * Runs the cheat window, in which each tab button shows its page and hides the one before.
 * Creation finds the views and panels once; initialisation can be repeated, and replaces the tab
 * buttons and sets up the tabs again. The page on show and the button last clicked are shared by
 * opening, switching and closing. Progress is noted on opening and compared when the window is
 * closed by hand, to tell whether the hub has to be shown anew.
 */
#include "cheats/CheatTool.h"

#include "cheats/tabs/CheatAds.h"
#include "cheats/tabs/CheatContents.h"
#include "cheats/tabs/CheatGameToLevel.h"
#include "cheats/tabs/CheatScreens.h"
#include "cheats/tabs/CheatStats.h"
#include "cheats/tabs/CheatStory.h"
#include "cheats/tabs/CheatTestAnrSupervisor.h"
#include "core/data/Data.h"
#include "core/save/DataController.h"
#include "engine/data/Log.h"
#include "renovation/Renovation.h"
#include "story/MainStory.h"
#include "ui/GUIController.h"
#include "ui/screens/LoadingScreen.h"
#include "ui/screens/MainScreen.h"

#include <algorithm>

namespace Quillmere {

void CheatTool::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), CheatTool, cheatPanel, statsPanel, storyPanel, gameLevelsPanel, adsPanel,
           cheatContents, cheatScreensPanel, cheatTests, _buttonsContainer, _cheatButtonPrefab, _closeButton,
           _clearButton);
}

void CheatTool::OnCreate() {
    Part<Known>().instance = this;
    _cheatService = MakeOwned<CheatService>();
    // A download brings up the loading screen, so the tool closes when one is about to start.
    _cheatService->DLCLoading.Add(this, &CheatTool::OnCloseButtonClicked);
    _cheatsView = Host().GetAllDown<BaseCheatsView>();
    _cheatsPanel = Host().GetAllDown<BaseCheatPanel>();
    // ChangeActivePanel switches off only the page it knows of, so these must all begin switched
    // off.
    for (const auto& panel : _cheatsPanel) panel->Host().SetActive(false);
    // Added here, once, because these two buttons are kept when Initialize runs again. Tab buttons
    // are made anew and get theirs in AddCheatToggleButton.
    for (const auto& button : {_clearButton, _closeButton}) button->Clicked.Add(this, &CheatTool::Remember);
    OnCloseButtonClicked();
}

// The tool outlives the scene and holds objects of it, so each start sets all up anew.
void CheatTool::Initialize() {
    // The list is emptied as the old buttons are destroyed; otherwise each start would add a
    // second set.
    for (const auto& button : std::exchange(_cheatButtons, {})) button->Host().Destroy();
    InitTabs();
    AddTabButtons();
    _clearButton->Setup("CLEAR DATA", {this, &CheatTool::OnClearButtonClicked});
    _closeButton->Setup("CLOSE", {this, &CheatTool::CloseByHand});
    for (const auto& view : _cheatsView) view->Initialize();
    for (const auto& panel : _cheatsPanel) {
        panel->Initialize();
        AddPageButton(panel->PanelName(), &panel->Host());
    }
    // The name must match the one given in AddTabButtons. If no such button was ever found,
    // ShowPanel logs an error and opens no page.
    auto first = std::ranges::find(_cheatButtons, "STATS", [](auto& button) { return button->Name(); });
    if (first != _cheatButtons.end()) _firstActiveCheatButton = *first;
}

void CheatTool::InitTabs() {
    if (statsPanel) statsPanel->Init();
    if (storyPanel) storyPanel->Init(_cheatService.get());
    if (gameLevelsPanel) gameLevelsPanel->Init();
    if (adsPanel) adsPanel->Init();
    if (cheatTests) cheatTests->Init();
    // The contents tab gets two callbacks, one that hides the window and one that adds pages. The
    // first leaves the open page and its button as they are, unlike OnCloseButtonClicked.
    if (cheatContents)
        cheatContents->Init({this, [this] { cheatPanel->SetActive(false); }},
                            {this, &CheatTool::AddPageButton});
    if (cheatScreensPanel) cheatScreensPanel->Init();
}

// Each new button is put before its siblings, so they end up in reverse: "TESTS ANR" stands before
// "STATS", and "SCREENS" comes last. Pages added later by the panels stand before all of these.
void CheatTool::AddTabButtons() {
    AddPageButton("SCREENS", cheatScreensPanel->GetPanel());
    AddPageButton("ADS", adsPanel->adsPanel);
    AddPageButton("FIND WORDS", gameLevelsPanel->gamePanel);
    AddPageButton("STORY", storyPanel->storyPanel);
    AddPageButton("STATS", statsPanel->statsPanel);
    AddPageButton("TESTS ANR", &cheatTests->Host());
}

void CheatTool::AddPageButton(std::string name, Ref<Object> page) {
    // The page is captured by value, so the button keeps its own reference to it.
    AddCheatToggleButton(name, {this, [this, page] { ChangeActivePanel(page); }});
}

void CheatTool::AddCheatToggleButton(const std::string& name, Action onClick) {
    auto button = _cheatButtons.emplace_back(Object::Copy(_cheatButtonPrefab, _buttonsContainer));
    button->Host().SetName(name);
    button->Host().SetActive(true);
    button->Setup(name, std::move(onClick));
    button->Host().SetSiblingIndex(0);
    button->Clicked.Add(this, &CheatTool::Remember);
}

// A snapshot of what the hub shows, to be compared as a whole. Whatever else should make the hub
// reload after a cheat has to be added here.
static std::vector<int> Progress() {
    auto story = MainStory::Instance();
    auto houses = Renovation::Instance();
    return {DataController::Instance()->GetGameData()->CurrentLevel,
            story->currentEpisode,
            story->currentChapter,
            story->currentLevelGroup,
            story->currentStoryLevel,
            houses->CurrentHomeIndex(),
            houses->CurrentHome()->IsComplete};
}

void CheatTool::ShowPanel() {
    // Taken before a page is opened, so that changes made by the cheats count as differences on
    // closing.
    _progress = Progress();
    // The button may still be marked from last time, as the contents tab can hide the window
    // without resetting it.
    if (_activeCheatButton) _activeCheatButton->ResetButton();
    cheatPanel->SetActive(true);
    if (!_firstActiveCheatButton) return Log::Error("Not found first active cheat button");
    _firstActiveCheatButton->OnButtonClicked();
}

// An empty page just hides the present one. Choosing the page that is already open switches it off
// and on, so it is enabled anew.
void CheatTool::ChangeActivePanel(Ref<Object> page) {
    if (_activePanel) _activePanel->SetActive(false);
    _activePanel = std::move(page);
    if (_activePanel) _activePanel->SetActive(true);
}

void CheatTool::OnCloseButtonClicked() {
    ChangeActivePanel({});
    if (_activeCheatButton) _activeCheatButton->ResetButton();
    cheatPanel->SetActive(false);
}

// The hub beneath still shows the level, the tasks and the room of before.
void CheatTool::CloseByHand() {
    OnCloseButtonClicked();
    auto hub = GUIController::Instance()->CurrentScreen().As<MainScreen>();
    // Completing one task is enough to make the snapshots differ. The hub is then hidden and, once
    // that is done, shown again with the new state; with another screen in front nothing is
    // reloaded.
    if (hub && _progress != Progress())
        hub->Hide({this, [] { GUIController::Instance()->ShowScreen<MainScreen>(true); }});
}

void CheatTool::OnClearButtonClicked() {
    DataController::Instance()->RemoveOldData();
    auto loading = GUIController::Instance()->FoundScreen<LoadingScreen>();
    loading->Init({}, {});
    GUIController::Instance()->ShowScreen(loading, true);
    // Not CloseByHand, which could bring the hub back while the loading screen is meant to be on
    // show.
    OnCloseButtonClicked();
}

} // namespace Quillmere
