/*
 * Declares the owner of the general renovation record.
 */
#pragma once

#include "core/repositories/IRepository.h"

namespace Quillmere {

class GeneralRenovationInfo;

// Runtime objects of the homes.
class RenovationRepository : public IRepository {
public:
    RenovationRepository();
    ~RenovationRepository() override;

    // Null until Initialize has run; the name is qualified because the field hides its class.
    Owned<Quillmere::GeneralRenovationInfo> GeneralRenovationInfo;

    void Initialize() override;
    void OnDataInitialized(DataController&) override {}
};

} // namespace Quillmere
