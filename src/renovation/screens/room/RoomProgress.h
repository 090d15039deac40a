#pragma once

#include "engine/async/Task.h"
#include "renovation/screens/room/RoomScreenPart.h"

namespace Quillmere {

class RenovationAdditionalRewardProgressBar;

// The bar with the house's rewards. While one is due, the controls stay locked until it is paid.
class RoomProgress : public RoomScreenPart {
public:
    static void Describe(TypeBuilder& type);
    void Setup(bool isHouseComplete);
    void SetupBoxes();
    void Fade(bool show, float duration);
    Task<> UnlockOrPayReward();
    Task<> FillFrom(Vector2 builtItem); // once the controls show

protected:
    void OnCreate() override;

private:
    Ref<RenovationAdditionalRewardProgressBar> _progressBar;
    bool _isBarFilling = false; // it pays what is due at its end
};

} // namespace Quillmere
