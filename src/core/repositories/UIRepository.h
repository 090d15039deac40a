#pragma once

#include "core/repositories/IRepository.h"
#include "level/LevelCompletedAdditionalData.h"

namespace Quillmere {

// What screens remember for a run.
class UIRepository : public IRepository {
public:
    Owned<Quillmere::LevelCompletedAdditionalData> LevelCompletedAdditionalData;
    void OnDataInitialized(DataController& dataController) override;
};

} // namespace Quillmere
