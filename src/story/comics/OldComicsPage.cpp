/*
 * Shows a comic page whose optional second panel comes after a pause or at a tap. Init must come
 * before Activate, since it stores the callbacks that are used later.
 */
#include "story/comics/OldComicsPage.h"

#include "engine/animation/Tween.h"
#include "engine/async/Scheduler.h"

namespace Quillmere {

void OldComicsPage::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), OldComicsPage, skipPageButton, dialogKey, timePageActive, aditionalPage,
           aditionalDialogKey, timeOutShowAditionalPage, endYPos, speedShow);
}

void OldComicsPage::Init(Action skipPageAction, const Callback<std::string>& setDialogAction) {
    _skipPageAction = std::move(skipPageAction);
    setDialogAction(dialogKey);
    if (skipPageButton) {
        // Keeps a repeated Init from leaving two handlers, which would make one tap skip twice.
        skipPageButton->clicked.RemoveAll();
        skipPageButton->clicked.Add(this, &OldComicsPage::SkipPage);
    }
    if (aditionalPage) _setDialogAction = setDialogAction;
}

void OldComicsPage::Activate() {
    Host().SetActive(true);
    if (aditionalPage) RestartAdditionalPage(timeOutShowAditionalPage);
}

void OldComicsPage::SkipPage() {
    // With a second panel, the first tap brings it at once and the next one leaves the page.
    if (!aditionalPage || aditionalPage->IsSwitchedOn())
        _skipPageAction();
    else
        RestartAdditionalPage(0);
}

void OldComicsPage::RestartAdditionalPage(float pause) {
    // Stops the waiting routine, or the panel would slide in a second time when its pause ends.
    _additional.Stop();
    _additional = ShowAdditionalPage(pause);
}

Routine OldComicsPage::ShowAdditionalPage(float pause) {
    co_await Seconds(pause);
    aditionalPage->SetActive(true);
    Vector2 end{aditionalPage->LocalPosition().x, endYPos};
    co_await Tween::MoveLocal(aditionalPage, end, speedShow);
    _setDialogAction(aditionalDialogKey);
}

} // namespace Quillmere
