/*
 * Gives the translated name of a home and the art of one of its rooms.
 */
#include "renovation/HomeConfig.h"

#include "core/ElementAt.h"
#include "engine/platform/Localization.h"

namespace Quillmere {

void HomeConfig::Describe(TypeBuilder& type) {
    FIELDS(type, HomeConfig, HomeNameKey, talkerIconSprite, _houseUnlockStoryCondition, RoomInfoList);
}

std::string HomeConfig::HomeName() const { return Localization::Translate(HomeNameKey); }

Shared<RoomBaseArtConfig> HomeConfig::RoomArt(int roomIndex) const {
    // The lookup can yield null, which is passed on as missing art, so callers have to test the
    // result.
    auto room = ElementAt(RoomInfoList, roomIndex);
    return room ? room->RoomBaseArt() : Shared<RoomBaseArtConfig>();
}

} // namespace Quillmere
