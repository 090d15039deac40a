#pragma once

#include "core/services/BaseService.h"

namespace Quillmere {

// Remote configuration. Values that were never asked for never arrive.
class FirebaseService : public BaseService {
public:
    bool RemoteDataReady() const { return _remoteDataReady; }

private:
    bool _remoteDataReady = false;
};

} // namespace Quillmere
