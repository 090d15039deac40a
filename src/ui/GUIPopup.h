#pragma once

#include "ui/GUIScreen.h"

namespace Quillmere {

// Stored on a popup; the order of showing does not depend on it.
ENUM(PopupPriorityEnum, Highest, High, Medium, Low, Lowest)

// A screen that shows over the current one, through the popup stack.
class GUIPopup : public GUIScreen {
public:
    PopupPriorityEnum PopupPriority = PopupPriorityEnum::Medium;

    static void Describe(TypeBuilder& type) { type.Base<GUIScreen>(); }
    virtual void InitPopup(PopupPriorityEnum priority, Action openPopup, Action closePopup) {
        PopupPriority = priority;
        _openPopupAction = std::move(openPopup);
        _closePopupAction = std::move(closePopup);
    }

protected:
    void OnShow() override { _openPopupAction(); }
    void OnHide() override { _closePopupAction(); }

private:
    Action _openPopupAction, _closePopupAction;
};

} // namespace Quillmere
