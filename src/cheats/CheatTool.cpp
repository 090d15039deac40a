#include "cheats/CheatTool.h"

#include "core/data/Data.h"
#include "core/save/DataController.h"
#include "engine/data/Log.h"
#include "ui/GUIController.h"
#include "ui/screens/LoadingScreen.h"

#include <algorithm>

namespace Quillmere {

void CheatTool::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), CheatTool, cheatPanel, _buttonsContainer, _cheatButtonPrefab, _closeButton,
           _clearButton);
}

void CheatTool::OnCreate() {
    Part<Known>().instance = this;
    _cheatsView = Host().GetAllDown<BaseCheatsView>();
    _cheatsPanel = Host().GetAllDown<BaseCheatPanel>();
    for (const auto& panel : _cheatsPanel) panel->Host().SetActive(false);
    OnCloseButtonClicked();
}

// The tool outlives the scene, so a second start finds everything set up.
void CheatTool::Initialize() {
    if (std::exchange(_initialized, true)) return;
    _clearButton->Setup("CLEAR DATA", {this, &CheatTool::OnClearButtonClicked});
    _closeButton->Setup("CLOSE", {this, &CheatTool::OnCloseButtonClicked});
    for (const auto& button : {_clearButton, _closeButton}) button->Clicked.Add(this, &CheatTool::Remember);
    for (const auto& view : _cheatsView) view->Initialize();
    for (const auto& panel : _cheatsPanel) {
        panel->Initialize();
        AddCheatToggleButton(panel->PanelName(),
                             {this, [this, panel] { ChangeActivePanel(&panel->Host()); }});
    }
    auto first = std::ranges::find(_cheatButtons, "STATS", [](auto& button) { return button->Name(); });
    if (first != _cheatButtons.end()) _firstActiveCheatButton = *first;
}

void CheatTool::AddCheatToggleButton(const std::string& name, Action onClick) {
    auto button = _cheatButtons.emplace_back(Object::Copy(_cheatButtonPrefab, _buttonsContainer));
    button->Host().SetName(name);
    button->Host().SetActive(true);
    button->Setup(name, std::move(onClick));
    button->Host().SetSiblingIndex(0);
    button->Clicked.Add(this, &CheatTool::Remember);
}

void CheatTool::ShowPanel() {
    if (_activeCheatButton) _activeCheatButton->ResetButton();
    cheatPanel->SetActive(true);
    if (!_firstActiveCheatButton) return Log::Error("Not found first active cheat button");
    _firstActiveCheatButton->OnButtonClicked();
}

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

void CheatTool::OnClearButtonClicked() {
    DataController::Instance()->RemoveOldData();
    auto loading = GUIController::Instance()->FoundScreen<LoadingScreen>();
    loading->Init({}, {});
    GUIController::Instance()->ShowScreen(loading, true);
    OnCloseButtonClicked();
}

} // namespace Quillmere
