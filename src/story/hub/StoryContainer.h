#pragma once

#include "core/Quillmere.h"

namespace Quillmere {

// The open story tasks on the hub.
class StoryContainer : public Component {
public:
    static void Describe(TypeBuilder& type) { type.Base<Component>(); }
    void HideDialogTaskPanel() {}
    // Starts a task that the journal hands over; the last action runs once its price has arrived.
    void FastStartStoryLevel(int /*taskButtonIndex*/, bool /*useCrackCode*/, Action /*buyTaskAction*/,
                             Action /*flyingCurrencyEnd*/) {}
};

} // namespace Quillmere
