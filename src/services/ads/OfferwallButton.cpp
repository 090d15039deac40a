/*
 * Shows or hides an offerwall entry and opens the wall on a tap. OnStart sets the first view and
 * the click handler, and CheckView needs both the placement's setting and loaded content.
 */
#include "services/ads/OfferwallButton.h"

#include "core/GameManager.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "services/ads/ZampAdsManager.h"
#include "story/TaskController.h"
#include "ui/GUIController.h"
#include "ui/screens/MainScreen.h"

namespace Quillmere {

void OfferwallButton::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), OfferwallButton, _placementType, _offerwallContainer, _offerwallButton);
}

void OfferwallButton::OnStart() {
    // The hub checks again whenever the main screen opens, as content may have come or gone since.
    if (_placementType == OfferwallPlacementType::Hub)
        GUIController::Instance()->FoundScreen<MainScreen>()->Opened.Add(this, &OfferwallButton::CheckView);
    CheckView();
    _offerwallButton->clicked.Add(this, &OfferwallButton::OnOfferwallClicked);
}

void OfferwallButton::CheckView() {
    if (_offerwallContainer)
        _offerwallContainer->SetActive(
            RepositoryBase::ConfigRepository().OfferwallSetting->UseOfferwall(_placementType) &&
            ZampAdsManager::Instance()->HasOfferWallContent());
}

void OfferwallButton::OnOfferwallClicked() {
    auto screen = GUIController::Instance()->CurrentScreen();
    // A tap is dropped while a game or task is starting, or without a current screen that accepts
    // buttons.
    if (!GameManager::Instance()->IsStartingGame && !TaskController::Instance()->IsStartingTask() && screen &&
        screen->CanUseButton())
        ZampAdsManager::Instance()->ShowOfferWall();
}

} // namespace Quillmere
