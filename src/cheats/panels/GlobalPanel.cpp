/*
 * Gives the speed buttons their labels and actions, and ties two toggles to the saved user and
 * advertising data. The toggles are filled from the data when the panel is shown, and write
 * straight back to it when changed.
 */
#include "cheats/panels/GlobalPanel.h"

#include "core/data/Data.h"
#include "core/save/DataController.h"

namespace Quillmere {

void GlobalPanel::OnInitialized() {
    _adsData = DataController::Instance()->GetAdsData();
    _userData = DataController::Instance()->getUserData();
    _buttons = Host().GetAllDown<SpeedButton>();
    for (std::size_t i = 0; i < _buttons.size(); ++i) {
        // Buttons and speeds are paired by position, and at() throws if there are more buttons
        // than speeds. A speed of 2 gives the label "x2" and the clock scale 2.0.
        int speed = _speeds.at(i);
        _buttons[i]->Initialize("x" + std::to_string(speed),
                                {this, [speed] { Clock::SetScale(static_cast<float>(speed)); }});
    }
}

void GlobalPanel::OnPanelShowed() {
    _payerToggle->SetValue(_userData->payer);
    _noAdsToggle->SetValue(_adsData->NoAdsBuyed);
}

void GlobalPanel::Subscribe() {
    _payerToggle->changed.Add(this, &GlobalPanel::OnPayerToggleClicked);
    _noAdsToggle->changed.Add(this, &GlobalPanel::OnNoAdsToggleClicked);
}

void GlobalPanel::Unsubscribe() {
    _payerToggle->changed.Remove(this, &GlobalPanel::OnPayerToggleClicked);
    _noAdsToggle->changed.Remove(this, &GlobalPanel::OnNoAdsToggleClicked);
}

void GlobalPanel::OnPayerToggleClicked(bool isOn) { _userData->payer = isOn; }
void GlobalPanel::OnNoAdsToggleClicked(bool isOn) { _adsData->NoAdsBuyed = isOn; }

} // namespace Quillmere
