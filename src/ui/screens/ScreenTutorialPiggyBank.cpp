/*
 * Extends the opening of the tutorial window: it takes the focus from the current screen and, half
 * a second later, moves itself last among its siblings.
 */
#include "ui/screens/ScreenTutorialPiggyBank.h"

#include "engine/animation/Tween.h"
#include "ui/GUIController.h"
#include "ui/ScreenInterfaces.h"

namespace Quillmere {

void ScreenTutorialPiggyBank::OnShow() {
    TutorialInfoScreen::OnShow();
    Tween::Wait(this, 0.5f, [this] { Host().SetAsLastSibling(); });
    if (auto focus = GUIController::Instance()->CurrentScreen().As<IGUIScreenFocus>()) focus->OnLostFocus();
}

} // namespace Quillmere
