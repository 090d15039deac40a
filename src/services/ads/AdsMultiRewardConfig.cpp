/*
 * Lists the fields of the banner settings and of the record that joins the settings of all three
 * kinds of ads.
 */
#include "services/ads/AdsMultiRewardConfig.h"

#include "engine/data/Fields.h"

namespace Quillmere {

void BannerSettings::Describe(TypeBuilder& type) {
    FIELDS(type, BannerSettings, _used, _activateConditions, _userCardProperty);
}
void AdsMultiRewardConfig::Describe(TypeBuilder& type) {
    FIELDS(type, AdsMultiRewardConfig, _rewardVideoSettings, _interstitialSettings, _bannerSettings);
}

} // namespace Quillmere
