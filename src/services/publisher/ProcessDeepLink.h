#pragma once

#include "core/Quillmere.h"
#include "engine/objects/Object.h"

#include <string>

namespace Quillmere {

// Remembers the address that the game was opened with.
class ProcessDeepLink : public Component {
public:
    std::string deeplinkURL;

    static Ref<ProcessDeepLink> Instance() { return Part<Known>().instance; }
    static void Describe(TypeBuilder& type) { type.Base<Component>(); }
    void Initialize(); // a second one changes nothing
    void onDeepLinkActivated(std::string url);

private:
    struct Known {
        Ref<ProcessDeepLink> instance;
    };
};

} // namespace Quillmere
