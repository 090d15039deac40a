#pragma once

#include "events/ButterflyPanel.h"

namespace Quillmere {

// Where the board shows its modifiers.
class ModifierViewer : public Component {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<Component>(), ModifierViewer, _butterflyPanel);
    }
    Ref<ButterflyPanel> GetButterflyView() const { return _butterflyPanel; }

private:
    Ref<ButterflyPanel> _butterflyPanel;
};

} // namespace Quillmere
