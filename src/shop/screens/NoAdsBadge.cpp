/*
 * Shows for how many days a purchase blocks ads, and hides itself when that number is not positive
 * or NoAdsBuyed is set.
 */
#include "shop/screens/NoAdsBadge.h"

#include "core/data/Data.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "engine/platform/Localization.h"
#include "services/ads/AdsMultiRewardConfig.h"

namespace Quillmere {

void NoAdsBadge::Refresh() {
    int days =
        RepositoryBase::ConfigRepository().AdsReward->_interstitialSettings->_payerTemporaryBlockingDays;
    Host().SetActive(days > 0 && !DataController::Instance()->GetAdsData()->NoAdsBuyed);
    // The number replaces the {0} of the template, so 3 gives "3 days" with the default text.
    _noAdsDaysLabel->text = FillIn(_daysTemplate, {std::to_string(days)});
}

} // namespace Quillmere
