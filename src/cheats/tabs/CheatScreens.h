#pragma once

#include "core/Quillmere.h"
#include "engine/ui/Button.h"

namespace Quillmere {

// The cheat tool's page that opens screens.
class CheatScreens : public Component {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<Component>(), CheatScreens, _screensPanel, _openChestButton);
    }
    void Init();
    Ref<Object> GetPanel() const { return _screensPanel; }

private:
    Ref<Object> _screensPanel;
    Ref<Button> _openChestButton;
};

} // namespace Quillmere
