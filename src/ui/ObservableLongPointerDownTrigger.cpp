/*
 * A press sets a deadline on the real-time clock, and the first frame at or past it raises the
 * event once, unless the finger has been lifted before.
 */
#include "ui/ObservableLongPointerDownTrigger.h"

namespace Quillmere {

void ObservableLongPointerDownTrigger::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), ObservableLongPointerDownTrigger, IntervalSecond);
}

void ObservableLongPointerDownTrigger::OnPointerDown(const PointerEvent&) {
    _raiseTime = Clock::RealTime() + static_cast<double>(IntervalSecond);
}

void ObservableLongPointerDownTrigger::OnFrame() {
    if (!_raiseTime || Clock::RealTime() < *_raiseTime) return;
    _raiseTime.reset();
    _longPointerDown.Raise();
}

} // namespace Quillmere
