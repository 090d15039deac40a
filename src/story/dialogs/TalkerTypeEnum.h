#pragma once

#include "engine/data/Enum.h"

namespace Quillmere {

// The people of the story.
ENUM(TalkerTypeEnum, TobiasKrell, HenrikSolt, DaliaRusk, NoraWelk, ElmerQuade, CorbinVale, GretaLund,
     HaruTesshin, OdaFennick, LucienDrosk, Recluse, ValeriaMott, ElsaBarrow, OttoBarrow, PetraSill, DanteCorr,
     Peach, TamsinHolt, FelixDunmore, Ansel, CelesteMorrow, ReneeStroud, MateoStroud)

} // namespace Quillmere
