#pragma once

namespace Quillmere {

// A screen whose panel offers a gift to players who come back.
struct IWelcomeBackBonusPanelUpdater {
    virtual ~IWelcomeBackBonusPanelUpdater() = default;
    virtual void UpdateWelcomeBackBonusPanel() = 0;
};

} // namespace Quillmere
