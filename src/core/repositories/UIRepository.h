#pragma once

#include "core/repositories/IRepository.h"

namespace Quillmere {

class LevelCompletedAdditionalData;

// What screens remember for a run.
class UIRepository : public IRepository {
public:
    UIRepository();
    ~UIRepository() override;

    Owned<Quillmere::LevelCompletedAdditionalData> LevelCompletedAdditionalData;
    void OnDataInitialized(DataController& dataController) override;
};

} // namespace Quillmere
