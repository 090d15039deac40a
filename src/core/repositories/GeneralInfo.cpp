/*
 * Adds one to the days in game when a new day has begun since the last one counted.
 */
#include "core/repositories/GeneralInfo.h"

#include "core/Numbers.h"
#include "engine/data/DateTime.h"

namespace Quillmere {

GeneralInfo::GeneralInfo(Shared<UserData> userData) : _userData(std::move(userData)) {
    DateTime today = DateTime::Today();
    bool first = _userData->LastDateInGame == 0;
    // A stored 0 means no day was counted yet; 86,400 seconds are one day.
    if (!first && SecondsBetween(DateTime::FromBinary(_userData->LastDateInGame), today) < 86'400) return;
    Increase(_userData->DaysInGame);
    _userData->LastDateInGame = today.ToBinary();
}

} // namespace Quillmere
