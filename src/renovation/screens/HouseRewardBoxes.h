#pragma once

#include "core/Quillmere.h"
#include "ui/InfoPanelCreator.h"
#include "ui/ProgressbarMiniBox.h"

namespace Quillmere {

class HouseBalance;

// The rewards along a house's progress, wherever that shows. The last box is what the finished house brings.
class HouseRewardBoxes {
public:
    using Boxes = std::vector<Ref<ProgressbarMiniBox>>;

    static void SetupBoxes(const Boxes& boxes, const Ref<Object>& left, const Ref<Object>& right,
                           const HouseBalance& house, const Ref<IInfoPanelCreator>& creator);
    static float GetFillAmount(int progress, const HouseBalance& house); // from 0 to 1
    // Moves a new bubble over all else, with its field towards the middle of the screen.
    static void PlaceGiftInfoPanel(InfoPanel& panel, const Ref<Object>& bubbleContainer, bool isLastBox,
                                   const HouseBalance& house);
};

} // namespace Quillmere
