#pragma once

#include "core/Singleton.h"
#include "engine/data/Log.h"
#include "ui/GUIController.h"
#include "ui/GUIPopup.h"

namespace Quillmere {

// Popups over the current screen. A pushed one shows at once; queued ones wait, the last in first out.
class PopupController : public Singleton<PopupController> {
public:
    static void Describe(TypeBuilder& type) { type.Base<Component>(); }

    Ref<GUIPopup> CurrentPopup() const { return _currentPopup; }
    int PopupStackCount() const { return static_cast<int>(_popupStack.size()); }

    // The one of that class; made when it is first asked for.
    template <class T> Ref<T> FoundPopup() { return GUIController::Instance()->FoundScreen<T>(); }
    Ref<GUIPopup> FoundPopup(const Ref<GUIPopup>& prefab) {
        return GUIController::Instance()->FoundScreen(prefab).As<GUIPopup>();
    }
    template <class T> void RemoveScreen() { GUIController::Instance()->RemoveScreen<T>(); }

    void PushPopup(Ref<GUIPopup> popup, PopupPriorityEnum priority = PopupPriorityEnum::Medium,
                   Action openPopup = {}, Action closePopup = {});
    template <class T>
    void PushPopup(PopupPriorityEnum priority = PopupPriorityEnum::Medium, Action openPopup = {},
                   Action closePopup = {}) {
        if (auto popup = FoundPopup<T>())
            PushPopup(popup, priority, std::move(openPopup), std::move(closePopup));
        else
            Log::Warning("Popup {} not found!", ReadableName(typeid(T)));
    }
    template <class T> void AddPopupToStack() {
        Ref<GUIPopup> popup = FoundPopup<T>();
        if (popup && std::ranges::find(_popupStack, popup) == _popupStack.end()) _popupStack.push_back(popup);
    }

    void HidePopup(Ref<GUIPopup> popup);
    void HideCurrentPopup();
    void ExitPopup();
    void SetExitAllPopupsAction(Action action) { _exitAllPopupsAction = std::move(action); }

private:
    void ShowPopup();

    std::vector<Ref<GUIPopup>> _popupStack;
    Ref<GUIPopup> _currentPopup;
    Action _exitAllPopupsAction; // once the last popup is gone
};

} // namespace Quillmere
