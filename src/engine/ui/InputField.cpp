/*
 * Edits one line of text from the letters typed in the current frame. A click that the canvas
 * groups allow gives the focus; while it lasts, each frame passes the typed letters through With
 * and hands the result to SetText, which raises an event only for a real difference. Return, a
 * press outside or disabling leads to End. Show alone writes to the label and the caret.
 */
#include "engine/ui/InputField.h"

#include "engine/async/Clock.h"
#include "engine/data/Fields.h"
#include "engine/data/Letters.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/Keys.h"
#include "engine/ui/Pointer.h"

#include <fmt/ranges.h>

#include <cmath>
#include <utility>

namespace Engine {

void InputField::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), InputField, label, caret, text, maxLength, digitsOnly);
}

void InputField::SetText(const std::string& newText) {
    if (newText == text) return;
    text = newText;
    Show();
    changed.Raise(text);
}

void InputField::OnPointerClick(const PointerEvent&) {
    if (!CanvasGroup::Allows(Host())) return;
    _focused = true;
    _focusTime = Clock::RealTime();
}

// Counts and erases by the letters that Letters::Split yields, not by bytes. From "12", typing 3
// and then two erases gives "1". The limit only refuses additions, so a longer text that was set
// elsewhere stays whole.
std::string InputField::With(const std::string& typed) const {
    std::vector<std::string> line = Letters::Split(text);
    for (const std::string& letter : Letters::Split(typed)) {
        if (letter[0] == Keys::Erase) {
            if (!line.empty()) line.pop_back();
        } else if ((!digitsOnly || (letter[0] >= '0' && letter[0] <= '9')) &&
                   (maxLength == 0 || static_cast<int>(line.size()) < maxLength))
            line.push_back(letter);
    }
    return fmt::format("{}", fmt::join(line, ""));
}

void InputField::OnFrame() {
    if (_focused) {
        // Comes before the check for the end, so that letters typed in the same frame as Return
        // are part of what ended reports.
        SetText(With(Keys::Typed()));
        if (Keys::Pressed("Return") || Pointer::PressedOutside(Host())) End();
    }
    // Runs without focus too, since text may be written directly and reaches the label here.
    Show();
}

void InputField::End() {
    // The flag falls before the event is raised, so one focus ends once, and disabling a field
    // without focus tells nothing.
    if (std::exchange(_focused, false)) ended.Raise(text);
}

void InputField::Show() {
    if (label) label->text = text;
    if (!caret) return;
    // Lit for the first half of each second since the click: at 1.3 s the rest is 0.3 and it
    // shows, at 1.7 s it is 0.7 and it hides.
    bool lit = std::fmod(Clock::RealTime() - _focusTime, 1.0) < 0.5;
    caret->SetActive(_focused && lit);
    if (label && _focused) {
        float end = text.empty() ? 0 : label->PreferredSize().x;
        caret->SetAnchoredPosition({end, caret->AnchoredPosition().y});
    }
}

} // namespace Engine
