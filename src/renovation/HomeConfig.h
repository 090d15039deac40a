#pragma once

#include "core/Quillmere.h"
#include "engine/render/Sprite.h"
#include "renovation/HouseUnlockStoryCondition.h"
#include "renovation/RoomBaseArtConfig.h"

namespace Quillmere {

// A home. Only its first room is in use.
class HomeConfig : public Record {
public:
    std::string HomeNameKey;
    Shared<Sprite> talkerIconSprite; // who lives there
    std::vector<Shared<RoomInfo>> RoomInfoList;

    static void Describe(TypeBuilder& type);
    std::string HomeName() const;
    const Shared<Sprite>& TalkerIconSprite() const { return talkerIconSprite; }
    const Shared<HouseUnlockStoryCondition>& GetHouseUnlockStoryCondition() const {
        return _houseUnlockStoryCondition;
    }
    Shared<RoomBaseArtConfig> RoomArt(int roomIndex) const; // none for a room that it lacks

private:
    Shared<HouseUnlockStoryCondition> _houseUnlockStoryCondition = MakeShared<HouseUnlockStoryCondition>();
};

} // namespace Quillmere
