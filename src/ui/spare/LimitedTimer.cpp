/*
 * Counts limitTime down once StartTimer has been called: OnFrame gathers frame time, and SetTime
 * stores the new value, then either ends the timer or shows what is left.
 */
#include "ui/spare/LimitedTimer.h"

#include "core/StringParser.h"
#include "engine/platform/Localization.h"

#include <fmt/format.h>

namespace Quillmere {

void LimitedTimer::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), LimitedTimer, textTimer, fastenedPanel, nextPanel, fullTime, stepTime,
           critTime);
}

void LimitedTimer::OnStart() {
    limitTime = fullTime;
    ShowTime();
}

void LimitedTimer::OnFrame() {
    if (!inProcess) return;
    time += Clock::Delta();
    if (time <= 1) return;
    time = 0;
    SetTime(limitTime - stepTime);
}

void LimitedTimer::SetTime(double seconds) {
    limitTime = seconds;
    // With stepTime 1 and critTime 0, a limitTime of 1 becomes 0 here and the panels change
    // without the text being written again.
    if (!TryEndTimer()) ShowTime();
}

bool LimitedTimer::TryEndTimer() {
    if (limitTime > critTime) return false;
    inProcess = false;
    fastenedPanel->SetActive(false);
    nextPanel->SetActive(true);
    return true;
}

void LimitedTimer::ShowTime() {
    TimeParts left(limitTime);
    std::string text = Localization::Language() == "Russian" ? "Время ограничено: " : "Limited time: ";
    // Days are counted into the hours, so the default 86,400 seconds read as 24h 0m 0s.
    if (limitTime > 0) text += fmt::format("{}h {}m ", left.days * 24 + left.hours, left.minutes);
    textTimer->text = text + fmt::format("{}s ", left.seconds);
}

} // namespace Quillmere
