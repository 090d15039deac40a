/*
 * Shows and hides a notice by switching its host on and off. The plain Activate keeps whatever
 * text is there, while the one with a flag sets it first.
 */
#pragma once

#include "core/Quillmere.h"
#include "engine/ui/Text.h"

namespace Quillmere {

// Says why no video can be shown now.
class NoInternetPanel : public Component {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<Component>(), NoInternetPanel, _descriptionText)
            .Method("End", &NoInternetPanel::End);
    }
    void Activate() { Host().SetActive(true); }
    void Activate(bool isShowInternetDescription);
    void Deactivate() { Host().SetActive(false); }
    // Registered by name in Describe, so the string there must stay in step with callers by name.
    void End() { Deactivate(); }

private:
    static constexpr const char *NO_INTERNET_KEY = "internet.connect",
                                *NO_ADS_KEY = "energy.dialog.no_internet";

    Ref<Text> _descriptionText;
};

} // namespace Quillmere
