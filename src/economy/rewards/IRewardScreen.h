#pragma once

namespace Quillmere {

// A screen that is left when the reward box above it is.
struct IRewardScreen {
    virtual ~IRewardScreen() = default;
    virtual void OnExitFromRewardContainer() = 0;
};

} // namespace Quillmere
