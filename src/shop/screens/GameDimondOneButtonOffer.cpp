/*
 * Offers diamonds for a video in the place it shares with the booster's offer. Opening the game
 * screen starts the check; the booster's offer also calls HandleView here once it has gone.
 */
#include "shop/screens/GameDimondOneButtonOffer.h"

#include "core/configs/SharedConfigs.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "level/screens/GameScreen.h"
#include "shop/screens/GameBoosterOneButtonOffer.h"
#include "ui/GUIController.h"

#include <fmt/format.h>

namespace Quillmere {

void GameDimondOneButtonOffer::Describe(TypeBuilder& type) {
    FIELDS(type.Base<OneButtonOffer>(), GameDimondOneButtonOffer, _rewardIcon, _badgeLabel,
           _boosterOneButtonOffer);
}

void GameDimondOneButtonOffer::Subscribe() {
    GUIController::Instance()->FoundScreen<GameScreen>()->Opened.Add(this, [this] { HandleView(); });
}

bool GameDimondOneButtonOffer::CanShow() const {
    // This asks whether the booster could show, not whether it is visible, so the diamonds give
    // way even before the booster is set up. The booster's CanShow does not ask back, so there is
    // no endless recursion.
    return !_boosterOneButtonOffer->CanShow() && OneButtonOffer::CanShow();
}

void GameDimondOneButtonOffer::SetupView() {
    const auto& settings = Settings();
    // With a cap of 5 and 2 showings counted, the badge reads 3.
    _badgeLabel->text = std::to_string(settings._dailyCapCondition._cap - _oneButtonOfferInfo->ShowCount());
    _rewardIcon->sprite =
        RepositoryBase::ConfigRepository().Sprites()->GetSprite(settings._iconRewardSpriteKey);
    _rewardTextField->text = fmt::format("+{}", settings._count);
}

} // namespace Quillmere
