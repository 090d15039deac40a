/*
 * Gives each social button the address it opens, once, when the component starts. An address that
 * cannot be formed comes back empty, and its button then gets no action. The share links carry the
 * store page from RateUsService.
 */
#include "services/publisher/ZampSocialButtons.h"

#include "core/services/GlobalServiceBase.h"
#include "engine/data/Fields.h"
#include "engine/platform/Device.h"
#include "engine/platform/Web.h"
#include "services/publisher/RateUsService.h"

#include <algorithm>

namespace Quillmere {

void ZampSocialButtons::PrivacyPage::Describe(TypeBuilder& type) {
    FIELDS(type, PrivacyPage, bundlePrefix, address);
}

void ZampSocialButtons::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), ZampSocialButtons, title, description, facebookSharePage, vkSharePage,
           privacyPages, facebookButton, vkButton, privacyButton);
}

static void SetUpButton(const Ref<Button>& button, const std::string& url) {
    // A layout may leave a button out, and an empty address has nothing to open.
    if (!button || url.empty()) return;
    button->clicked.Add(button.Find(), [url] { Device::OpenAddress(url); });
}

void ZampSocialButtons::OnStart() {
    // Must come before GetPrivacyURL, which looks the page up by the bundle.
    bundle = Device::BundleId();
    SetUpButton(privacyButton, GetPrivacyURL());
    SetUpButton(facebookButton, GetFacebookURL());
    SetUpButton(vkButton, GetVkURL());
}

std::string ZampSocialButtons::GetPrivacyURL() const {
    constexpr std::size_t length = 10;
    auto page = std::ranges::find(privacyPages, bundle.substr(0, length), &PrivacyPage::bundlePrefix);
    // Only the first ten characters count: com.abc.game is looked up as com.abc.ga, so a listed
    // prefix must be exactly that long to match. A shorter bundle gets no page, even if it equals
    // a prefix.
    return bundle.size() < length || page == privacyPages.end() ? "" : page->address;
}

std::string ZampSocialButtons::GetFacebookURL() const {
    if (facebookSharePage.empty()) return "";
    return facebookSharePage + "?u=" + Web::Escape(Service<RateUsService>()->StoreUrl());
}

std::string ZampSocialButtons::GetVkURL() const {
    if (vkSharePage.empty()) return "";
    // The store address is escaped since it is itself a value inside this one.
    std::string url = vkSharePage + "?url=" + Web::Escape(Service<RateUsService>()->StoreUrl());
    if (!title.empty()) url += "&title=" + Web::Escape(title);
    if (!description.empty()) url += "&description=" + Web::Escape(description);
    return url;
}

} // namespace Quillmere
