/*
 * Keeps the list of screens, shows one in place of another and remembers the way back. A call to
 * show passes through ShowScreen, which first lets HidePreviousScreen clear the current screen,
 * and then through ShowScreenAfterHidePreviousScreen, which shows the new one, sorts the layers
 * and updates the history. Popups are handed to PopupController on the way and stay out of the
 * history. A root screen starts the history anew, and ExitToPreviousScreen walks back along it to
 * the last root. Loops that call into screens run over a copy of the list, because a screen may
 * change it.
 */
#include "ui/GUIController.h"

#include "core/SingletonBody.h"
#include "core/services/GlobalServiceBase.h"
#include "engine/data/Fields.h"
#include "engine/data/Files.h"
#include "engine/data/Log.h"
#include "engine/objects/Templates.h"
#include "services/analytics/AnalyticsService.h"
#include "shop/screens/ScreenPurchaseResult.h"
#include "ui/PopupController.h"
#include "ui/ScreenInterfaces.h"
#include "ui/VeilHandover.h"

#include <algorithm>

namespace Quillmere {

template class Singleton<GUIController>;

void GUIController::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), GUIController, screensRoot, startScreen, disableObjectAfterShowStartScreen,
           _startedScreen, screenPrefabs, _rootScreens);
}

void GUIController::Initialize(Action startScreenShowed) {
    Log::Info("GUI Controller Initialize");
    _rootScreenShowDateTime = DateTime::Now();
    for (const auto& screen : _startedScreen)
        if (screen && std::ranges::find(_screens, screen) == _screens.end()) _screens.push_back(screen);
    for (const auto& stored : screenPrefabs) _screens.push_back(Object::Copy(stored, ScreensRoot()));
    for (const auto& screen : std::vector(_screens)) {
        screen->Host().SetActive(false);
        screen->InitializeScreen();
    }
    if (startScreen) {
        if (std::ranges::find(_screens, startScreen) == _screens.end()) _screens.push_back(startScreen);
        // The handler has to be added before the screen is shown, or it could miss the opening.
        if (startScreenShowed) startScreen->Opened.Add(std::move(startScreenShowed));
        ShowScreen(startScreen, false, {}, false, false);
    }
    if (disableObjectAfterShowStartScreen) disableObjectAfterShowStartScreen->SetActive(false);
}

Ref<GUIScreen> GUIController::FindScreen(const std::type_info& type) const {
    for (const auto& screen : _screens)
        if (screen && typeid(*screen) == type) return screen;
    return {};
}

Ref<GUIScreen> GUIController::FoundScreen(const std::type_info& type) {
    auto found = FindScreen(type);
    return found ? found : CreateScreen("Screens/" + ReadableName(type));
}

Ref<GUIScreen> GUIController::CreateScreen(const std::string& path) {
    auto stored = Files::Find(path, {".json"}).empty() ? Ref<Object>() : Templates::Load(path);
    if (!stored) {
        Log::Error("Not found prefab for create object: {}", path);
        return {};
    }
    auto screen = stored->Get<GUIScreen>();
    return screen ? CreateScreen(screen) : screen;
}

Ref<GUIScreen> GUIController::CreateScreen(const Ref<GUIScreen>& prefab) {
    auto screen = Object::Copy(prefab, ScreensRoot());
    // The screen is in the list before it initializes itself, so a search by type made meanwhile
    // finds it and creates no second one.
    _screens.push_back(screen);
    screen->InitializeScreen();
    return screen;
}

void GUIController::ShowFound(Ref<GUIScreen> screen, const std::string& name, bool hideAll,
                              Action completeShowAction, bool ignoreHiddenUiInterface,
                              bool isHideCurrentScreen) {
    if (!screen) return Log::Error("Screen {} not found!", name);
    if (auto popup = screen.As<GUIPopup>()) {
        PopupController::Instance()->PushPopup(popup);
        return Log::Error("Error. Show screen GUIPopup");
    }
    ShowScreen(screen, hideAll, std::move(completeShowAction), ignoreHiddenUiInterface, isHideCurrentScreen);
}

void GUIController::ShowScreen(Ref<GUIScreen> screen, bool hideAll, Action completeShowAction,
                               bool ignoreHiddenUiInterface, bool isHideCurrentScreen) {
    Log::Info("ShowScreen: {}", screen->Host().Name());
    Action show(this, [=, this] { ShowScreenAfterHidePreviousScreen(screen, hideAll, completeShowAction); });
    if (isHideCurrentScreen)
        HidePreviousScreen(screen, show, ignoreHiddenUiInterface);
    else
        show();
}

// The screen must implement IScreenWithPlayGame. The game starts after the screen has opened,
// after its hidden controls are back, or at once if neither is needed.
void GUIController::PlayOn(const Ref<GUIScreen>& screen) {
    Action play(screen.Find(), [playable = screen.As<IScreenWithPlayGame>()] { playable->PlayGame(); });
    screen->SetCanUseButton(false);
    if (!screen->IsShowed()) return ShowScreen(screen, false, play);
    if (auto hidden = screen.As<IScreenWithHiddenUI>()) return hidden->ShowUI(true, play);
    play();
}

// A screen that can hide its controls stays showed and loses just those, so the action runs at
// once; other screens are hidden and run the action when they are gone. With
// ignoreHiddenUiInterface both kinds are hidden.
void GUIController::HidePreviousScreen(Ref<GUIScreen> screen, Action endHideAction,
                                       bool ignoreHiddenUiInterface) {
    if (_currentScreen && _currentScreen->IsShowed() && !_currentScreen->InHidingProcess() &&
        _currentScreen != screen) {
        auto hidden = _currentScreen.As<IScreenWithHiddenUI>();
        if (ignoreHiddenUiInterface || !hidden) {
            VeilHandover::Between(_currentScreen->Host(), screen->Host());
            return _currentScreen->Hide(std::move(endHideAction));
        }
        hidden->HideUI(true);
    }
    endHideAction();
}

// A popup leaves what was paid for, which is still to be confirmed.
void GUIController::HideOthers(const GUIScreen& screen) {
    bool isPopup = dynamic_cast<const GUIPopup*>(&screen);
    for (const auto& one : std::vector(_screens))
        if (one && typeid(*one) != typeid(screen) && one->IsShowed() && one->Host().IsSwitchedOn() &&
            !(isPopup && one.As<ScreenPurchaseResult>()))
            one->Hide();
}

void GUIController::ShowScreenAfterHidePreviousScreen(Ref<GUIScreen> screen, bool hideAll,
                                                      Action completeShowAction) {
    if (auto popup = screen.As<GUIPopup>()) {
        // The popup branch ends before the history, so _currentScreen stays the screen beneath.
        PopupController::Instance()->PushPopup(popup);
        if (hideAll) HideOthers(*screen);
        return;
    }
    if (hideAll || IsScreenRoot(screen)) HideOthers(*screen);
    if (screen->InHidingProcess()) {
        // AddScreenToHistory makes this the current screen right away, so the test fails if
        // another screen was called for before the hiding ended.
        screen->AddAfterHide({this, [=, this] { // wanted again before it had gone
                                  if (_currentScreen == screen && !screen->IsShowed())
                                      screen->Show(completeShowAction);
                              }});
    } else if (screen->IsShowed()) {
        if (auto hidden = screen.As<IScreenWithHiddenUI>()) hidden->ShowUI(true, {});
        completeShowAction();
    } else {
        screen->Show(std::move(completeShowAction));
    }
    std::erase(_screens, screen); // above those of its layer
    _screens.push_back(screen);
    SortByLayer();
    AddScreenToHistory(screen);
}

void GUIController::HideAll() {
    for (const auto& one : std::vector(_screens))
        if (one && one->Host().IsSwitchedOn() && one->IsShowed()) one->Hide();
    SortByLayer();
}

bool GUIController::IsScreenRoot(const Ref<GUIScreen>& screen) const {
    // The entries are type names as ReadableName gives them, so renaming a root class needs the
    // same change in _rootScreens.
    return std::ranges::find(_rootScreens, ReadableName(typeid(*screen))) != _rootScreens.end();
}

void GUIController::AddScreenToHistory(const Ref<GUIScreen>& screen) {
    _currentScreen = screen;
    if (IsScreenRoot(screen)) return StartRoot(screen);
    if (screen->IsIgnoreForHistory()) return;
    // Showing a screen already on the path cuts off what came after it: A, B, C becomes A, B when
    // B is shown again.
    auto known = std::ranges::find(_history, screen);
    if (known == _history.end())
        _history.push_back(screen);
    else
        _history.erase(known + 1, _history.end());
}

void GUIController::StartRoot(const Ref<GUIScreen>& screen) {
    // Showing the same root again keeps its clock running. When root B follows root A after 90
    // seconds, the event carries A's name and 90.
    if (_currentCoreScreen && _currentCoreScreen != screen) {
        DateTime now = DateTime::Now();
        Service<AnalyticsService>()
            ->CreateEvent(Events::TimeTrack)
            .AddParameter(Parameters::Name, _currentCoreScreen->ScreenName)
            .AddParameter(Parameters::Duration, SecondsBetween(_rootScreenShowDateTime, now))
            .SendEvent();
        _rootScreenShowDateTime = now;
    }
    _history.clear();
    _currentCoreScreen = screen;
}

// With the history A, B and fromScreen B this gives A; with nothing else on the path it falls back
// to the last root.
Ref<GUIScreen> GUIController::GetPreviousScreen(const Ref<GUIScreen>& fromScreen) const {
    for (auto one = _history.rbegin(); one != _history.rend(); ++one)
        if (*one && *one != fromScreen) return *one;
    return _currentCoreScreen;
}

void GUIController::ExitToPreviousScreen(Ref<GUIScreen> fromScreen, bool ignoreHiddenUiInterface) {
    if (!fromScreen) fromScreen = _currentScreen;
    if (IsScreenRoot(fromScreen)) return Log::Info("fromScreen is root - {}", fromScreen->ScreenName);
    // The screen has to leave the history first, so that its last entry is the one to go back to.
    RemoveScreenFromHistory(fromScreen);
    Action back(this, [=, this] {
        if (fromScreen != _currentScreen && fromScreen->IsShowed() && !fromScreen->InHidingProcess())
            fromScreen->Hide();
        if (!_history.empty()) return ShowScreen(_history.back(), false, {}, ignoreHiddenUiInterface, true);
        if (_currentScreen != _currentCoreScreen)
            return ShowScreen(_currentCoreScreen, true, {}, ignoreHiddenUiInterface, true);
        // The root is already current here, so it is enough to close the screen and bring the
        // root's controls back.
        fromScreen->Hide();
        if (auto hidden = _currentScreen.As<IScreenWithHiddenUI>()) hidden->ShowUI(true, {});
    });
    if (!fromScreen.As<GUIPopup>()) return back();
    // The action is set before the hiding starts, since closing the last popup may already need
    // it.
    PopupController::Instance()->SetExitAllPopupsAction(std::move(back));
    PopupController::Instance()->HideCurrentPopup();
}

void GUIController::ShowCurrentRootScreen(Action completeShowAction) {
    _history.clear();
    if (_currentCoreScreen) ShowScreen(_currentCoreScreen, true, std::move(completeShowAction));
}

void GUIController::RemoveScreen(const Ref<GUIScreen>& screen) {
    if (!screen) return;
    std::erase(_screens, screen);
    RemoveScreenFromHistory(screen);
    screen->Host().Destroy();
}

bool GUIController::IsBelowCurrent(const GUIScreen& screen) const {
    return _currentScreen && screen.Host().Parent() == _currentScreen->Host().Parent() &&
           screen.Host().SiblingIndex() < _currentScreen->Host().SiblingIndex();
}

void GUIController::SortByLayer() {
    // Emptied references go first, since the sort reads DrawKey of each entry.
    std::erase(_screens, nullptr);
    std::vector<Ref<GUIScreen>> sorted = _screens;
    // The strict comparison keeps equal keys in order, so a screen just put at the end of the list
    // comes out above those of its layer: with keys 1, 2, 1 the last one passes the 2 and stops
    // behind the first 1.
    for (std::size_t i = 1; i < sorted.size(); ++i) // few, and nearly in order
        for (std::size_t k = i; k > 0 && sorted[k]->DrawKey() < sorted[k - 1]->DrawKey(); --k)
            std::swap(sorted[k], sorted[k - 1]);
    _screens = sorted;
    int top = 0; // what else lies among them, such as a veil that is kept, stays where it is
    for (const auto& screen : sorted) {
        // An index is not set below the highest one seen so far. Indices 0, 3, 1 give 0, 3, 3: the
        // third screen moves to 3 and pushes the second down to 2.
        top = std::max(top, screen->Host().SiblingIndex());
        screen->Host().SetSiblingIndex(top);
    }
}

} // namespace Quillmere
