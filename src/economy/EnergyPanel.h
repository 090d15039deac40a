#pragma once

#include "core/Quillmere.h"
#include "engine/ui/Button.h"

namespace Quillmere {

// The energy in the top bar.
class EnergyPanel : public Component {
public:
    Event<> PanelClicked;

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
