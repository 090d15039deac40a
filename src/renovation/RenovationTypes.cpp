#include "core/GameTypes.h"

#include "renovation/BackgroundHomeSpawner.h"
#include "renovation/HomesConfig.h"
#include "renovation/Renovation.h"
#include "renovation/RenovationBalanceConfig.h"
#include "renovation/RoomContentConfig.h"

namespace Quillmere {

void RegisterRenovationTypes(TypeRegistry& types) {
    types.Add<BackgroundHomeSpawner>()
        .Add<HomesConfig>()
        .Add<Renovation>()
        .Add<RenovationBalanceConfig>()
        .Add<RoomContentConfig>();
}

} // namespace Quillmere
