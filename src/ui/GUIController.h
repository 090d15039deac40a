#pragma once

#include "core/Singleton.h"
#include "engine/data/DateTime.h"
#include "ui/GUIScreen.h"

#include <algorithm>

namespace Quillmere {

// Owns the screens of the scene: makes them when they are first asked for, shows and hides them by one
// protocol, and knows the way back. Screens are found by their exact class.
class GUIController : public Singleton<GUIController> {
public:
    static void Describe(TypeBuilder& type);

    void Initialize(Action startScreenShowed = {});

    template <class T> Ref<T> FoundScreen() { return FoundScreen(typeid(T)).template As<T>(); }
    Ref<GUIScreen> FoundScreen(const std::type_info& type);

    // Of the template's class; made from it when there is none.
    Ref<GUIScreen> FoundScreen(const Ref<GUIScreen>& prefab) {
        auto found = FindScreen(typeid(*prefab));
        if (found) return found;
        found = CreateScreen(prefab);
        found->Host().SetActive(false);
        return found;
    }

    // hideAll: for what takes the whole screen. ignoreHiddenUiInterface: hide also those that would only hide
    // their controls. isHideCurrentScreen false: the current one stays beneath.
    template <class T>
    void ShowScreen(bool hideAll, Action completeShowAction = {}, bool ignoreHiddenUiInterface = false,
                    bool isHideCurrentScreen = true) {
        ShowFound(FoundScreen<T>(), ReadableName(typeid(T)), hideAll, std::move(completeShowAction),
                  ignoreHiddenUiInterface, isHideCurrentScreen);
    }
    void ShowScreen(Ref<GUIScreen> screen, bool hideAll, Action completeShowAction = {},
                    bool ignoreHiddenUiInterface = false, bool isHideCurrentScreen = true);
    void ExitToPreviousScreen(Ref<GUIScreen> fromScreen = {}, bool ignoreHiddenUiInterface = false);
    void ShowCurrentRootScreen(Action completeShowAction = {});
    // Starts a level from a screen that lay beneath, an IScreenWithPlayGame, once its controls are back.
    void PlayOn(const Ref<GUIScreen>& screen);
    void HidePreviousScreen(Ref<GUIScreen> screen, Action endHideAction, bool ignoreHiddenUiInterface);
    void HideAll();
    template <class T> void HideScreen() {
        if (auto screen = FoundScreen<T>()) screen->Hide();
        SortByLayer();
    }

    template <class T> bool IsScreenInHistory() const {
        return std::ranges::any_of(_history, [](auto& one) { return one && typeid(*one) == typeid(T); });
    }
    Ref<GUIScreen> GetPreviousScreen(const Ref<GUIScreen>& fromScreen) const;
    bool IsScreenRoot(const Ref<GUIScreen>& screen) const;
    void AddScreenToHistory(const Ref<GUIScreen>& screen);
    void RemoveScreenFromHistory(const Ref<GUIScreen>& screen) { std::erase(_history, screen); }
    void RemoveScreen(const Ref<GUIScreen>& screen);
    template <class T> void RemoveScreen() { RemoveScreen(FindScreen(typeid(T))); }
    void SortByLayer();

    Ref<GUIScreen> CurrentScreen() const { return _currentScreen; }
    bool IsBelowCurrent(const GUIScreen& screen) const; // perhaps still to be seen for a moment
    Ref<GUIScreen> CurrentCoreScreen() const { return _currentCoreScreen; }
    const std::vector<Ref<GUIScreen>>& Screens() const { return _screens; }

protected:
    void OnCreate() override { SetInstance(this); }

private:
    Ref<Object> ScreensRoot() const { return screensRoot ? screensRoot : Ref<Object>(&Host()); }
    Ref<GUIScreen> FindScreen(const std::type_info& type) const;
    Ref<GUIScreen> CreateScreen(const std::string& path);
    Ref<GUIScreen> CreateScreen(const Ref<GUIScreen>& prefab);
    void ShowFound(Ref<GUIScreen> screen, const std::string& name, bool hideAll, Action completeShowAction,
                   bool ignoreHiddenUiInterface, bool isHideCurrentScreen);
    void ShowScreenAfterHidePreviousScreen(Ref<GUIScreen> screen, bool hideAll, Action completeShowAction);
    void HideOthers(const GUIScreen& screen);
    void StartRoot(const Ref<GUIScreen>& screen);

    Ref<Object> screensRoot, disableObjectAfterShowStartScreen;
    Ref<GUIScreen> startScreen;
    std::vector<Ref<GUIScreen>> _startedScreen;
    std::vector<Ref<GUIScreen>> screenPrefabs; // templates
    std::vector<std::string> _rootScreens;     // classes

    std::vector<Ref<GUIScreen>> _screens, _history;
    Ref<GUIScreen> _currentScreen, _currentCoreScreen;
    DateTime _rootScreenShowDateTime;
};

} // namespace Quillmere
