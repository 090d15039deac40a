/*
 * Takes a screen through showing and hiding and reports both to analytics. Show activates the host
 * at once but leaves OnShow and the event to the next frame. Hide marks the screen as leaving and
 * hands over to AnimateHide, which here goes straight to Exit, while a screen with its own
 * animation comes back through EndAnimationHide. The _presence field ties these steps together,
 * and the two stored actions wait for the end of showing and of hiding.
 */
#include "ui/GUIScreen.h"

#include "core/StringParser.h"
#include "core/services/GlobalServiceBase.h"
#include "engine/data/Fields.h"
#include "engine/data/Log.h"
#include "engine/render/Renderer.h"
#include "services/analytics/AnalyticsService.h"
#include "ui/GUIController.h"
#include "ui/PopupController.h"
#include "ui/TopBar.h"

#include <algorithm>

namespace Quillmere {

void GUIScreen::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), GUIScreen, topBar, diamondEnable, energyEnable, starsEnable, ticketsEnable,
           moneyEnable, settingsButtonEnable, settingsDropDownEnable, guiLayer, offsetZ, _isIgnoreForHistory)
        .Method("EndAnimateShow", &GUIScreen::EndAnimateShow)
        .Method("EndAnimationHide", &GUIScreen::EndAnimationHide);
}

bool GUIScreen::IsOneOf(std::initializer_list<std::string_view> classNames) const {
    for (const TypeInfo* type = &TypeRegistry::Instance().Of(*this); type; type = type->base)
        if (std::ranges::find(classNames, type->name) != classNames.end()) return true;
    return false;
}

bool GUIScreen::CanUseButton() const { return _canUseButton && IsInFront(); }

// While a screen is leaving IsShowed still says yes, but this already says no, so its buttons stop
// at the start of the hiding.
bool GUIScreen::IsInFront() const {
    return _presence == Presence::Shown && !GUIController::Instance()->IsBelowCurrent(*this);
}

void GUIScreen::InitializeScreen() {
    _analyticsService = Service<AnalyticsService>();
    ScreenName = StringParser::ScreenNameFormation(Host().Name());
    // The service and the name are taken anew on each call; only OnScreenCreated is held to one
    // run.
    if (std::exchange(_initialized, true)) return;
    OnScreenCreated();
}

void GUIScreen::Show(Action completeShowAction) {
    Opened.Raise();
    // Replaces an action still waiting from an earlier Show, which then never runs.
    _additionalEndShowAnimationAction = std::move(completeShowAction);
    ApplyEffect(true);
    OnShowNextFrame();
}

Routine GUIScreen::OnShowNextFrame() {
    co_await NextFrame();
    if (InHidingProcess()) co_return; // it leaves again already
    ++ShownCount;
    OnShow();
    SendEvent(Events::ScreenShowed);
}

void GUIScreen::SendEvent(Events event) {
    // Until InitializeScreen has fetched the service, events are dropped silently.
    if (_analyticsService)
        _analyticsService->CreateEvent(event).AddParameter(Parameters::Name, ScreenName).SendEvent();
}

void GUIScreen::SendButtonPressed(const std::string& buttonName) const {
    _analyticsService->CreateEvent(Events::ButtonPressed)
        .AddParameter(Parameters::ButtonName, buttonName)
        .AddParameter(Parameters::ScreenName, ScreenName)
        .SendEvent();
}

void GUIScreen::ApplyEffect(bool isAppear) {
    Host().SetActive(isAppear);
    _presence = isAppear ? Presence::Shown : Presence::Hidden;
}

void GUIScreen::Hide(Action exitAction) {
    Log::Info("HideScreen, {}", Host().Name());
    // On a screen that is already hidden the call ends here and exitAction does not run.
    if (!IsShowed()) return;
    _additionalEndHideAnimationAction = std::move(exitAction);
    // Must come before AnimateHide: the default one runs Exit at once, which sets Hidden, and the
    // other order would leave the screen Leaving for good.
    _presence = Presence::Leaving;
    AnimateHide();
}

void GUIScreen::AnimateHide() {
    Renderer::Dissolve(0.25f);
    Exit();
}

void GUIScreen::AddAfterHide(Action action) {
    // The earlier action is moved into the new one, so the two run in the order in which they were
    // asked for.
    _additionalEndHideAnimationAction =
        Action(this, [first = std::move(_additionalEndHideAnimationAction), then = std::move(action)] {
            first();
            then();
        });
}

void GUIScreen::Exit() {
    ApplyEffect(false);
    ++HiddenCount;
    OnHide();
    SendEvent(Events::ScreenClosed);
    Closed.Raise();
    // The member is emptied before the call, so the action runs once and may itself store a new
    // one for the next hiding.
    std::exchange(_additionalEndHideAnimationAction, {})();
}

void GUIScreen::EndAnimationHide() {
    // A popup is handed to the PopupController; Exit is not called from here for it.
    if (auto* popup = dynamic_cast<GUIPopup*>(this))
        PopupController::Instance()->HidePopup(popup);
    else
        Exit();
    StateAnimation = StateAnimationEnum::Hided;
    Log::Info("Set StateAnimation Hided");
}

void GUIScreen::EndAnimateShow() {
    // The action runs before StateAnimation changes, so it still reads the old state.
    std::exchange(_additionalEndShowAnimationAction, {})();
    Log::Info("Set StateAnimation Showed");
    StateAnimation = StateAnimationEnum::Showed;
}

Task<> GUIScreen::OnOpenedAsync(float awaitTime) {
    co_await Seconds(awaitTime);
    OpenedAsync.Raise();
}

// Leaving counts as showed, so the wait lasts to the end of the hiding; for a hidden screen it is
// over at once.
Task<> GUIScreen::OnHiddenAsync() {
    while (IsShowed()) co_await NextFrame();
}

void GUIScreen::InitTopBar() {
    if (topBar)
        topBar->Init(this, {.diamond = diamondEnable,
                            .energy = energyEnable,
                            .stars = starsEnable,
                            .tickets = ticketsEnable,
                            .money = moneyEnable,
                            .settings = settingsButtonEnable,
                            .settingsDropDown = settingsDropDownEnable});
}

} // namespace Quillmere
