#pragma once

#include "engine/base/Event.h"
#include "engine/ui/PointerEvents.h"
#include "engine/ui/Text.h"

namespace Engine {

// A line that the player writes once it was tapped. Return, or a tap elsewhere, ends it.
class InputField : public Component, public IPointerClick {
public:
    Ref<Text> label; // aligned to the left, where the caret follows
    Ref<Object> caret;
    std::string text;
    int maxLength = 0; // in letters; 0 for any
    bool digitsOnly = false;
    Event<std::string> changed, ended;

    static void Describe(TypeBuilder& type);
    void SetText(const std::string& newText); // tells when it differs; writing the text does not
    void OnPointerClick(const PointerEvent& event) override;

protected:
    void OnEnable() override { Show(); }
    void OnFrame() override;
    void OnDisable() override { End(); }

private:
    std::string With(const std::string& typed) const;
    void End();
    void Show();

    bool _focused = false;
    double _focusTime = 0; // the caret blinks from then on
};

} // namespace Engine
