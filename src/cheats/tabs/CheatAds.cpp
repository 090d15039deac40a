/*
 * Connects the buttons and the banner toggle of the page to the ads manager, which is looked up at
 * the press and not in Init.
 */
#include "cheats/tabs/CheatAds.h"

#include "cheats/SetTask.h"
#include "services/ads/ZampAdsManager.h"

namespace Quillmere {

void CheatAds::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), CheatAds, adsPanel, _showRewardButton, _showInterstitialButton,
           _showOfferWallButton, _bannerSwitcher);
}

void CheatAds::Init() {
    SetTask(_showRewardButton, {this, [] { ZampAdsManager::Instance()->TestShowReward(); }});
    SetTask(_showInterstitialButton, {this, [] { ZampAdsManager::Instance()->TestShowInterstitial(); }});
    SetTask(_showOfferWallButton, {this, [] { ZampAdsManager::Instance()->ShowOfferWall(); }});
    // SetTask takes buttons only, so the toggle is cleared by hand; a second Init would otherwise
    // add a second listener.
    _bannerSwitcher->changed.RemoveAll();
    _bannerSwitcher->changed.Add(this, [](bool isOn) { ZampAdsManager::Instance()->BannerSwitcher(isOn); });
}

} // namespace Quillmere
