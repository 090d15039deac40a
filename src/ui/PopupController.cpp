/*
 * Shows popups one at a time over the screens of GUIController. A push first has the previous
 * screen hidden, and the callback then puts the popup on the stack, from which ShowPopup takes the
 * top. Closing brings the next waiting one, and with none left the exit action or else the root
 * screen.
 */
#include "ui/PopupController.h"

#include "core/SingletonBody.h"

namespace Quillmere {

template class Singleton<PopupController>;

void PopupController::PushPopup(Ref<GUIPopup> popup, PopupPriorityEnum priority, Action openPopup,
                                Action closePopup) {
    GUIController::Instance()->HidePreviousScreen(
        popup,
        Action(this,
               [=, this] {
                   // The current popup, when it is showed already, is not set up or stacked a
                   // second time.
                   if (popup != _currentPopup || !popup->IsShowed()) {
                       popup->InitPopup(priority, openPopup, closePopup);
                       _popupStack.push_back(popup);
                   }
                   ShowPopup();
               }),
        false);
}

void PopupController::ShowPopup() {
    if (_popupStack.empty()) return;
    _currentPopup = _popupStack.back();
    // Once current it leaves the stack, which so holds just those that wait.
    _popupStack.pop_back();
    _currentPopup->Show();
    _currentPopup->Host().SetAsLastSibling();
}

// A popup whose hide animation has just ended must not begin it again; and when it was closed through
// HideCurrentPopup, what follows it has come already.
void PopupController::HidePopup(Ref<GUIPopup> popup) {
    if (!popup || !popup->IsShowed()) return;
    bool isCurrent = popup == _currentPopup, isAnimated = popup->InHidingProcess();
    if (isCurrent) _currentPopup = {};
    if (isAnimated)
        popup->Exit();
    else
        popup->Hide();
    if (isCurrent || !isAnimated) ExitPopup();
}

void PopupController::HideCurrentPopup() {
    if (auto popup = std::exchange(_currentPopup, {})) popup->Hide();
    ExitPopup();
}

void PopupController::ExitPopup() {
    if (!_popupStack.empty()) {
        auto next = _popupStack.back();
        _popupStack.pop_back();
        // It goes through a full push, with the default priority and no actions.
        return PushPopup(next);
    }
    // Taken out before it runs, so it runs once, and an action that it sets itself is kept.
    if (_exitAllPopupsAction) return std::exchange(_exitAllPopupsAction, {})();
    GUIController::Instance()->ShowCurrentRootScreen();
}

} // namespace Quillmere
