#pragma once

namespace Quillmere {

// Tells analytics of a run in which the game no longer answered.
class ANRSupervisor {
public:
    static void OnStartup();           // watches this run
    static void Update();              // sends the report of an earlier one
    static void OnTestButtonClicked(); // stands still for a minute
};

} // namespace Quillmere
