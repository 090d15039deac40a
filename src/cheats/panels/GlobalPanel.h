#pragma once

#include "cheats/BaseCheatPanel.h"
#include "cheats/panels/SpeedButton.h"
#include "engine/ui/Toggle.h"

namespace Quillmere {

class AdsData;
class UserData;

// The cheat tool's page for the speed of the game, and for what the player has bought.
class GlobalPanel : public BaseCheatPanel {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<BaseCheatPanel>(), GlobalPanel, _speeds, _payerToggle, _noAdsToggle);
    }

protected:
    void OnInitialized() override;
    void OnPanelShowed() override;
    void Subscribe() override;
    void Unsubscribe() override;

private:
    void OnPayerToggleClicked(bool isOn);
    void OnNoAdsToggleClicked(bool isOn);

    std::vector<int> _speeds; // one for each button
    Ref<Toggle> _payerToggle, _noAdsToggle;
    std::vector<Ref<SpeedButton>> _buttons;
    Shared<AdsData> _adsData;
    Shared<UserData> _userData;
};

} // namespace Quillmere
