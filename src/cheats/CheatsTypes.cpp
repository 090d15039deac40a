#include "cheats/CheatLevelPanel.h"
#include "cheats/CheatTool.h"
#include "core/GameTypes.h"

namespace Quillmere {

void RegisterCheatsTypes(TypeRegistry& types) {
    types.Add<CheatLevelPanel>().Add<CheatTool>().Add<PanelCheatButton>();
}

} // namespace Quillmere
