/*
 * Offers a booster for a video once enough mistakes were made in the level. Opening the game
 * screen or making a mistake leads to HandleView, which compares CanShow with the present state
 * and trades places with the diamonds' offer. After the video the booster is earned and used, and
 * the same check decides whether the offer stays. Subscribe has to run first, because CanShow
 * reads the board it stores.
 */
#include "shop/screens/GameBoosterOneButtonOffer.h"

#include "core/GameManager.h"
#include "core/configs/SharedConfigs.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/CoreRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/services/GlobalServiceBase.h"
#include "economy/QMEnumConvertor.h"
#include "level/BoosterService.h"
#include "level/GameController.h"
#include "level/GameControllerConnectWord.h"
#include "level/SessionGameBoardInfo.h"
#include "level/screens/BoostersContainer.h"
#include "level/screens/GameScreen.h"
#include "shop/OffersConfig.h"
#include "shop/screens/GameDimondOneButtonOffer.h"
#include "ui/GUIController.h"

namespace Quillmere {

void GameBoosterOneButtonOffer::Describe(TypeBuilder& type) {
    FIELDS(type.Base<OneButtonOffer>(), GameBoosterOneButtonOffer, _rewardIcon, _dimondOneButtonOffer);
}

void GameBoosterOneButtonOffer::Subscribe() {
    _sessionGameBoardInfo = RepositoryBase::CoreRepository().WordConnectGameBoard.get();
    auto look = [this] { HandleView(); };
    GUIController::Instance()->FoundScreen<GameScreen>()->Opened.Add(this, look);
    _sessionGameBoardInfo->Mistake.Add(this, look);
}

bool GameBoosterOneButtonOffer::CanShow() const {
    const auto& mistakes =
        RepositoryBase::ConfigRepository()
            .Offers->_oneButtonOfferSettingsContainer->_gameBoosterOfferSettings->_mistakesCondition;
    return mistakes.IsMistakesCountAchieved(_sessionGameBoardInfo->GetMistakesCountByKey(Key())) &&
           OneButtonOffer::CanShow();
}

void GameBoosterOneButtonOffer::SetupView() {
    _rewardIcon->sprite =
        RepositoryBase::ConfigRepository().Sprites()->GetSprite(Settings()._iconRewardSpriteKey);
    _rewardTextField->text = "";
}

// It takes the place of the diamonds, which come back after it.
Task<> GameBoosterOneButtonOffer::HandleViewAsync() {
    bool isShown = CanShow();
    // When the state already fits, nothing is set up or animated again, so further mistakes leave
    // a visible offer alone.
    if (isShown == Enabled()) co_return;
    if (isShown) {
        // Waiting here lets the diamonds leave before the booster appears in their place.
        co_await _dimondOneButtonOffer->ChangeEnable(false);
        SetupView();
        ChangeEnable(true);
    } else {
        co_await ChangeEnable(false);
        _dimondOneButtonOffer->HandleView();
    }
}

void GameBoosterOneButtonOffer::OnRewardVideoCompeted() {
    _oneButtonOfferInfo->SetShowTime();
    _oneButtonOfferInfo->IncreaseShowCount();
    // The mistakes are cleared before HandleView below asks CanShow again; otherwise the ones
    // already rewarded would count a second time.
    _sessionGameBoardInfo->ClearMistakesByKey(Key());
    auto booster = QMEnumConvertor::RewardTypeToBoosterType(Settings()._rewardType);
    // A reward type with no matching booster earns nothing here, though the showing is still
    // counted.
    if (booster != BoosterType::None) {
        Service<BoosterService>()->EarnBooster(booster, 1, EarnedSource::OneButtonOffer, Key());
        // Now, or whenever the player likes when it cannot be now.
        GameManager::Instance()->GameControllerWordConnect()->BoosterUse(booster);
    }
    HandleView();
}

} // namespace Quillmere
