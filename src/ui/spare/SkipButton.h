#pragma once

#include "core/Quillmere.h"
#include "engine/ui/Button.h"
#include "engine/ui/Text.h"

namespace Quillmere {

// Skips some minutes of a wait, once for each time it is switched on.
class SkipButton : public Component {
public:
    Event<> Clicked;

    static void Describe(TypeBuilder& type);
    void SetSkipTime(int minutes);

protected:
    void OnCreate() override { _button->clicked.Add(this, &SkipButton::OnClicked); }
    void OnEnable() override { _button->interactable = true; }

private:
    static constexpr const char *SKIP_KEY = "button.title.skip2", *MIN_KEY = "time.min.name.1";

    void OnClicked();

    Ref<Text> _skipTimeLabel;
    Ref<Button> _button;
};

} // namespace Quillmere
