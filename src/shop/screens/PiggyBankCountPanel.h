/*
 * Shows a number in a panel that is switched on and off as a whole; the number can be set while
 * the panel is hidden, before Appearance reveals it.
 */
#pragma once

#include "core/Quillmere.h"
#include "engine/ui/Text.h"

namespace Quillmere {

// How much is in the piggy bank.
class PiggyBankCountPanel : public Component {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<Component>(), PiggyBankCountPanel, _gemsCount);
    }
    void SetCount(int count) { _gemsCount->text = std::to_string(count); }
    void Appearance() { Host().SetActive(true); }
    void End() { Host().SetActive(false); }

private:
    Ref<Text> _gemsCount;
};

} // namespace Quillmere
