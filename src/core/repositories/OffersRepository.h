#pragma once

#include "core/repositories/IRepository.h"

namespace Quillmere {

// The runtime offers.
class OffersRepository : public IRepository {
public:
    void OnDataInitialized(DataController&) override {}
};

} // namespace Quillmere
