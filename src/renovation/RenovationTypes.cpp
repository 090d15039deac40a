#include "core/GameTypes.h"

#include "renovation/HomesConfig.h"
#include "renovation/Renovation.h"
#include "renovation/RenovationBalanceConfig.h"

namespace Quillmere {

void RegisterRenovationTypes(TypeRegistry& types) {
    types.Add<HomesConfig>().Add<Renovation>().Add<RenovationBalanceConfig>();
}

} // namespace Quillmere
