#pragma once

#include "core/repositories/IRepository.h"

namespace Quillmere {

// What screens share.
class UIRepository : public IRepository {
public:
    void OnDataInitialized(DataController&) override {}
};

} // namespace Quillmere
