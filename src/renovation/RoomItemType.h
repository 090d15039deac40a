#pragma once

#include "core/Quillmere.h"
#include "engine/data/Enum.h"

namespace Quillmere {

ENUM(RoomItemType, Clear, Repairs, Cloth, Furniture, Decoration, Lamp)

// Which item of a room; the same number in its task, its art, its price and its saved record.
ENUM(UniqueItemIndex, Item1, Item2, Item3, Item4, Item5, Item6, Item7, Item8, Item9, Item10, Item11, Item12,
     Item13, Item14, Item15, Item16, Item17, Item18, Item19, Item20, Item21, Item22, Item23, Item24, Item25,
     Item26, Item27, Item28, Item29, Item30, Item31, Item32, Item33, Item34, Item35, Item36, Item37, Item38,
     Item39, Item40)

// Items are offered group by group.
ENUM(UniqueItemGroupIndex, Group1, Group2, Group3, Group4, Group5, Group6, Group7, Group8, Group9, Group10)

} // namespace Quillmere
