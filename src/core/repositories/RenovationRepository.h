#pragma once

#include "core/repositories/IRepository.h"

namespace Quillmere {

// Runtime objects of the homes.
class RenovationRepository : public IRepository {
public:
    void OnDataInitialized(DataController&) override {}
};

} // namespace Quillmere
