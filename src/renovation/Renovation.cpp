#include "renovation/Renovation.h"

#include "core/save/DataController.h"

#include <algorithm>

namespace Quillmere {

int Renovation::CurrentHomeIndex() const {
    const auto& homes = DataController::Instance()->GetRenovationData()->HomesData;
    auto open = std::ranges::find_if(homes, [](auto& home) { return !home->IsComplete; });
    int index = static_cast<int>(open - homes.begin());
    return std::max(std::min(index, static_cast<int>(homes.size()) - 1), 0);
}

} // namespace Quillmere
