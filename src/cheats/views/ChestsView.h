#pragma once

#include "cheats/views/ScreenCheatsView.h"
#include "engine/ui/Button.h"
#include "engine/ui/Text.h"

namespace Quillmere {

// Over the screen of the chests: adds some of each size, or takes all away.
class ChestsView : public ScreenCheatsView {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<ScreenCheatsView>(), ChestsView, _addCount, _addChestsButton, _wipeChestsButton,
               _addedCountLabel);
    }
    void Show() override;

protected:
    void Subscribe() override;
    void Unsubscribe() override;
    bool IsDue() const override;

private:
    void OnAddCheastsButtonClicked();
    void OnWipeChestsButtonClicked();

    int _addCount = 1;
    Ref<Button> _addChestsButton, _wipeChestsButton;
    Ref<Text> _addedCountLabel;
};

} // namespace Quillmere
