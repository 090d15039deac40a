/*
 * Checks the offer again when the main screen opens, leaving the rest to its base.
 */
#include "shop/screens/HubOneButtonOffer.h"

#include "ui/GUIController.h"
#include "ui/screens/MainScreen.h"

namespace Quillmere {

void HubOneButtonOffer::Subscribe() {
    GUIController::Instance()->FoundScreen<MainScreen>()->Opened.Add(this, [this] { HandleView(); });
}

} // namespace Quillmere
