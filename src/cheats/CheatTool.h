#pragma once

#include "cheats/BaseCheatPanel.h"
#include "cheats/BaseCheatsView.h"
#include "cheats/PanelCheatButton.h"

#include <vector>

namespace Quillmere {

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
    void Remember(Ref<PanelCheatButton> button) { _activeCheatButton = std::move(button); }

    Ref<Object> cheatPanel, _buttonsContainer;
    Ref<PanelCheatButton> _cheatButtonPrefab, _closeButton, _clearButton;
    std::vector<Ref<PanelCheatButton>> _cheatButtons;
    std::vector<Ref<BaseCheatsView>> _cheatsView;
    std::vector<Ref<BaseCheatPanel>> _cheatsPanel;
    Ref<Object> _activePanel;
    Ref<PanelCheatButton> _activeCheatButton, _firstActiveCheatButton;
    bool _initialized = false;
};

} // namespace Quillmere
