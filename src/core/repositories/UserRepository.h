#pragma once

#include "core/data/UserData.h"
#include "core/repositories/IRepository.h"

#include <optional>

namespace Quillmere {

// Counts the days on which the game was started.
class GeneralInfo {
public:
    explicit GeneralInfo(Shared<UserData> userData);
    int DaysInGame() const { return _userData->DaysInGame; }

private:
    Shared<UserData> _userData;
};

class UserRepository : public IRepository {
public:
    std::optional<Quillmere::GeneralInfo> GeneralInfo;
    void OnDataInitialized(DataController& dataController) override;
};

} // namespace Quillmere
