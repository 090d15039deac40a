#pragma once

#include "core/data/GameData.h"
#include "core/services/ServiceInterfaces.h"

namespace Quillmere {

// The player's boosters.
class BoosterService : public Entity, public IService {
public:
    Event<BoosterType, int> BoosterCountChanged;

    void Initialize() override;
    int GetBoosterCount(BoosterType type) { return _gameData->GetBoosterInfo(type)->BoosterValue; }

private:
    Shared<GameData> _gameData;
};

} // namespace Quillmere
