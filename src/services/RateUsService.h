#pragma once

#include "core/services/BaseService.h"

#include <string>

namespace Quillmere {

// The way to the store page.
class RateUsService : public BaseService {
public:
    const std::string& StoreUrl() const { return _storeUrl; }

private:
    std::string _storeUrl;
};

} // namespace Quillmere
