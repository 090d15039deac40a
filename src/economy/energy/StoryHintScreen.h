#pragma once

#include "economy/energy/OutOfEnergyScreen.h"

namespace Quillmere {

// Energy is short, but the story can go on.
class StoryHintScreen : public OutOfEnergyScreen {
public:
    static void Describe(TypeBuilder& type) { type.Base<OutOfEnergyScreen>(); }

protected:
    void GoOn(bool isLevelCompleted) override;
    void OnCloseButtonClicked() override;
};

} // namespace Quillmere
