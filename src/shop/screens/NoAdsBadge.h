#pragma once

#include "core/Quillmere.h"
#include "engine/ui/Text.h"

namespace Quillmere {

// Tells that a purchase keeps ads away for some days; nothing to tell without such days, or once
// they were bought off.
class NoAdsBadge : public Component {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<Component>(), NoAdsBadge, _noAdsDaysLabel, _daysTemplate);
    }
    void Refresh();

private:
    Ref<Text> _noAdsDaysLabel;
    std::string _daysTemplate = "{0} days";
};

} // namespace Quillmere
