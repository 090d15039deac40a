#pragma once

namespace Quillmere {

// The keys under which operators enter remote values, for whoever asks for one by hand.
struct FirebaseConsts {
    static constexpr const char *IAP_SETTINGS = "iap_settings", *OFFERS_SETTINGS = "offers_settings",
                                *BANNER_SETTINGS = "banner_settings",
                                *PIGGYBANK_SETTINGS = "piggybank_settings",
                                *REWARD_VIDEO_SETTINGS = "reward_video_settings",
                                *INTERSTITIAL_SETTINGS = "interstitial_settings";
    static constexpr const char* PACKAGE_NAME_TEMPLATE = "v{0}_default"; // with the game's version
};

} // namespace Quillmere
