#pragma once

#include "core/Quillmere.h"
#include "engine/base/Callback.h"

#include <string>

namespace Quillmere {

// Adopts a cloud copy of the save after a social login; the callback tells whether one was adopted.
struct IConnectBaseData {
    virtual ~IConnectBaseData() = default;
    virtual void ConnectBaseData(Callback<bool> loadContent, std::string facebookId,
                                 std::string firebaseId) = 0;
};

} // namespace Quillmere
