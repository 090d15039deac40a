#pragma once

#include "core/Quillmere.h"
#include "engine/data/Fields.h"
#include "engine/ui/Button.h"

namespace Quillmere {

// The button of the game's own page, which is not open yet.
class ButtonFacebookPage : public Component {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<Component>(), ButtonFacebookPage, facebookPageID, facebookButton);
    }
    void OpenFacebook() {}

protected:
    void OnStart() override { facebookButton->clicked.Add(this, &ButtonFacebookPage::OpenFacebook); }

private:
    std::string facebookPageID;
    Ref<Button> facebookButton;
};

} // namespace Quillmere
