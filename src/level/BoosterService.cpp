#include "level/BoosterService.h"

#include "core/save/DataController.h"

namespace Quillmere {

void BoosterService::Initialize() { _gameData = DataController::Instance()->GetGameData(); }

} // namespace Quillmere
