/*
 * Declares the holder of the day counter.
 */
#pragma once

#include "core/repositories/GeneralInfo.h"
#include "core/repositories/IRepository.h"

#include <optional>

namespace Quillmere {

class UserRepository : public IRepository {
public:
    // Empty until the save is read, because GeneralInfo cannot be made without user data.
    std::optional<Quillmere::GeneralInfo> GeneralInfo;
    void OnDataInitialized(DataController& dataController) override;
};

} // namespace Quillmere
