#pragma once

#include "economy/hints/CurrencyHintScreen.h"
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
    std::initializer_list<std::string_view> InPlayScreens() const override;

private:
    Ref<Button> _continueButton; // in place of the others
    Ref<Object> _taskObject, _renovationObject;
    Ref<Text> _leftText;
};

} // namespace Quillmere
