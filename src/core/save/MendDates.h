#pragma once

#include "engine/data/DateTime.h"

namespace Quillmere {

class Data;

// Clocks lie: one with an empty battery begins in 2000, and some players try out next week.
// Whether now can only be wrong. It will be right again, so the save had better stay as it is.
bool IsClockBehind(const Engine::DateTime& now, const Engine::DateTime& lastLogin);
// Puts right what was noted while the clock ran ahead, so that nothing stays locked until then. The latest
// time that it showed tells whether it did.
void MendDates(Data& data, const Engine::DateTime& now, const Engine::DateTime& latest);

} // namespace Quillmere
