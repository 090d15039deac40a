#pragma once

#include "core/Quillmere.h"
#include "engine/ui/Button.h"

namespace Quillmere {

// Buttons to the publisher's privacy page and to share the game's store page.
class ZampSocialButtons : public Component {
public:
    // Bundles of the publisher begin with their product's prefix.
    struct PrivacyPage {
        std::string bundlePrefix, address;
        static void Describe(TypeBuilder& type);
    };
    static void Describe(TypeBuilder& type);
    std::string GetPrivacyURL() const; // empty for a bundle of no known product
    std::string GetFacebookURL() const;
    std::string GetVkURL() const;

protected:
    void OnStart() override;

private:
    std::string title, description, facebookSharePage, vkSharePage, bundle;
    std::vector<PrivacyPage> privacyPages;
    Ref<Button> facebookButton, vkButton, privacyButton;
};

} // namespace Quillmere
