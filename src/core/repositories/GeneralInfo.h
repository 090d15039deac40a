#pragma once

#include "core/data/UserData.h"

namespace Quillmere {

// Counts the days on which the game was started.
class GeneralInfo {
public:
    explicit GeneralInfo(Shared<UserData> userData);
    int DaysInGame() const { return _userData->DaysInGame; }

private:
    Shared<UserData> _userData;
};

} // namespace Quillmere
