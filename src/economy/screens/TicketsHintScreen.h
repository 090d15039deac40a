#pragma once

#include "economy/screens/CurrencyHintScreen.h"
#include "engine/ui/Text.h"

namespace Quillmere {

// Tickets are short: levels bring some, and this is what they are for.
class TicketsHintScreen : public CurrencyHintScreen {
public:
    static void Describe(TypeBuilder& type);

protected:
    void OnScreenCreated() override;
    void OnShow() override;
    InterstitialEntryPoint PlayEntryPoint() const override {
        return InterstitialEntryPoint::StarsHintPlayButton;
    }

private:
    Ref<Button> _continueButton; // in place of the others
    Ref<Object> _taskObject, _renovationObject;
    Ref<Text> _leftText;
};

} // namespace Quillmere
