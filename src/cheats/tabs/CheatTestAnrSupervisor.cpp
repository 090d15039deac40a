/*
 * Gives one button the supervisor's own test and the other a deliberate failure.
 */
#include "cheats/tabs/CheatTestAnrSupervisor.h"

#include "cheats/SetTask.h"
#include "services/publisher/ANRSupervisor.h"

#include <stdexcept>

namespace Quillmere {

void CheatTestAnrSupervisor::Init() {
    SetTask(_callAnrSupervisor, {this, &CheatTestAnrSupervisor::TestTriggerAnr});
    SetTask(_callAnr, {this, &CheatTestAnrSupervisor::TestAnr});
}

void CheatTestAnrSupervisor::TestTriggerAnr() { ANRSupervisor::OnTestButtonClicked(); }
// Not caught here, so the exception leaves the click handler and reaches whatever called it.
void CheatTestAnrSupervisor::TestAnr() { throw std::runtime_error("test crash"); }

} // namespace Quillmere
