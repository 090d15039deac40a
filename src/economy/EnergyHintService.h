#pragma once

#include "core/services/BaseService.h"

namespace Quillmere {

// Which out-of-energy screens were shown since the last level start.
class EnergyHintService : public BaseService {
public:
    bool isOpenedEnergyShop = false, isOpenedEnergyHint = false, isOpenedStoryHint = false;

    void Reset() { isOpenedEnergyShop = isOpenedEnergyHint = isOpenedStoryHint = false; }
};

} // namespace Quillmere
