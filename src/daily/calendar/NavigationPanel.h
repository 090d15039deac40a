/*
 * Passes clicks on its two arrow buttons on as events of its own, and shows or hides either arrow
 * by switching the button's host object. The handlers are registered in OnCreate, so both
 * described button references have to be filled by then. Whether an arrow is enabled is read back
 * from its host, not kept here.
 */
#pragma once

#include "core/Quillmere.h"
#include "engine/ui/Button.h"

namespace Quillmere {

// The arrows that lead from month to month.
class NavigationPanel : public Component {
public:
    Event<> LeftButtonClicked, RightButtonClicked;

    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<Component>(), NavigationPanel, _leftButton, _rightButton);
    }
    void LeftButtonEnable(bool isShown) { _leftButton->Host().SetActive(isShown); }
    void RightButtonEnable(bool isShown) { _rightButton->Host().SetActive(isShown); }
    // True picks the left arrow, false the right one.
    void ShowInstantly(bool leftButton) { (leftButton ? _leftButton : _rightButton)->Host().SetActive(true); }
    void HideInstantly(bool leftButton) {
        (leftButton ? _leftButton : _rightButton)->Host().SetActive(false);
    }
    bool LeftButtonEnabled() const { return _leftButton->Host().IsSwitchedOn(); }
    bool RightButtonEnabled() const { return _rightButton->Host().IsSwitchedOn(); }

protected:
    void OnCreate() override {
        _leftButton->clicked.Add(this, [this] { LeftButtonClicked.Raise(); });
        _rightButton->clicked.Add(this, [this] { RightButtonClicked.Raise(); });
    }

private:
    Ref<Button> _leftButton, _rightButton;
};

} // namespace Quillmere
