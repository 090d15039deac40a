#pragma once

#include "core/repositories/IRepository.h"
#include "renovation/GeneralRenovationInfo.h"

namespace Quillmere {

// Runtime objects of the homes.
class RenovationRepository : public IRepository {
public:
    Owned<Quillmere::GeneralRenovationInfo> GeneralRenovationInfo;

    void Initialize() override { GeneralRenovationInfo = MakeOwned<Quillmere::GeneralRenovationInfo>(); }
    void OnDataInitialized(DataController&) override {}
};

} // namespace Quillmere
