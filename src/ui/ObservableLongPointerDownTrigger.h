#pragma once

#include "core/Quillmere.h"
#include "engine/ui/PointerEvents.h"

#include <optional>

namespace Quillmere {

// Tells when a finger has rested on its object for a while, in real time.
class ObservableLongPointerDownTrigger : public Component, public IPointerDown, public IPointerUp {
public:
    float IntervalSecond = 2;

    static void Describe(TypeBuilder& type);
    Event<>& OnLongPointerDownAsObservable() { return _longPointerDown; }

    void OnPointerDown(const PointerEvent&) override;
    void OnPointerUp(const PointerEvent&) override { _raiseTime.reset(); }

protected:
    void OnFrame() override;

private:
    Event<> _longPointerDown;
    std::optional<double> _raiseTime;
};

} // namespace Quillmere
