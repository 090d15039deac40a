#pragma once

#include "core/Quillmere.h"
#include "engine/ui/Button.h"

namespace Quillmere {

// The energy in the top bar.
class EnergyPanel : public Component {
public:
    Event<> PanelClicked;

    // Infinite energy as an amount: its hours, else its minutes, else its seconds.
    static std::string GetTimeStringForReward(float t, bool isNeedMilli, bool isNeedSecond);

    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<Component>(), EnergyPanel, _energyInfoButton);
    }

protected:
    void OnCreate() override {
        if (_energyInfoButton) _energyInfoButton->clicked.Add(this, [this] { PanelClicked.Raise(); });
    }

private:
    Ref<Button> _energyInfoButton;
};

} // namespace Quillmere
