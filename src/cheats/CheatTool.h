#pragma once

#include "cheats/BaseCheatPanel.h"
#include "cheats/BaseCheatsView.h"
#include "cheats/CheatService.h"
#include "cheats/PanelCheatButton.h"

#include <vector>

namespace Quillmere {

class CheatAds;
class CheatContents;
class CheatGameToLevel;
class CheatScreens;
class CheatStats;
class CheatStory;
class CheatTestAnrSupervisor;

// The developers' tool inside the running game. It is there only when the first scene names its template.
class CheatTool : public Component {
public:
    static Ref<CheatTool> Instance() { return Part<Known>().instance; }
    static void Describe(TypeBuilder& type);

    void Initialize(); // each time the main scene has started
    void ShowPanel();
    void AddCheatToggleButton(const std::string& name, Action onClick);
    void ChangeActivePanel(Ref<Object> page);
    void OnCloseButtonClicked();
    void OnClearButtonClicked();

protected:
    void OnCreate() override;

private:
    struct Known {
        Ref<CheatTool> instance;
    };
    void CloseByHand();
    void InitTabs();
    void AddTabButtons();
    void AddPageButton(std::string name, Ref<Object> page);
    void Remember(Ref<PanelCheatButton> button) { _activeCheatButton = std::move(button); }

    Ref<Object> cheatPanel, _buttonsContainer;
    Ref<CheatStats> statsPanel;
    Ref<CheatStory> storyPanel;
    Ref<CheatGameToLevel> gameLevelsPanel;
    Ref<CheatAds> adsPanel;
    Ref<CheatContents> cheatContents;
    Ref<CheatScreens> cheatScreensPanel;
    Ref<CheatTestAnrSupervisor> cheatTests;
    Ref<PanelCheatButton> _cheatButtonPrefab, _closeButton, _clearButton;
    std::vector<Ref<PanelCheatButton>> _cheatButtons;
    std::vector<Ref<BaseCheatsView>> _cheatsView;
    std::vector<Ref<BaseCheatPanel>> _cheatsPanel;
    Ref<Object> _activePanel;
    Ref<PanelCheatButton> _activeCheatButton, _firstActiveCheatButton;
    Owned<CheatService> _cheatService;
    std::vector<int> _progress; // in levels, story and houses, when it was opened
};

} // namespace Quillmere
