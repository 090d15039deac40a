/*
 * Starts the watchdog and passes each report it hands over to analytics as one event; an empty
 * report means there is nothing to send.
 */
#include "services/publisher/ANRSupervisor.h"

#include "core/services/GlobalServiceBase.h"
#include "engine/platform/Watchdog.h"
#include "services/analytics/AnalyticsService.h"

#include <chrono>
#include <thread>

namespace Quillmere {

static void Send(const std::string& report) {
    Service<AnalyticsService>()
        ->CreateEvent(Events::AnrOrCrash)
        .AddParameter(Parameters::AnrDescription, report)
        .SendEvent();
}

void ANRSupervisor::OnStartup() { Watchdog::Start(); }

void ANRSupervisor::Update() {
    if (std::string report = Watchdog::TakeReport(); !report.empty()) Send(report);
}

void ANRSupervisor::OnTestButtonClicked() {
    Watchdog::Start();
    // Goes out before the sleep, which holds the calling thread for a whole minute.
    Send("test report ANR");
    std::this_thread::sleep_for(std::chrono::minutes(1));
}

} // namespace Quillmere
