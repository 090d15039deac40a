#pragma once

#include "core/Quillmere.h"
#include "engine/data/TypeRegistry.h"

namespace Quillmere {

// Makes every described type of the game known to templates, configurations and saves.
void RegisterGameTypes(TypeRegistry& types);

// Each room lists its own types in a file of its name, as level/LevelTypes.cpp.
void RegisterCheatsTypes(TypeRegistry& types);
void RegisterConstructorTypes(TypeRegistry& types);
void RegisterDailyTypes(TypeRegistry& types);
void RegisterEconomyTypes(TypeRegistry& types);
void RegisterEventsTypes(TypeRegistry& types);
void RegisterJournalTypes(TypeRegistry& types);
void RegisterLevelTypes(TypeRegistry& types);
void RegisterMiniGamesTypes(TypeRegistry& types);
void RegisterRenovationTypes(TypeRegistry& types);
void RegisterServicesTypes(TypeRegistry& types);
void RegisterShopTypes(TypeRegistry& types);
void RegisterStoryTypes(TypeRegistry& types);
void RegisterUITypes(TypeRegistry& types);

} // namespace Quillmere
